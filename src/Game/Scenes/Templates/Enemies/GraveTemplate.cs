/*
 * Builds graves that wait, send out a queue of enemies and finally collapse, and prepares the
 * enemies that climb out of them. Build makes the damageable stone, the figure, the ground it
 * occupies and the emitter, and Mind connects the idle, emission and destruction states. Idle and
 * emission lead to each other, and both can lead to destruction. Rising takes a finished enemy and
 * adds what it needs to be emitted, so it relies on the parts that the enemy's own template has
 * put there.
 */
namespace Fenholt.Scenes;

/// <summary>Grows on free ground at night and sends out enemies.</summary>
public static class GraveTemplate
{
    /// <summary>The height of the mound. Enemies appear behind it.</summary>
    const float Mound = 0.4f;
    /// <summary>
    /// How far below the grave the enemies start. Like the mound it grows with the size: 5.4 for a
    /// juggernaut's grave of size 1.5.
    /// </summary>
    const float Depth = 3.6f;

    /// <summary>
    /// A grave that is still growing reaches Wait before it can emit. While "emission" is true it
    /// stays in Emit, and "destruction" leads to Collapse from any state.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["emission"],
        Triggers = ["destruction"],
        States =
        {
            AnimatorState.Any.To("Collapse", "destruction"),
            new AnimatorState("Grow", GraveClips.Grow).Then("Wait"),
            new AnimatorState("Wait", GraveClips.Wait).To("Emit", "emission"),
            new AnimatorState("Emit", GraveClips.Emit).To("Wait", "!emission"),
            new AnimatorState("Collapse", GraveClips.Collapse) { IsFinal = true },
        },
    };

    public static SceneObject OfZombies()
    {
        var grave = Build(GraveType.ZombieGrave, health: 90, size: 1, Templates.RisenZombie, Templates.RisenZombie, Templates.RisenZombie);
        // Evolution is added only here, so a juggernaut's grave does not develop further. The days
        // are left at the component's default, which Old replaces.
        grave.Add(new GraveEvolution { currentGrave = grave.Require<Grave>(), nextGraveTemplate = Templates.JuggernautGrave });
        return grave;
    }

    /// <summary>A grave that will turn into a juggernaut's grave next night.</summary>
    public static SceneObject Old()
    {
        var grave = OfZombies();
        grave.Require<GraveEvolution>().daysToEvolution = 1;
        return grave;
    }

    public static SceneObject OfJuggernaut() => Build(GraveType.JuggernautGrave, health: 200, size: 1.5f, Templates.RisenJuggernaut, Templates.RisenZombie);

    public static SceneObject RisenZombie() => Rising(ZombieTemplate.Slow());
    public static SceneObject RisenJuggernaut() => Rising(JuggernautTemplate.Build());

    /// <summary>
    /// The size scales the figure, colliders, mouth and clearing together, so that they keep
    /// matching. At 1.5 the area that can be hit is 2.4 wide and 3.6 high, and the occupied ground
    /// is 5.1 wide.
    /// </summary>
    static SceneObject Build(GraveType type, float health, float size, params Template[] queue)
    {
        // The stone does nothing by itself when its health is gone; the destruction state takes
        // care of the collapse and the root object.
        var stone = new DamageableObject { startHealth = health, deathAction = DeathAction.Nothing };
        // This box is disabled because it only measures the ground that the grave occupies. Blows
        // land on the other, narrower collider.
        var marker = new BoxCollider { Size = new(3.4f * size, 1, 1), Enabled = false };
        var segment = new BoxColliderSegmentProvider { segmentMarker = marker };
        var struck = new StruckProp { prop = stone };
        var (fire, chips) = (Pieces.Flames(width: 1.6f), Pieces.Burst("effects/particles/soot", count: 4, strength: 5));
        var (opens, falls) = (Voice(Sounds.EarthOpens), Voice(Sounds.Collapse));
        struck.onReceiveDamage.Bind(() => chips.Play());
        // The clip is picked anew for each blow. PlayOneShot leaves the source's own clip alone,
        // which the collapse needs later.
        struck.onReceiveDamage.Bind(() => falls.PlayOneShot(Sounds.BlowOnStone.RandomClip));

        var rig = new Rig { Figure = "props/grave", Layer = SortingLayer.Ground, Order = -3, HasRim = true };
        var animator = new Animator { Controller = s_moves, Events = { { "open", opens.Play } } };
        var moves = new GraveAnimationController { animator = animator };
        var (emitter, light) = (Mouth(Mound * size, -Depth * size, queue), Light(Mound * size));
        // Only the juggernaut's state also gets the audio source of the opening earth. Everything
        // after this treats both kinds alike.
        var emission = type == GraveType.JuggernautGrave
            ? new JuggernautEmissionGraveState { stateID = "emission", emissionStopAudioSource = opens }
            : new EmissionGraveState { stateID = "emission" };
        (emission.unitsEmitter, emission.activeObjectsInEmission) = (emitter, [light]);

        var root = new SceneObject("Grave")
        {
            Layer = CollisionLayers.Prop,
            Components =
            {
                new Grave { graveType = type, DamageableObject = stone, SegmentProvider = segment }, stone, struck,
                new BoxCollider { Center = new Vector3(-0.2f, 1.2f, 0) * size, Size = new Vector3(1.6f, 2.4f, 1) * size },
                marker, segment, new ObstacleRegistrar { segmentProvider = segment },
                new DamageSourcesApplier { damageableObject = stone }, new BurnableDamageSource { FireParticles = fire },
            },
            Children =
            {
                new SceneObject("Figure") { Scale = new(size, size, 1), Components = { rig, animator, moves, new HitFlash { picture = rig } } },
                new SceneObject("Voice") { Position = new(0, 1, 0), Components = { opens } },
                new SceneObject("Fall") { Position = new(0, 1, 0), Components = { falls } },
                emitter.Object, light, Clearing(stone, size),
                new SceneObject("Fire") { Position = new(0, 0.8f, 0), Components = { fire } },
                new SceneObject("Chips") { Position = new(0, 1.4f, 0), Components = { chips } },
            },
        };
        // The mind is added last because the destruction state needs the root object, which does
        // not exist earlier.
        root.Children.Add(Mind(emission, new() { stateID = "destruction", rootObject = root, destructionAudioSource = falls, disableDelay = 2 }, moves, stone));
        return root;
    }

    /// <summary>
    /// The clip is picked once, when the grave is built, so a grave keeps the same sound for each
    /// opening.
    /// </summary>
    static AudioSource Voice(AudioPool sounds) => new() { Group = SoundGroups.Sounds, Clip = sounds.RandomClip };

    /// <summary>Enemies climb up behind the mound and step out in front of it.</summary>
    static UnitsEmitter Mouth(float mound, float depth, Template[] queue)
    {
        var surface = new SpriteMask { Picture = "effects/surface" };
        var (below, edge) = (new SceneObject("Below") { Position = new(0.3f, depth, 0) }, new SceneObject("Edge") { Position = new(0.3f, mound, 0) });
        // The climb goes from Below up to the edge of the mound, and then down to the ground. At
        // size 1 that is from -3.6 to 0.4.
        var climb = new MoveToPointEmissionAnimation
        {
            wayPoints = [new(edge.Transform, 1.8f)], moveToGroundDuration = 0.4f, groundHeight = Landscape.Ground, surface = surface,
        };
        // Returns the emitter and not its object, because the emission state needs the component;
        // Build reaches the object through it.
        return new SceneObject("Mouth")
        {
            Components = { new UnitsEmitter { spawnPoint = below.Transform, emissionAnimation = climb, EmittingObjectsQueue = queue }, climb },
            Children = { below, edge, new SceneObject("Surface") { Position = new(0, mound, 0), Components = { surface } } },
        }.Require<UnitsEmitter>();
    }

    /// <summary>Woodcutters remove the grave here by day.</summary>
    static SceneObject Clearing(DamageableObject stone, float size) => new("Clearing")
    {
        Layer = CollisionLayers.Zone,
        Components =
        {
            Pieces.Ground(5 * size),
            new ClearBuryInteractionZone { Grave = stone, maxRecruits = 2, interactionPriority = 2 },
        },
        Children = { Pieces.Place(-1.9f * size), Pieces.Place(2.1f * size) },
    };

    /// <summary>
    /// The spot is shared by the idle state and the range around the grave, so what the range finds
    /// reaches the state.
    /// </summary>
    static SceneObject Mind(EmissionGraveState emission, DestructionGraveState end, GraveAnimationController moves, DamageableObject stone)
    {
        var spot = new LightWeightSpotRange();
        var idle = new IdleGraveState { stateID = "idle", spot = spot, emissionState = emission };
        (emission.idleState, end.graveAnimationController) = (idle, moves);
        // Both living states get the stone and the way to destruction, so the grave can fall while
        // it waits or while it emits. The destruction state is left out, as nothing follows it.
        foreach (var state in (GraveState[])[idle, emission])
            (state.graveAnimationController, state.damageableObject, state.destructionGraveState) = (moves, stone, end);
        var mind = Pieces.Mind(idle, emission, end);
        return new("Mind") { Components = { mind, mind.allPossibleStates }, Children = { Pieces.EnemyRange("Spot", spot, width: 16, height: 4) } };
    }

    /// <summary>Green light and flying soil while enemies come out.</summary>
    static SceneObject Light(float mound)
    {
        // A burst of 0 turned into a steady stream. It plays at once, but its object is inactive,
        // so the soil flies only after the emission state's light is activated.
        var soil = Pieces.Burst("effects/particles/soot", count: 0, strength: 5);
        (soil.Rate, soil.Loops, soil.PlaysAtOnce, soil.Area, soil.Size) = (14, true, true, new(1.8f, 0.1f), (0.08f, 0.24f));
        return new("Light")
        {
            Active = false,
            Position = new(0.2f, mound, 0),
            Components = { new PointLight { Color = new(0.75f, 1.1f, 0.6f), OuterRadius = 4.5f, Intensity = 0.5f, Air = 0.02f }, soil },
        };
    }

    /// <summary>Adds the components that an enemy needs to climb out of a grave.</summary>
    static SceneObject Rising(SceneObject enemy)
    {
        // The enemy must have a rig somewhere below it, even in an inactive object; without one
        // the next lines fail.
        var rig = enemy.GetBelow<Rig>(includeInactive: true)!;
        // Groups the parts of the figure, so that the emission can move the whole enemy behind or
        // before the mound by changing one order.
        var group = new SortingGroup { Layer = SortingLayer.Units };
        rig.Object.Add(group);
        var emittable = new EmittableObject
        {
            SortingGroup = group, EmissionAnimatorController = new() { animator = rig.Object.Require<Animator>(), spritesRoot = rig },
        };
        // LifeSwitch already holds the state machine, movement and collider, which saves searching
        // for them. The cast below relies on EnemyBody storing a BoxCollider there.
        var life = enemy.Require<LifeSwitch>();
        enemy.Components.Add([
            emittable, emittable.EmissionAnimatorController,
            new BehaviourDisabler
            {
                emittableObject = emittable, mainCollider = (BoxCollider)life.collider, movement = life.movement,
                stateManager = life.machine,
            },
        ]);
        return enemy;
    }
}
