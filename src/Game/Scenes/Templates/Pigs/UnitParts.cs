namespace Fenholt.Scenes;

/// <summary>Parts that the pigs of all trades share.</summary>
static class UnitParts
{
    const float Height = 3;

    const float OverHead = 4.6f, SpeaksFor = 2.6f;

    /// <summary>Seconds between two changes of speed while a pig follows the hero.</summary>
    const float PaceLasts = 0.7f;

    /// <summary>The animator's triggers for the different ways to die.</summary>
    public static readonly string[] Deaths = [PigClips.Die.Name, PigClips.DieForward.Name, PigClips.DieThrown.Name];

    public static AnimatorState Dies() => Deaths.Aggregate(AnimatorState.Any, static (any, death) => any.To(death, death));

    /// <summary>The final animation for each of these triggers.</summary>
    public static IEnumerable<AnimatorState> Fallen() =>
        from clip in (Clip[])[PigClips.Die, PigClips.DieForward, PigClips.DieThrown] select new AnimatorState(clip.Name, clip) { IsFinal = true };

    /// <param name="walks">The animator's parameter that is true while the pig walks.</param>
    /// <param name="drops">Triggers that are cleared while the pig runs.</param>
    public static AnimatorState Runs(string walks, params string[] drops) =>
        new AnimatorState("Run", PigClips.Run) { PaceBy = "Speed", StartBy = "Beat", Drops = ["StandUp", .. drops] }.To("Idle", $"!{walks}");

    /// <summary>An idle animation that ends early when one of the given parameters is set.</summary>
    public static AnimatorState Pastime(Clip clip, params string[] duties) =>
        duties.Aggregate(new AnimatorState(clip.Name, clip), static (state, duty) => state.To("Idle", duty)).Then("Idle");

    /// <summary>Hammering with strokes of different heights. The animator needs the float parameters "Stroke" and "Beat".</summary>
    public static AnimatorState Hammers() => Varied("Hammer", PigClips.Hammer, PigClips.HammerHigh, PigClips.HammerLow);

    /// <summary>Switches between the clips at random, so that several workers do not look the same.</summary>
    public static AnimatorState Varied(string name, params Clip[] clips)
    {
        var turns = new AnimsChainFactory([
            new(0, 0, 0),
            .. Enumerable.Range(1, clips.Length - 1).Select(static i => new AnimsChainMemberFactory(3 * i - 1, 3 * i + 1, i)),
            new(3 * clips.Length, 3 * clips.Length + 1, 0),
        ]);
        return new AnimatorState(
            name,
            "Stroke",
            [.. clips.Select(static (clip, i) => ((float)i, clip))]).With(() => new AnimsChainBehaviour("Stroke", "Beat", turns));
    }

    /// <summary>Fast enough to follow the hero.</summary>
    public static Movement Legs() => new() { MaxSpeed = 7, speedMagnifier = 1.5f, Acceleration = 40, deceleration = 50, YOffset = Landscape.Ground };

    /// <param name="looks">Clothes and tools of the trade. The looks for dying pigs are added to them.</param>
    /// <param name="extras">Files with further parts that these looks use.</param>
    public static Rig Body(string trade, RigLooks looks, params string[] extras)
    {
        looks.Add("Body", "Body_1", "burst-head -head -eyes -eyes-shut -ear-front -ear-back -headgear -wound-1 -wound-2");
        looks.Add("Hand", "Hand_1", "burst-arm -arm-front -sleeve-front -tool");
        return new Rig { Figure = $"figures/pig+{trade}", Extras = ["figures/pig-extras", .. extras], Looks = looks };
    }

    /// <summary>Assembles a pig from the components of its trade and those that all pigs share.</summary>
    /// <param name="kind">The id of its type in the balance table.</param>
    /// <param name="wounds">Created by <see cref="Wounds"/>.</param>
    public static SceneObject Assemble(
        string kind, UnitObject unit, Rig rig, Animator animator, Component controller, SceneObject wounds, StateManager mind, params SceneObject[] parts)
    {
        var body = new BoxCollider { Center = new(0, Height / 2, 0), Size = new(1, Height, 1) };
        var life = new LifeSwitch { machine = mind, movement = unit.Movement, collider = body };
        var remains = new Remains { unit = unit };
        var sounds = new CharacterSounds
        {
            steps = Sounds.StepOnSand, strike = Sounds.Swing, hurt = Sounds.PigHurt, death = Sounds.PigDeath, idle = Sounds.PigGrunt,
        };
        var (lantern, fall) = (new BackLantern(), new Fall { step = 0.2f });
        ParticleSystem[] blood =
        [
            Pieces.Burst("effects/pieces-pig/piece-1", 4, 8),
            Pieces.Burst("effects/pieces-pig/piece-2", 3, 7),
            Pieces.Burst("effects/pieces-pig/piece-3", 4, 7),
        ];
        var (side, healing) = (Shown("burst-side"), Healing());

        (unit.stateManager, unit.body, unit.Lantern, unit.fall, unit.healParticles) = (mind, rig, lantern, fall, healing);
        (unit.onHeadBlowFX, unit.onSideBlowFX, unit.onBodyBlowFX) = ([blood[0]], [blood[1]], [blood[2]]);
        unit.onBodyBlowSpritesParent = [side];
        ShowBlows(unit, animator, sounds);
        unit.OnDie.Bind(life.SwitchOff);
        unit.OnDie.Bind(sounds.Die);
        unit.OnDie.Bind(remains.Leave);
        animator.Events.Add("step", sounds.Step);
        animator.Events.Add("hit", sounds.Strike);

        var figure = Pieces.Figure(
            rig, animator, new RoadPlace { movement = unit.Movement, queues = false, defender = unit, stepBack = 1.2f }, shadowWidth: 1.7f,
            controller, new OwnRhythm(), new SortingGroup { Layer = SortingLayer.Units });
        unit._modelTransform = figure.Transform;
        figure.Require<HitFlash>().color = HitFlash.OfFriends;
        figure.Children.Add([wounds, side, Lamp(lantern)]);
        var pig = new SceneObject(kind)
        {
            Layer = CollisionLayers.Unit,
            Components =
            {
                unit.Movement, unit, body, life, remains, fall, new SyncAnimationSpeed { targetAnimator = animator },
                new MovementSpeedVariation { time = PaceLasts },
                new GoesToFire { unit = unit },
                new FriendlyUnitInitializer { unitID = kind, unitToInitialize = unit },
            },
            Children =
            {
                figure, Pieces.Voice(sounds), new SceneObject("Mind") { Components = { mind, mind.allPossibleStates } }, parts,
                new SceneObject("Neck") { Position = new(0, 1.7f, 0), Components = { blood[0] } },
                new SceneObject("Shoulder") { Position = new(-0.2f, 1.4f, 0), Components = { blood[1] } },
                new SceneObject("Healing") { Position = new(0, 1.5f, 0), Components = { healing } },
                new SceneObject("Side") { Position = new(0.5f, 1, 0), Components = { blood[2] } },
            },
        };
        GiveVoice(pig, animator);
        if (!unit.Occupied) pig.Add(Hints.Call());
        return pig;
    }

    /// <summary>Adds speech and the sounds of its work.</summary>
    static void GiveVoice(SceneObject pig, Animator animator)
    {
        var voice = pig.GetBelow<AudioManager>(includeInactive: true)!;
        animator.Events.Add("rustle", () => voice.PlayAudio(Sounds.Leaves));
        animator.Events.Add("gather", () => voice.PlayAudio(Sounds.Gather));
        animator.Events.Add("rake", () => voice.PlayAudio(Sounds.Shovel));
        var bubble = new SpeechBubble(pig.Transform, OverHead);
        (bubble.Appearer._appearAudioManager, bubble.Appearer._appearAudioPool) = (voice, Sounds.PigTalk);
        pig.Children.Add(bubble.Box);
        pig.Add(new PunchlineController { _dialogueAppearer = bubble.Appearer, _dialoguePlayer = bubble.Player, _showTime = SpeaksFor });
    }

    /// <summary>Plays a reaction to each hit, and a death animation that depends on the last one.</summary>
    static void ShowBlows(UnitObject unit, Animator animator, CharacterSounds sounds)
    {
        unit.onReceiveDamage.Bind(sounds.Hurt);
        unit.onReceiveDamage.Bind(() => animator.SetTrigger("TakeDamage"));
        unit.onHeadBlow.Bind(() => animator.SetTrigger(PigClips.Die.Name));
        unit.onHandBlow.Bind(() => animator.SetTrigger(PigClips.DieForward.Name));
        unit.onBodyBlow.Bind(() => animator.SetTrigger(PigClips.DieThrown.Name));
        unit.fall!.onFallStart.Bind(() => animator.SetTrigger(PigClips.DieThrown.Name));
    }

    /// <summary>The pig becomes stronger after a number of survived days.</summary>
    /// <param name="damage">Damage of its weapon when it has a rank.</param>
    public static SceneObject Ranked(this SceneObject pig, float damage)
    {
        var stars = Pieces.Burst("effects/particles/star", 10, 4);
        // Real time, because the game is stopped after a won day.
        (stars.StartColor, stars.Lit, stars.Pull, stars.IsUnscaled) = (Color.Hex("#ffe27a"), 0, new(0, 3), true);
        pig.Add(new UnitsRank { _damageValue = damage, _rankUpVFX = stars });
        pig.Children.Add(new SceneObject("Rank") { Position = new(0, 2.4f, 0), Components = { stars } });
        return pig;
    }

    /// <summary>
    /// Works faster and fights better once the player has chosen that upgrade. Call it after <see cref="Ranked"/>, which replaces the damage.
    /// </summary>
    public static SceneObject Skilled(this SceneObject pig)
    {
        pig.Add(new BetterTools());
        return pig;
    }

    public static SceneObject Wounds(WoundSpriteHandler wounds)
    {
        (wounds.secondWoundStage, wounds.thirdWoundStage) = (Shown("wound-1"), Shown("wound-2"));
        return new SceneObject("Wounds") { Components = { wounds }, Children = { wounds.secondWoundStage, wounds.thirdWoundStage } };
    }

    /// <summary>Small hearts that rise while a unit is healed.</summary>
    public static ParticleSystem Healing() => new()
    {
        Picture = "effects/particles/heal", Layer = SortingLayer.Units, Order = 2, PlaysAtOnce = false, Rate = 5, Loops = false, Duration = 0.8f,
        Life = (0.7f, 1.2f), Size = (0.2f, 0.36f), Speed = (0.8f, 1.6f), Direction = 90, Area = new(1.5f, 1.5f), Lit = 0,
    };

    /// <summary>Shows a part of the figure while it is active.</summary>
    static SceneObject Shown(string part) => new(part) { Active = false, Components = { new PartLink { Part = part, ShowsPart = true } } };

    static SceneObject Lamp(BackLantern lantern) => new("Lantern")
    {
        Active = false,
        Components = { new PartLink { Part = "lantern", ShowsPart = true }, lantern },
        Children =
        {
            new SceneObject("Light") { Components = { new PartLink { Part = "glow-lantern", ShowsPart = true }, new PointLight { OuterRadius = 5 } } },
        },
    };
}
