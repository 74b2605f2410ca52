namespace Fenholt.Units;

/// <summary>Runs behind the walls of its side until it is in its place or near enough to fight.</summary>
public abstract class FleeState : State
{
    public State idleState = null!;
    public UnitObject recruit = null!;
    public float minDistanceToShelter = 3;

    GameManager _gameManager = null!;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    public override void Init(IReadOnlyList<object?>? arguments) { }

    public override void RunOnStart()
    {
        recruit.DefenceWalls();
        recruit.Movement.Sprint();
    }

    public override State? RunCurrentState() => recruit.Occupied || IsSafe() ? idleState : this;

    public override void RunOnExit() => recruit.Movement.UnSprint();

    // A unit that comes from inside reaches its place before the wall.
    bool IsSafe() => recruit.Movement.Direction == MovementDirection.Stand || IsNear(_gameManager.LastLeftBase) || IsNear(_gameManager.LastRightBase);

    bool IsNear(Component line) => Vector3.Distance(recruit.Position, line.Position) <= minDistanceToShelter;
}
