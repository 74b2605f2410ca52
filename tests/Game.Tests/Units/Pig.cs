/*
 * Builds a bare unit for squad tests, whose one state does nothing, so what it does comes from its
 * movement and from the squad. Put assembles the scene object, adds it to the active scene, then
 * sets the stats and, if there is a record, restores the saved state.
 */
namespace Fenholt.Tests;

/// <summary>A unit without a trade.</summary>
sealed class Pig : UnitObject
{
    public StackingPosition? Front { get; init; }
    public override StackingPosition? FrontPlace => Front;

    /// <summary>Adds a pig to the scene. With a record, it is restored from that.</summary>
    public static Pig Put(Battlefield field, float x, UnitStateDataAccessor? record = null, StackingPosition? front = null)
    {
        // One instance serves as current state, as the sole possible state and as a component of
        // the object.
        var idle = new Waiting { stateID = "idle" };
        var pig = new Pig
        {
            Front = front,
            Movement = new Movement { MaxSpeed = 7, Acceleration = 40, deceleration = 50, YOffset = -4 },
            stateManager = new StateManager { CurrentState = idle, allPossibleStates = [idle], skipFrames = { skipFramesCount = -1 } },
            Lantern = new BackLantern(),
        };
        field.World.Scenes.Active.Add(new SceneObject("Pig")
        {
            Position = new(x, -4, 0),
            Layer = CollisionLayers.Unit,
            Components = { pig.Movement, pig, new BoxCollider { Center = new(0, 1.5f, 0), Size = new(1, 3, 1) }, pig.stateManager, idle },
            Children = { new SceneObject("Lantern") { Active = false, Components = { pig.Lantern } } },
        });
        // The archer's numbers apply whatever unit the record describes.
        var numbers = field.Data.configs.GetUnitConfig("archer")!;
        pig.SetStats(numbers);
        if (record is not null) pig.InitState(record, numbers, field.Bus, fillDataWithCurrentState: false);
        return pig;
    }

    sealed class Waiting : State
    {
        /// <summary>
        /// Returning itself keeps the pig in this state.
        /// </summary>
        public override State RunCurrentState() => this;
        public override void Init(IReadOnlyList<object?>? arguments) { }
    }
}
