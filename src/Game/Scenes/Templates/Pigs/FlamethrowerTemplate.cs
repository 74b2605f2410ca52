/*
 * Builds the flamethrower pig: his tank, the jet with its fire, soot, light and sounds, a fuel
 * gauge on his back, and a mind of eleven states. The tank is the shared centre, since the unit,
 * the jet and the fuel-dependent states all hold the same one. Build creates unit, tank and jet in
 * that order, gives the unit its tank, and only then calls Mind, which reads the tank from the
 * unit. The helper methods create effects in a stopped or inactive form, and Nozzle and Gauge hang
 * them on parts of the figure once the pig is assembled.
 */
namespace Fenholt.Scenes;

/// <summary>Burns everything close in front of him.</summary>
public static class FlamethrowerTemplate
{
    /// <summary>
    /// Measured to one side of him, so the range part gets twice this as its width, 7.2.
    /// </summary>
    const float Reach = 3.6f;

    /// <summary>One burst uses 5 units. In the last third of the tank the flame only sputters.</summary>
    const int Tank = 600, SecondsToFill = 6;

    /// <summary>The end of the pipe, relative to the hand, and the angles at which the flame leaves it.</summary>
    static readonly Vector2 s_nozzle = new(1.4f, 0.4f);
    /// <summary>
    /// Fire and soot both use these angles, so the stream keeps its direction when the flame gives
    /// way to sputtering.
    /// </summary>
    static readonly Spread s_aim = (8, 24);

    public static SceneObject Build()
    {
        var rig = UnitParts.Body("figures/flamethrower", []);
        var anim = new FlamethrowerAnimationController();
        var wounds = new WoundSpriteHandler();
        // The box starts disabled, so that he burns nobody merely by standing near. It is 2 high
        // around 1.4 and so covers heights from 0.4 to 2.4 of the object that carries it. The jet
        // gets this same attack, and only the enemy layer is a target.
        var flame = new MeleeAttack
        {
            attackBox = new BoxCollider { Center = new(0, 1.4f, 0), Size = new(2, 2, 1), Enabled = false },
            targetLayers = [CollisionLayers.Enemy], DmgType = DamageType.Natural, burnObject = Templates.OilBurn,
        };
        // Unit and tank refer to each other. The unit comes first, without its tank, and receives
        // it further down.
        var pyro = new FlamethrowerObject { Movement = UnitParts.Legs(), AttackType = flame, _animationController = anim, _wounds = [wounds] };
        // Made before the tank, which needs its transform. The same object later becomes the child
        // of the gauge, so what the tank does to the transform shows on his back.
        var fuel = new SceneObject("Fuel")
        {
            Components = { new SpriteRenderer { Picture = "effects/fuel-gauge/glow-fuel", Layer = SortingLayer.Units, Order = 2, Glows = true } },
        };
        // Filling 600 in 6 seconds means 100 units a second. At 5 units a burst, a full tank gives
        // 120 bursts, and the last 40 of them fall in the sputtering third.
        var tank = new Flamethrower_FuelContainer
        {
            Capacity = Tank, _refuelTime = SecondsToFill, _pyro = pyro, _animator = anim, _spriteMaskParent = fuel.Transform,
            _segmentClip = Sounds.FlameSputters,
        };
        // One voice serves the jet, the pump event and the tank, and it enters the scene through
        // the Valves object.
        var voice = new AudioManagerPyro();
        var jet = Jet(tank, anim, flame, voice);
        var animator = new Animator
        {
            Controller = s_moves, Events = { { "pastime", anim.StopIdleAnimation }, { "pump", () => voice.PlayAudio(Sounds.Refuel) } },
        };
        // This has to come before Mind, which copies the reference out of the unit into the
        // states. If it came later, they would hold null.
        pyro._fuelContainer = tank;
        Pieces.OnSteps(pyro.Movement, anim.Walk);

        // Three separate ranges, each handed both to Mind and to a scene part. Near is 8 wide,
        // reach 7.2 and sight 16, so an enemy can be seen long before the flame can touch him.
        var (reach, sight, near) = (Range(), Range(), Range());
        var pig = UnitParts.Assemble(
            DataStrings.Units.Flamethrower,
            pyro,
            rig,
            animator,
            anim,
            UnitParts.Wounds(wounds),
            Mind(pyro, jet, reach, sight, near),
            new SceneObject("Flame") { Layer = CollisionLayers.AllyHit, Components = { flame.attackBox, flame } },
            new SceneObject("Roar") { Position = new(0, 2, 0), Components = { jet.flamethrowerLoopSource, jet } },
            new SceneObject("Valves") { Position = new(0, 2, 0), Components = { Pieces.Heard(voice) } },
            Pieces.Range("Close", near, width: 8, height: 4, layer: CollisionLayers.UnitSense),
            Pieces.Range("Reach", reach, width: 2 * Reach, height: 3, layer: CollisionLayers.UnitSense),
            Pieces.Range("Sight", sight, width: 16, height: 4, layer: CollisionLayers.UnitSense));
        tank._audioMag = voice;
        pig.Add(tank);
        // Both go under the object of the animation controller and not under the root. That object
        // is used only after Assemble, which is what receives the controller.
        anim.Object.Children.Add([Nozzle(jet), Gauge(fuel)]);
        return pig;
    }

    /// <summary>
    /// Fire, soot, light and the looping source are created here but not yet placed. Nozzle picks
    /// up the first three from the jet, and the Roar object takes the source; an effect added here
    /// needs a place there too.
    /// </summary>
    static FlameJet Jet(Flamethrower_FuelContainer tank, FlamethrowerAnimationController anim, MeleeAttack flame, AudioManagerPyro voice) => new()
    {
        _fuelContainer = tank, animator = anim, attack = flame, fireParticles = Fire(), lowFuelParticles = Soot(), fireLight = Light(), pyroAudio = voice,
        flamethrowerLoopSource = new() { Group = SoundGroups.Sounds, Clip = Sounds.Flamethrower, Loop = true },
        flameThrowerStartSound = Sounds.FlameStart, flameThrowerStopSound = Sounds.FlameStop, lowFuelSound = Sounds.FlameSputters,
    };

    /// <summary>
    /// Takes the effects from the jet instead of making its own, so that what the jet switches on
    /// is what is seen. The link ties them to the tool part, so they follow the pipe as it moves.
    /// </summary>
    static SceneObject Nozzle(FlameJet jet) => new("Nozzle")
    {
        Components = { new PartLink { Part = "tool", Point = s_nozzle } },
        Children =
        {
            new SceneObject("Fire") { Components = { jet.fireParticles } }, new SceneObject("Soot") { Components = { jet.lowFuelParticles } }, jet.fireLight,
        },
    };

    /// <summary>
    /// The glass has order 1 and the fuel order 2, so the glow is drawn over the glass.
    /// </summary>
    static SceneObject Gauge(SceneObject fuel) => new("Gauge")
    {
        Components =
        {
            new PartLink { Part = "back", Point = new(-0.55f, 0.12f) },
            new SpriteRenderer { Picture = "effects/fuel-gauge/glass", Layer = SortingLayer.Units, Order = 1 },
        },
        Children = { fuel },
    };

    /// <summary>
    /// Creates the states and joins them into one mind. The unit must already hold its tank and
    /// animation controller, because both are read from it first. States are made before those that
    /// refer to them, and links that would form a circle are set afterwards.
    /// </summary>
    static StateManager Mind(FlamethrowerObject pyro, FlameJet jet, LightWeightSpotRange reach, LightWeightSpotRange sight, LightWeightSpotRange near)
    {
        var (tank, anim) = (pyro._fuelContainer, pyro._animationController);
        var flee = new FlamethrowerFleeState { stateID = "flee", recruit = pyro };
        var change = new ClassChangeState { stateID = "class-change", recruit = pyro, closeSpot = near };
        var sacrifice = new SacrificeState { stateID = "sacrifice", recruit = pyro, closeSpot = near };
        var pastime = new FlamethrowerAnimationState { stateID = "pastime", animationController = anim };
        // This state watches two ranges: near through its own _spot, and reach through the common
        // spot that the loop below fills in.
        var empty = new FlamethrowerOutOfFuelState { stateID = "out-of-fuel", animator = anim, _spot = near };
        var attack = new FlamethrowerAttackState { stateID = "attack", jet = jet, outOfFuelState = empty, fleeState = flee };
        var stepUp = new FlamethrowerSpotState { stateID = "spot", attackState = attack, fleeState = flee };
        var inGroup = new FlamethrowerAttackInGroupState { stateID = "attack-in-group", jet = jet };
        var search = new FlamethrowerSightInGroupState { stateID = "search", _attackInGroupState = inGroup };
        // Searching and attacking in a group lead to each other, so this second link has to wait
        // until both exist.
        inGroup._sightInGroupState = search;
        var field = new FlamethrowerFieldState { stateID = "burn-field", recruit = pyro, jet = jet, _fuelContainer = tank, _sightSpot = sight };
        // Idle has no direct link to attack or inGroup. They are reached through stepUp and
        // search, which hold those links.
        var idle = new FlamethrowerIdleState
        {
            stateID = "idle", recruit = pyro, pyro = pyro, _fuelContainer = tank, spot = reach, _sightSpot = sight, closeSpot = near,
            _spotState = stepUp, _fleeState = flee, _sightInGroupState = search, outofFuelState = empty, _fieldState = field, classChangeState = change,
            templeState = sacrifice, idleAnimState = pastime,
        };
        (flee.idleState, change.idleState, sacrifice.idleState, pastime.idleState, field.idleState) = (idle, idle, idle, idle, idle);
        // These five share the base FlamethrowerState and get their common members here. A new one
        // must be added to this array as well as to the list below, or it lacks its tank and
        // ranges. The field state is not in the array and sets its own.
        foreach (var state in (FlamethrowerState[])[empty, stepUp, attack, inGroup, search])
            (state.idleState, state.recruit, state._fuelContainer, state.spot, state._sightSpot) = (idle, pyro, tank, reach, sight);
        return Pieces.Mind(idle, flee, stepUp, attack, search, inGroup, empty, field, change, sacrifice, pastime);
    }

    static LightWeightSpotRange Range() => new() { layers = [CollisionLayers.Enemy] };

    /// <summary>
    /// Growth scales the size over a particle's life: one of 0.8 starts at 0.28, swells to 1.04
    /// halfway and shrinks to 0.4. With 60 a second living about 0.45 seconds, some 27 are in the
    /// air at once. The last colour repeats the one before it with no alpha, so the flame fades
    /// without changing its tint.
    /// </summary>
    static ParticleSystem Fire() => new()
    {
        Picture = "effects/flame/glow-flame-2", Layer = SortingLayer.Units, Order = 3, PlaysAtOnce = false,
        Rate = 60, Life = (0.35f, 0.55f), Size = (0.5f, 0.9f), Growth = new() { (0, 0.35), (0.5, 1.3), (1, 0.5) },
        Speed = (7.5f, 9.5f), Direction = s_aim, Drag = 1.2f, Pull = new(0, 3), Angle = (0, 360), Spin = (-300, 300), Lit = 0, Additive = 0.2f,
        Colors = new()
        {
            (0, Color.Hex("#fff0b8")), (0.3, Color.Hex("#ffc85a")), (0.65, Color.Hex("#f07a2c")), (0.9, Color.Hex("#8a2f2a")),
            (1, Color.Hex("#8a2f2a").WithAlpha(0)),
        },
    };

    /// <summary>
    /// Much thinner than the fire: 12 a second living about 0.7 seconds gives roughly 8 at once.
    /// They are slower and keep growing to the end, like smoke.
    /// </summary>
    static ParticleSystem Soot() => new()
    {
        Picture = "effects/particles/soot", Layer = SortingLayer.Units, Order = 3, PlaysAtOnce = false,
        Rate = 12, Life = (0.5f, 0.9f), Size = (0.3f, 0.6f), Growth = Curve.Line(0.5f, 1.6f), Speed = (1, 2.5f), Direction = s_aim, Drag = 1, Pull = new(0, 3),
    };

    /// <summary>
    /// Stands in front of the nozzle it hangs under, so the glow comes from the flame and not from
    /// the pipe. It is inactive until the jet needs it.
    /// </summary>
    static SceneObject Light() => new("Light")
    {
        Active = false, Position = new(1.8f, 0.6f, 0), Components = { new PointLight { OuterRadius = 7 }, Pieces.Flicker() },
    };

    /// <summary>
    /// Cough is the Spray clip at 2.5 times the speed, and it ends when LowFuel falls, not when
    /// Attacking does, so the flag must be cleared to let him out. Running drops OutOfFuel, or he
    /// would play Empty for an old trigger once he stops. Refuel has no clip-end exit and returns
    /// to Idle after 10, longer than the 6 seconds that a full refill takes. IdleNumber 1 means
    /// Stretch for him.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["IsWalking", "Attacking", "LowFuel"],
        Triggers = ["OutOfFuel", "Reload", "Sit", "StandUp", "TakeDamage", .. UnitParts.Deaths],
        Ints = ["IdleNumber=-1"],
        Floats = ["Beat", "Speed=1"],
        States =
        {
            UnitParts.Dies(),
            new AnimatorState("Idle", PigClips.Idle) { StartBy = "Beat" }
                .To("Run", "IsWalking")
                .To("Spray", "Attacking")
                .To("Refuel", "Reload")
                .To("Empty", "OutOfFuel")
                .To("Sit", "Sit", fade: 0.3f)
                .To("LookAround", "IdleNumber = 0")
                .To("Stretch", "IdleNumber = 1"),
            UnitParts.Runs("IsWalking", drops: "OutOfFuel"),
            new AnimatorState("Spray", FlameClips.Spray).To("Run", "IsWalking").To("Cough", "LowFuel").To("Idle", "!Attacking"),
            new AnimatorState("Cough", FlameClips.Spray) { Speed = 2.5f }.To("Run", "IsWalking").To("Idle", "!LowFuel"),
            new AnimatorState("Empty", FlameClips.Empty).To("Run", "IsWalking").To("Refuel", "Reload").Then("Idle"),
            new AnimatorState("Refuel", FlameClips.Refuel).To("Run", "IsWalking").To("Idle", after: 10),
            new AnimatorState("Sit", PigClips.Sit).To("Run", "IsWalking").To("Spray", "Attacking").To("Refuel", "Reload").To("Idle", "StandUp", fade: 0.3f),
            UnitParts.Pastime(PigClips.LookAround, "IsWalking", "Attacking"), UnitParts.Pastime(PigClips.Stretch, "IsWalking", "Attacking"),
            UnitParts.Fallen(),
        },
        Layers = [Pieces.Wince(PigClips.Hurt, "TakeDamage")],
    };
}
