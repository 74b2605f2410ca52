namespace Fenholt.Units;

/// <summary>Runs behind the walls of its side, until it stands in its place there or is near enough to fight.</summary>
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

    // Whoever comes from inside has his place before he is near the wall.
    bool IsSafe() => recruit.Movement.Direction == MovementDirection.Stand || IsNear(_gameManager.LastLeftBase) || IsNear(_gameManager.LastRightBase);

    bool IsNear(Component line) => Vector3.Distance(recruit.Position, line.Position) <= minDistanceToShelter;
}
