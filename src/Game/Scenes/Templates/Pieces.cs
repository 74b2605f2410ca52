namespace Fenholt.Scenes;

/// <summary>Parts that many characters and objects share.</summary>
static class Pieces
{
    /// <summary>Everything that enemies fight.</summary>
    public static readonly LayerMask Prey = [CollisionLayers.Player, CollisionLayers.Unit, CollisionLayers.Structure];

    public static SceneObject With(this SceneObject thing, params Component[] components)
    {
        thing.Components.Add(components);
        return thing;
    }

    /// <summary>A detection area that starts at the ground.</summary>
    public static SceneObject Range(string name, SpotRange range, float width, float height, float ahead = 0, int layer = CollisionLayers.Sense) => new(name)
    {
        Layer = layer,
        Components = { new BoxCollider { IsTrigger = true, Size = new(width, height, 1), Center = new(ahead, height / 2, 0) }, range },
    };

    /// <summary>A trigger for units on this part of the road.</summary>
    public static BoxCollider Ground(float width) => new() { IsTrigger = true, Center = new(0, 1.5f, 0), Size = new(width, 3, 1) };

    /// <summary>A position for a pig that works in a zone.</summary>
    public static SceneObject Place(float x) => new("Place") { Position = new(x, 0, 0), Components = { new StayPoint() } };

    /// <summary>An area where the hero can press the use key. The key is shown above it while he is inside.</summary>
    public static SceneObject UseRange(
        string name, LightWeightSpotRange near, float width, float hintHeight, Predicate<Player>? isForHim = null, Phrase? words = null)
    {
        var hint = ActionsPanelTemplate.KeyHint(hintHeight, words);
        near.layers = [CollisionLayers.Player];
        var range = Range(name, near, width, height: 3);
        range.Add(new UseHint { hint = hint, isForHim = isForHim });
        range.Children.Add(hint);
        return range;
    }

    /// <summary>Lets pictures blink when the hero comes near an object that he can use.</summary>
    public static SceneObject Beckons(float width, params PictureRenderer[] pictures) => new("Beckons")
    {
        Layer = CollisionLayers.Zone,
        Components =
        {
            Ground(width),
            new HintBar(),
            new SpriteBlink { SpriteToBlink = [.. pictures] },
        },
    };

    /// <summary>A detection area that only notices what enemies can fight.</summary>
    public static SceneObject EnemyRange(string name, LightWeightSpotRange range, float width, float height, float ahead = 0)
    {
        range.layers = Prey;
        return Range(name, range, width, height, ahead, CollisionLayers.EnemySense);
    }

    /// <summary>Keeps an enemy inside the room in which it is created. It only leaves its place for a target that it sees.</summary>
    public static SceneObject OfRoom(SceneObject enemy, float damage)
    {
        var (movement, guide) = (enemy.Require<Movement>(), enemy.Require<EnemyAIBehaviourModifier>());
        (movement.useTransformValue, movement.setUnboundedOnEnable) = (true, false);
        // Close enough for the enemy's weapon to reach the target.
        (guide.Enabled, guide.destinationType, guide.stopDistance) = (true, EnemyAIBehaviourModifier.DestinationType.Nothing, 1.4f);
        enemy.Add(new BoundsSetter());
        enemy.Require<Enemy>().AttackType!.SetOwnDamage(damage);
        return enemy;
    }

    /// <summary>A state machine that updates in every frame and starts in the first state.</summary>
    public static StateManager Mind(params State[] states) => new()
    {
        CurrentState = states[0],
        allPossibleStates = states,
        skipFrames = { skipFramesCount = -1 },
    };

    /// <summary>Reports when a character starts and stops walking.</summary>
    public static void OnSteps(Movement movement, Action<bool> tell)
    {
        movement.onMoveLeft.Bind(() => tell(true));
        movement.onMoveRight.Bind(() => tell(true));
        movement.onStop.Bind(() => tell(false));
    }

    /// <summary>Plays the reaction to a hit on top of all other animations.</summary>
    public static AnimatorLayer Wince(Clip hurt, string trigger) => new("Hurt", adds: true)
    {
        new AnimatorState("Unhurt").To("Hurt", trigger, fade: 0),
        new AnimatorState("Hurt", hurt).Then("Unhurt", fade: 0),
    };

    /// <summary>Glowing eyes that close for a moment, triggered by <see cref="Units.BlinkAnimaton"/>.</summary>
    public static AnimatorLayer Eyes() => new("Eyes")
    {
        new AnimatorState("Open").To("Shut", "Blink", fade: 0),
        new AnimatorState("Shut", ZombieClips.Blink).Then("Open", fade: 0),
    };

    /// <summary>The drawn character with its shadow. Further components are added to the object of the rig.</summary>
    public static SceneObject Figure(Rig rig, Animator animator, Movement movement, float shadowWidth, params Component[] components) =>
        Figure(rig, animator, new RoadPlace { movement = movement }, shadowWidth, components);

    public static SceneObject Figure(Rig rig, Animator animator, RoadPlace place, float shadowWidth, params Component[] components)
    {
        rig.Layer = SortingLayer.Units;
        rig.HasRim = true;
        var shadow = new SceneObject("Shadow")
        {
            Scale = new(shadowWidth / 2, 1, 1),
            Components = { Shadow() },
        };
        place.shadow = shadow;
        animator.Events.Add("fall", place.HideShadow);
        return new SceneObject("Figure")
        {
            Components =
            {
                place,
                rig,
                animator,
                new ArmatureMarker(),
                new HitFlash { picture = rig },
                new ShadowCycleView { shadow = shadow.Require<SpriteRenderer>() },
                components,
            },
            Children = { shadow },
        };
    }

    public static SpriteRenderer Shadow() => new()
    {
        Picture = "effects/sun-shadow", Layer = SortingLayer.Units, Order = -1, Color = Color.White.WithAlpha(0.4f),
    };

    /// <summary>Components for playing sounds. Add all of them to one object.</summary>
    /// <param name="everywhere">Keeps the volume independent of the distance to the hero.</param>
    public static Component[] Heard(AudioManager voice, bool everywhere = false) =>
        [new AudioSource { Everywhere = everywhere, Group = SoundGroups.Sounds }, voice];

    /// <summary>The position from which a character's sounds are heard.</summary>
    public static SceneObject Voice(CharacterSounds sounds)
    {
        const float Height = 2;
        if (sounds.steps == Sounds.StepOnSand) (sounds.stepsOnWood, sounds.ground) = (Sounds.StepOnWood, Landscape.Ground + Height);
        return new("Voice")
        {
            Position = new(0, Height, 0),
            Components = { Heard(new AudioManager()), sounds },
        };
    }

    /// <summary>Lets the first light of its object flicker.</summary>
    public static LightShakeAnimation Flicker() => new()
    {
        lightShaking = new(CurveWrap.Loop) { (0, 0.02), (0.22, 0.1), (0.4, 0.03), (0.66, 0.13), (0.9, 0.06), (1.1, 0.1), (1.5, 0.02) },
    };

    /// <summary>Flames on a burning figure. They follow its movements and are started by code.</summary>
    public static ParticleSystem Flames(float width) => new()
    {
        Picture = "effects/flame/glow-flame-1",
        Layer = SortingLayer.Units,
        Order = 1,
        PlaysAtOnce = false,
        Rate = 14,
        Life = (0.4f, 0.7f),
        Size = (0.5f, 0.9f),
        Growth = Curve.Line(1, 0.3f),
        Speed = (0.4f, 1),
        Direction = (80, 100),
        Area = new(width, 1),
        Lit = 0,
    };

    /// <summary>Pieces that fly off a body. Started by code, usually at its death.</summary>
    public static ParticleSystem Burst(string picture, int count, float strength) => new()
    {
        Picture = picture,
        Layer = SortingLayer.Units,
        Order = 1,
        PlaysAtOnce = false,
        Loops = false,
        Rate = 0,
        Burst = count,
        Duration = 0.1f,
        Life = (0.5f, 0.9f),
        Size = (0.25f, 0.5f),
        Speed = (strength / 2, strength),
        Direction = (20, 160),
        Angle = (0, 360),
        Spin = (-400, 400),
        Pull = new(0, -18),
    };

    /// <summary>An effect with a sound that plays once and then removes itself.</summary>
    public static SceneObject Spent(ParticleSystem effect, AudioPool sound)
    {
        effect.PlaysAtOnce = effect.RemovesItself = true;
        return new SceneObject
        {
            Components = { effect, new AudioSource { Group = SoundGroups.Sounds }, new ActivationSound { sound = sound } },
        };
    }
}
