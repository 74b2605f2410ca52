/*
 * Builds a vampire in two kinds: one for the open, which can turn into a bat, and one for a
 * coffin, which talks and does not get up by itself. A single private Build makes both and
 * branches on hasCrypt. It creates the parts first, ties the state links, the vampire and the
 * stake zone together, and then forms the tree. Dying, rising and returning to the pool run
 * through the local functions LieDown and GetUp, while finer moments such as the hit or the flying
 * head come from named animator events.
 */
namespace Fenholt.Scenes;

/// <summary>Struck down, it lies and waits for a stake, or for its strength.</summary>
public static class VampireTemplate
{
    /// <summary>Its looks, as the table names them.</summary>
    const int Standing = 0, Lying = 1, Headless = 2;

    /// <summary>
    /// The lying body without its head. Used alone it is the headless look; with "lying-head" added
    /// it is the lying one.
    /// </summary>
    static readonly string[] s_lying = ["lying-cape", "lying-body", "lying-arm-front"];

    /// <summary>
    /// "Die" only knocks it down: Fall runs into Lie, and "Reset" or "GetUp" leads through Rise to
    /// Idle. "DieOfPlayer" and "DieOfMonk" are possible from any state and end in final ones. Fall,
    /// Lie and Rise drop the attack triggers, so a blow asked for while it is down does not start
    /// as soon as it stands. The looks change on entering a state, which is why it still has its
    /// standing parts during Fall.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "Run"],
        Triggers = ["Attack", "Attack2", "TakeDamage", "Die", "Die_V2", "DieOfMonk", "DieOfPlayer", "GetUp", "Reset"],
        Floats = ["Speed=1"],
        States =
        {
            AnimatorState.Any.To("Staked", "DieOfPlayer").To("Banished", "DieOfMonk").To("Fall", "Die"),
            new AnimatorState("Idle", VampireClips.Idle).With(Look(Standing)).To("Slash", "Attack").To("Bite", "Attack2").To("Walk", "Walk"),
            new AnimatorState("Walk", VampireClips.Stalk) { PaceBy = "Speed" }.To("Slash", "Attack").To("Bite", "Attack2").To("Idle", "!Walk"),
            new AnimatorState("Slash", VampireClips.Slash).To("Walk", "Walk", after: 0.75f).Then("Idle"),
            new AnimatorState("Bite", VampireClips.Bite).To("Walk", "Walk", after: 0.75f).Then("Idle"),
            new AnimatorState("Fall", VampireClips.Fall) { Drops = ["Attack", "Attack2"] }.Then("Lie", fade: 0),
            new AnimatorState("Lie", VampireClips.Lie) { Drops = ["Attack", "Attack2"] }.With(Look(Lying)).To("Rise", "Reset", fade: 0).To("Rise", "GetUp", fade: 0),
            new AnimatorState("Rise", VampireClips.Rise) { Drops = ["Attack", "Attack2"] }.With(Look(Standing)).Then("Idle"),
            new AnimatorState("Staked", VampireClips.Staked) { IsFinal = true }.With(Look(Lying)),
            new AnimatorState("Banished", VampireClips.Banished) { IsFinal = true }.With(Look(Lying)),
        },
        Layers =
        [
            new AnimatorLayer("Calm", adds: true) { new AnimatorState("Calm", VampireClips.Calm) },
            new AnimatorLayer("Angry", weight: 0, adds: true) { new AnimatorState("Angry", VampireClips.Angry) },
            Pieces.Wince(VampireClips.Hurt, "TakeDamage"),
        ],
    };

    static readonly AnimatorController s_flight = new()
    {
        States = { new AnimatorState("Fly", BatClips.Fly) },
        Layers = [new AnimatorLayer("Air", adds: true) { new AnimatorState("Sway", BatClips.Sway) }],
    };

    public static SceneObject Build() => Build(hasCrypt: false);

    /// <summary>One that sleeps in a coffin, and talks.</summary>
    public static SceneObject OfRoom()
    {
        // The plain vampire carries no dialogue. The bubble's two halves are set on
        // VampireExposedComponents here, which exists once Build has returned.
        var vampire = Pieces.OfRoom(Build(hasCrypt: true));
        var bubble = new SpeechBubble(vampire.Transform, height: 5);
        var parts = vampire.Require<VampireExposedComponents>();
        (parts._dialogueApearer, parts._dialoguePlayer) = (bubble.Appearer, bubble.Player);
        vampire.Children.Add(bubble.Box);
        return vampire;
    }

    static SceneObject Build(bool hasCrypt)
    {
        var movement = new Movement { acceleration = 30, deceleration = 60, yOffset = Landscape.Ground };
        var body = new BoxCollider { Center = new(0, 1.8f, 0), Size = new(1.2f, 3.6f, 1) };
        // Disabled, so it never collides; it only gives MeleeAttack the size for its box cast.
        var reach = new BoxCollider { Size = new(1.8f, 2, 1), Enabled = false };
        var attack = new MeleeAttack { attackBox = reach, targetLayers = Pieces.Prey };
        // Shared by the state links and the "Spot" area in the tree, so the states see whoever
        // enters that area.
        var spot = new LightWeightSpotRange();

        var fade = new DisappearAnimation();
        var sounds = new CharacterSounds
        {
            steps = Sounds.StepOnSand, strike = Sounds.VampireHiss, hurt = Sounds.BlowOnFlesh, idle = Sounds.VampireLaugh, idlePause = new(9, 24),
        };
        var voice = Pieces.Voice(sounds);
        var ears = voice.Require<AudioManager>();
        // The order of the models must match Standing = 0, Lying = 1 and Headless = 2, because
        // ChangeModel and Look pick them by index.
        var anim = new VampireAnimationController
        {
            attackClips = 2,
            _animationModels =
            [
                Model("cape", "arm-back", "leg-back", "leg-front", "body", "head", "arm-front", "glow-eyes"),
                Model([.. s_lying, "lying-head"]),
                Model(s_lying),
            ],
        };
        var animator = new Animator { Controller = s_moves };
        var rig = new Rig { Figure = "figures/vampire", Extras = ["figures/vampire-lying"] };
        (fade.animator, fade.mainSprites) = (animator, [rig]);
        Pieces.OnSteps(movement, anim.Walk);

        // Links and states refer to each other: the links are made empty, each state receives
        // them, and they are filled in as the states are created.
        var links = new VampireStateLinks { spot = spot, anim = anim, meleeAttack = attack };
        var emotions = new EmotionController { emotions = ["Calm", "Angry"], anim = animator };
        links.idleState = new VampireIdleState { stateID = "idle", stateLinks = links, emotions = emotions };
        // In the crypt it gets the walk for dungeons; the remaining states are the same types for
        // both kinds.
        links.walkState = hasCrypt ? new VampireWalkDungeonState { stateID = "walk", stateLinks = links, movement = movement } : new VampireWalkState { stateID = "walk", stateLinks = links, movement = movement };
        links.attackState = new VampireAttackState { stateID = "attack", stateLinks = links, emotions = emotions };
        links.restState = new VampireRestState { stateID = "rest", stateLinks = links };
        // Infinity means that the time never runs out in a crypt, where the crypt's own lie state
        // decides when the vampires get up. In the open it lies for 15.
        links.layState = new VampireLayState { stateID = "lay", stateLinks = links, layTime = hasCrypt ? float.PositiveInfinity : 15 };
        var mind = Pieces.Mind(links.idleState, links.walkState, links.attackState, links.restState, links.layState);

        var fire = Pieces.Flames(width: 0.9f);
        var ashes = Pieces.Burst("effects/particles/soot", count: 34, strength: 2.4f);
        (ashes.Area, ashes.Size, ashes.Life, ashes.Pull) = (new(3.4f, 0.6f), (0.12f, 0.36f), (0.8f, 2), new(0, 1.5f));
        var head = new Body { Mass = 2.4f };
        var life = new LifeSwitch { machine = mind, movement = movement, collider = body };
        var zone = Zone(anim);
        // The chained assignment gives the new vampire to the links and the zone in one step; both
        // were made before it. The delay before it returns to the pool is the length of the Staked
        // clip plus 1, so the clip is over before the object is taken away.
        var vampire = links.vampire = zone._vampire = new Vampire
        {
            configID = "vampire",
            enemyType = PooledObject.EnemyType.Vampire,
            movement = movement,
            attackType = attack,
            poolReturnDelay = VampireClips.Staked.Length + 1,
            shootingPriority = new TargetShootingPriority(3),
            FireParticles = fire,
            physicsHead = head,
            stateManager = mind,
            hasCrypt = hasCrypt,
            _interactionZone = zone,
            onReceiveDamage = { anim.TakeDamage, sounds.Hurt },
            onDie = { LieDown },
            onReset = { GetUp },
        };

        var figure = Pieces.Figure(rig, animator, movement, shadowWidth: 1.8f, anim, fade, emotions);
        figure.Children.Add(anim._animationModels);
        // Undoes what death left behind, so that the next use starts fresh: collider and stake
        // zone, the visible figure, the animator with its looks, and finally the parts that
        // LifeSwitch holds.
        vampire.onReturnToPool.Bind(() =>
        {
            GetUp();
            figure.SetActive(true);
            anim.ResetAnimator();
            life.SwitchOn();
        });
        // Has to follow the creation of the vampire, because vampire.ShootHead is bound at once.
        AddEvents();

        var sight = Pieces.EnemyRange("Sight", new LightWeightSpotRange(), width: 30, height: 4);
        var guide = Pieces.Guide(sight);
        var root = new SceneObject("Vampire")
        {
            Layer = CollisionLayers.Enemy,
            Components =
            {
                movement, vampire, body, reach, attack, life, new SyncAnimationSpeed { targetAnimator = animator }, guide,
                new VampireExposedComponents { _stateManager = mind, _collider = body, _animationController = anim, _aiModifier = guide },
            },
            Children =
            {
                figure, voice, zone.Object, sight,
                new SceneObject("Mind") { Components = { mind, mind.allPossibleStates, links } },
                Pieces.EnemyRange("Spot", spot, width: 3.2f, height: 3),
                new SceneObject("Fire") { Position = new(0, 1.4f, 0), Components = { fire } },
                new SceneObject("Ashes") { Position = new(0, 0.4f, 0), Components = { ashes } },
                new SceneObject("Head")
                {
                    Active = false,
                    Layer = CollisionLayers.Loose,
                    Position = new(-1.2f, 0.7f, 0),
                    Components =
                    {
                        head, new BoxCollider { Size = new(0.9f, 0.9f, 1) },
                        new SpriteRenderer { Picture = "figures/vampire/head", Layer = SortingLayer.Units, Order = 3, HasRim = true },
                    },
                },
            },
        };
        // Only the vampire without a crypt gets the bat and its swarm.
        if (!hasCrypt) AddBat(root, figure, animator);
        return root;

        // Switches off movement and collider, so it neither slides on nor blocks anyone while it
        // lies. The two come back at different times: the collider in GetUp, movement only with
        // the "risen" event.
        void LieDown()
        {
            movement.FullStop();
            movement.Enabled = body.Enabled = false;
            anim.Die();
            ears.PlayAudio(Sounds.VampireDeath);
        }

        // Restores the collider at once but leaves movement off, so that it cannot walk before the
        // animation has it on its feet. The zone component is enabled while its object is hidden,
        // which makes it ready for the next fall without offering the stake now.
        void GetUp()
        {
            body.Enabled = zone.Enabled = true;
            zone.Object.SetActive(false);
        }

        // An event may have several handlers: "head" shoots off the loose head and swaps in the
        // headless body, so there are never two heads to be seen.
        void AddEvents()
        {
            animator.Events.Add("hit", attack.AttackWithBoxCast);
            animator.Events.Add("hiss", sounds.Strike);
            animator.Events.Add("step", sounds.Step);
            animator.Events.Add("risen", () => movement.Enabled = true);
            // The lookup waits until the event, because the vampire has no scene object with these
            // components yet when the handler is added.
            if (hasCrypt) animator.Events.Add("risen", () => vampire.Require<EnemyAIBehaviourModifier>().Enabled = true);
            animator.Events.Add("stab", sounds.Hurt);
            animator.Events.Add("head", vampire.ShootHead);
            animator.Events.Add("head", () => anim.ChangeModel(Headless));
            animator.Events.Add("ashes", () => ashes.Play());
            animator.Events.Add("ashes", () => ears.PlayAudio(Sounds.VampireDeath));
            animator.Events.Add("dead", fade.Die);
        }
    }

    /// <summary>
    /// Returns a factory and not a behaviour, since s_moves is static and serves each vampire;
    /// every call of the factory makes a new ChangeAnimateModel.
    /// </summary>
    static Func<AnimatorBehaviour> Look(int model) => () => new ChangeAnimateModel(model, onEnter: true);

    /// <summary>
    /// The first part also names the object, so at least one part must be given; an empty list
    /// would fail on parts[0].
    /// </summary>
    static SceneObject Model(params string[] parts) => new(parts[0]) { Components = { new ShownParts { parts = parts } } };

    /// <summary>The hero stands at its feet; a monk has more room behind its head.</summary>
    static KillVampireInteractionZone Zone(VampireAnimationController anim)
    {
        // The hero's point is at 1.6 and the monk's at -1.6, both inside the zone's 3.4 width,
        // which reaches 1.7 to each side. The loose head starts at -1.2, on the monk's side.
        var (ofHero, ofMonk) = (new StayPoint(), new StayPoint());
        var key = new KeyboardInteractable();
        // The key works only for a hero with a VampireKiller whose CanKillVampires is true. If he
        // has none, the pattern does not match and there is no hint.
        var near = Pieces.UseRange("Key", new LightWeightSpotRange(), width: 4, hintHeight: 2.6f, static hero => hero.Object.GetBelow<VampireKiller>() is { CanKillVampires: true });
        near.Add(key);
        var zone = new KillVampireInteractionZone
        {
            maxRecruits = 1, stayPoints = [ofMonk], vampireAnimator = anim, _vampireKeyboardInteractable = key, _playerStayPoint = ofHero,
        };
        // The object is not kept in a variable because zone.Object leads back to it. It starts
        // inactive, so a standing vampire cannot be staked.
        _ = new SceneObject("Stake")
        {
            Active = false,
            Layer = CollisionLayers.Zone,
            Components = { new BoxCollider { IsTrigger = true, Center = new(0, 1.5f, 0), Size = new(3.4f, 3, 1) }, zone },
            Children =
            {
                new SceneObject("Hero") { Position = new(1.6f, 0, 0), Components = { ofHero } },
                new SceneObject("Monk") { Position = new(-1.6f, 0, 0), Components = { ofMonk } },
                near,
            },
        };
        return zone;
    }

    /// <summary>In the open it has to be gone before the sun comes.</summary>
    static void AddBat(SceneObject vampire, SceneObject figure, Animator animator)
    {
        var (bat, swarm) = (Bat(), Swarm());
        vampire.Children.Add([bat, swarm]);
        // The bat and the swarm are separate objects, and the figure is passed as what belongs to
        // the vampire's own shape, so the component can exchange one for the other.
        vampire.Add(new VampireTransformationToBat
        {
            _flySpeed = 12, _cryptYOffset = 3, _batsVFX = swarm.Require<ParticleSystem>(), _bat = bat, _batFlyAudioManager = swarm.Require<AudioManager>(),
            _batFlyPool = Sounds.BatDive, _vampireObjects = [figure], _vampireAnim = animator,
        });
    }

    static SceneObject Bat() => new("Bat")
    {
        Active = false,
        Components = { new Rig { Figure = "figures/bat", Layer = SortingLayer.Units, Order = 3, HasRim = true }, new Animator { Controller = s_flight } },
    };

    /// <summary>
    /// Carries both the smoke and the AudioManager, because AddBat requires the two from this one
    /// object.
    /// </summary>
    static SceneObject Swarm()
    {
        var smoke = Pieces.Burst("effects/particles/smoke", count: 12, strength: 3);
        (smoke.Area, smoke.Size, smoke.StartColor, smoke.Pull) = (new(3, 0.6f), (0.6f, 1.3f), Color.Hex("#3f3660"), new(0, 2));
        return new("Swarm") { Components = { smoke, Pieces.Heard(new AudioManager()) } };
    }
}
