namespace Fenholt.Enemies;

/// <summary>Makes for the outermost wall of its side, and for the hero once the town hall has fallen.</summary>
public abstract class EnemyRangedWalkState : State
{
    public EnemyRangedIdleState idleState = null!;
    public Movement movement = null!;

    GameManager _gameManager = null!;
    EnemyAIBehaviourModifier? _guide;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    protected override void OnCreated() => _guide = movement.Get<EnemyAIBehaviourModifier>();

    public override State? RunCurrentState()
    {
        movement.MoveTo(FindTarget(), freezeRotation: false);
        return idleState;
    }

    Vector3 FindTarget()
    {
        if (_guide is { Enabled: true }) return _guide.destination;
        var townHall = _gameManager.TownHallDefLine;
        if (!townHall.Alive() || !townHall.IsActiveAndEnabled) return _gameManager.Player.Position;
        return (Position.X < townHall.Position.X ? _gameManager.LastLeftBase : _gameManager.LastRightBase).Position;
    }
}
