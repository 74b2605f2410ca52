/*
 * Builds the archer, the crossbowman and the worker of the practice field. Each method makes the
 * body, the animation controller and the states, lets a Marksman or HandToHand join them into a
 * mind and a weapon, binds the animator's events to the code they trigger, and has
 * UnitParts.Assemble put the pig together. The order matters: some parts need the weapon or the
 * sight that the joining object provides, and others can be attached only after assembly. The
 * archer also gets an aim with a visible path for its arrows, and the worker a small animation of
 * dust.
 */
using Fenholt.Practice;

namespace Fenholt.Scenes;

/// <summary>The pigs of the practice field. They look like those of the village, but use older states and animations.</summary>
static class OlderTroop
{
    /// <summary>
    /// The force is used twice, for the archer's weapon and for the predicted path, so that both
    /// follow from one value.
    /// </summary>
    const float BowForce = 24, EyesReach = 14, LeansBy = 0.2f;

    public static SceneObject Archer()
    {
        var rig = UnitParts.Body("figures/archer", []);
        var (anim, wounds) = (new Practice.ArcherAnimationController(), new WoundSpriteHandler());
        var archer = new ArcherObject { Movement = UnitParts.Legs(), _animatorController = anim, _wounds = [wounds] };
        var (idle, shoot) = (new IdleState { stateID = "idle" }, new ShootState { stateID = "shoot" });
        var marksman = new Marksman(
            archer, anim, Quivers.Arrows, BowForce, idle, new Practice.IdleAnimationState { stateID = "pastime" },
            shoot, new ArcherFleeState { stateID = "flee" }, new ArcherStrandingState { stateID = "stroll" });
        var (aim, eyes) = Aim(marksman.Weapon, anim, rig["body"]);
        // Aiming stands between idle and shooting: the shoot state falls back to it, and it in
        // turn falls back to idle. It is built after the marksman because it needs the weapon, and
        // it takes over shoot.spot as it is at this moment.
        shoot.idleState = new AimState
        {
            stateID = "aim", idleState = idle, archerAim = aim, spot = shoot.spot, archer = archer,
            animationController = anim, rangedAttack = marksman.Weapon,
        };
        // The marksman was made before this state existed, so its mind doesn't know it yet. The
        // list is replaced by a copy with the aim state at its end.
        marksman.Mind.allPossibleStates = [.. marksman.Mind.allPossibleStates, shoot.idleState];
        // Drawing the string leans the body into the aim. The shot brings it back and starts the
        // reload.
        marksman.Moments.onString.Bind(aim.SetLean);
        marksman.Moments.onShoot.Bind(aim.LeanToDefault);
        marksman.Moments.onShoot.Bind(anim.Reload);
        // The keys are the names of events in the clips. The first two pass through the marksman's
        // moments, which is how a frame of the animation reaches the bindings above.
        var animator = new Animator
        {
            Controller = s_archersMoves,
            Events =
            {
                { "string", marksman.Moments.OnStretchStringAnimationTrigger },
                { "release", marksman.Moments.OnShootAnimationTrigger },
                { "pastime", anim.StopIdleAnimation },
            },
        };
        Pieces.OnSteps(archer.Movement, anim.Walk);
        var shot = new CharacterSounds { strike = Sounds.ArrowShot };
        var pig = UnitParts.Assemble(
            DataStrings.Units.Archer, archer, rig, animator, anim, UnitParts.Wounds(wounds), marksman.Mind, [.. marksman.Parts(shot), eyes]);
        // Only possible after Assemble, since the animator has no object before it is attached to
        // one.
        animator.Object.Children.Add(BowTemplate.String(rig));
        pig.Add(new BackLanternController());
        // A second range, separate from the one for shooting. It covers a small box around the
        // archer and serves only the collision detection.
        var near = new SpotRange();
        var feet = Pieces.Range("Feet", near, width: 3, height: 4, layer: CollisionLayers.Sense);
        feet.Add(new ArcherCollisionDetection { archer = archer, spot = near });
        pig.Children.Add(feet);
        return pig;
    }

    public static SceneObject Crossbowman()
    {
        var (rig, anim, wounds) = (UnitParts.Body("figures/crossbowman", []), new CrossBowManAnimationController(), new WoundSpriteHandler());
        var crossbowman = new CrossBowMan { Movement = UnitParts.Legs(), anim = anim, _wounds = [wounds] };
        // No stroll state is passed here, and no aim state is added afterwards, so the mind keeps
        // the list that the marksman gave it.
        var marksman = new Marksman(
            crossbowman, anim, Quivers.Bolts, force: 34, new CrossBowIdleState { stateID = "idle" },
            new Practice.IdleAnimationState { stateID = "pastime" },
            new CrossBowShootState { stateID = "shoot" }, new CrossBowFleeState { stateID = "flee" });
        // There is no event for a string, unlike with the archer, because this pig has no aim that
        // would have to lean.
        var animator = new Animator
        {
            Controller = CrossbowmanTemplate.Moves,
            Events = { { "release", marksman.Moments.OnShootAnimationTrigger }, { "pastime", anim.StopIdleAnimation } },
        };
        Pieces.OnSteps(crossbowman.Movement, anim.Walk);
        // Equipping on a high base sets the weight of the standing pose to 0.4.
        crossbowman.onHighBaseEquip.Bind(() => anim.SetStandingWeigth(0.4f));
        var shot = new CharacterSounds { strike = Sounds.CrossbowShot };
        return UnitParts.Assemble(
            DataStrings.Units.CrossbowMan, crossbowman, rig, animator, anim, UnitParts.Wounds(wounds), marksman.Mind, marksman.Parts(shot));
    }

    public static SceneObject Worker()
    {
        var rig = WorkerTemplate.Body();
        var (anim, wounds, dust) = (new Practice.WorkerAnimationController { workerVariant = rig }, new MultiWoundSpriteHandler(), Dust());
        var worker = new WorkerObject
        {
            Movement = UnitParts.Legs(), animController = anim, _wounds = [wounds], workerType = DataStrings.Units.villager_worker,
        };
        var build = new WorkerBuildState { stateID = "build", anim = anim, buildPower = 12 };
        var gather = new WorkerGatherState { stateID = "gather", anim = anim, gatherPower = TroopValues.GatherPower, sAnimator = dust };
        var clear = new Practice.WorkerClearTrashState { stateID = "clear-trash", anim = anim, gatherPower = TroopValues.ShovelPower, sAnimator = dust };
        // The collider belongs to the finished pig, which doesn't exist yet. The field stays null
        // until it is set after assembly, and the state must not run before that.
        var merch = new WorkerMerchState { stateID = "merch", recruitCollider = null! };
        var wait = new WaitAfterAttackState { stateID = "wait", recruit = worker, animController = anim };
        var idle = new Practice.WorkerIdle { stateID = "idle", buildState = build, gatherState = gather, clearState = clear, merchState = merch };
        // Provides the weapon and the sight. The states for gathering and clearing are older than
        // it, so they receive the sight only now, just as the wait state receives idle.
        var fight = new HandToHand(
            worker, anim, DamageType.Piercing, idle, new Practice.IdleAnimationState { stateID = "pastime" },
            new Practice.WorkerFleeState { stateID = "flee" },
            new Practice.WorkerAttackState { stateID = "attack" },
            new Practice.WorkerSeekState { stateID = "seek" },
            new Practice.WorkerAttackInGroupState { stateID = "attack-in-group", waitState = wait }) { Reach = 1.9f };
        (gather._greatSpot, clear._greatSpot, wait.idleState) = (fight.Sight, fight.Sight, idle);
        // The start of a blow strikes with the weapon, and its end tells the animation controller
        // that the attack is over.
        var blows = new MeleeAnimationEvents
        {
            onAttackStart = { fight.Weapon.AttackWithBoxCast }, onAttackEnd = { () => anim.SetAttackEnded(true) },
        };
        // The event "hit" is listed twice on purpose: one moment of the clip both starts and ends
        // the blow, with the start entered first.
        var animator = new Animator
        {
            Controller = WorkerTemplate.Moves,
            Events =
            {
                { "hit", blows.AttackStart }, { "hit", blows.AttackEnded }, { "pastime", anim.StopIdleAnimation },
            },
        };
        Pieces.OnSteps(worker.Movement, anim.Walking);
        // The jobs and the wait state are handed over here, because HandToHand was given only the
        // states for idling and fighting.
        var pig = UnitParts.Assemble(
            DataStrings.Units.villager_worker, worker, rig, animator, anim, UnitParts.Wounds(wounds),
            fight.Mind(build, gather, clear, merch, wait), [.. fight.Parts(), dust.Object]);
        merch.recruitCollider = pig.Require<BoxCollider>();
        // Added after assembly, when the animator has an object to which the events can be
        // attached.
        animator.Object.Add(blows);
        return pig;
    }

    /// <summary>The bow itself turns with the hand. These objects show the path of its arrows.</summary>
    static (ArcherAim Aim, SceneObject Eyes) Aim(RangedAttack bow, Practice.ArcherAnimationController anim, RigPart back)
    {
        // The parent of the marks along the path. It is a child of the eyes, so the marks move
        // with the archer.
        var marks = new SceneObject("Marks");
        var path = new PredictionTrajectory
        {
            pointTemplate = Templates.AimMark, trajectoryParent = marks.Transform, numberOfPoints = 7, timeMagnifier = 0.05f,
            scaleMagnifier = 0.1f,
        };
        var force = new ShootArrow { arrowTemplate = Templates.PracticeArrow, Force = BowForce };
        // Joins the parts of the aim: it starts at the weapon's own point, and turns the given
        // bone by the share in LeansBy, so that the body leans less than the bow.
        var aim = new ArcherAim
        {
            InitialPoint = bow.initialPoint, shootArrow = force, trajectory = path, archerAnimationController = anim,
            rotationBone = back, rotationPercent = LeansBy, canRotateBone = true,
        };
        // The trigger collider and FindEnemy share this object, on the layer for the senses of
        // units. FindEnemy holds the aim, and so can pass on what it finds.
        return (aim, new("Eyes")
        {
            Position = new(0, 1.6f, 0), Layer = CollisionLayers.UnitSense,
            Components = { new CircleCollider { IsTrigger = true }, new FindEnemy { archerAim = aim, DetectionRange = EyesReach }, force, path, aim },
            Children = { marks },
        });
    }

    /// <summary>Leaves, chips and dust that appear in turn above a heap while a pig searches it.</summary>
    static SpriteAnimator Dust()
    {
        const string Leaf = "effects/particles/leaf", Chip = "effects/particles/chip", Cloud = "effects/particles/dust";
        // The renderer starts disabled. An event in the start animation shows it and one in the
        // end animation hides it, so it stays visible for as long as the loop between them runs.
        var look = new SpriteRenderer { Layer = SortingLayer.Units, Order = 2, Enabled = false };
        var begin = new SpriteAnimation { Name = "Gather_Start", ImageSequence = [Cloud, Chip] };
        var loop = new SpriteAnimation { Name = "Gather_Loop", Looping = true, ImageSequence = [Leaf, Cloud, Chip, Cloud] };
        var end = new SpriteAnimation { Name = "Gather_End", ImageSequence = [Leaf, Cloud] };
        SpriteAnimationEvent shows = new(begin, 1), hides = new(end, 2);
        shows.animationEvent.Bind(() => look.Enabled = true);
        hides.animationEvent.Bind(() => look.Enabled = false);
        // Add returns the animator and not the object. The worker's states need the animator, and
        // the assembly reaches the object through it.
        return new SceneObject("Dust") { Position = new(0.9f, 0.5f, 0), Components = { look } }
            .Add(new SpriteAnimator { targetFrameRate = 6, animations = [begin, loop, end], events = [shows, hides] });
    }

    /// <summary>
    /// The names of the triggers used in the layer below. The list must stay above the controller,
    /// because static fields are initialized in the order of the text.
    /// </summary>
    static readonly string[] s_bow = ["ShootArrow", "LoadArrow", "Holster", "StopShoot"];

    /// <summary>
    /// The bow goes from rest to the shot on ShootArrow, and from there to ready without a trigger.
    /// From ready, LoadArrow leads straight to the next shot, so a series doesn't pass through
    /// rest; Holster returns to rest from either state.
    /// </summary>
    static readonly AnimatorController s_archersMoves = ArcherTemplate.Moves("Walking", s_bow, new("Bow")
    {
        new AnimatorState("Rest") { Drops = ["Holster", "StopShoot", "LoadArrow"] }.To("Shoot", "ShootArrow"),
        new AnimatorState("Shoot", ArcherTemplate.Shot) { SpeedBy = "ReloadSpeed", Drops = ["ShootArrow", "StopShoot"] }
            .To("Rest", "Holster", fade: 0.25f).Then("Ready"),
        new AnimatorState("Ready").To("Rest", "Holster").To("Shoot", "LoadArrow"),
    });
}
