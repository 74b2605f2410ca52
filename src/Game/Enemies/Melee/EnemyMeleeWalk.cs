namespace Fenholt.Enemies;

/// <summary>Makes for the town hall, and for the hero once it has fallen, unless somebody leads it elsewhere.</summary>
public abstract class EnemyMeleeWalk : State
{
    public Movement movement = null!;

    GameManager _gameManager = null!;
    EnemyAIBehaviourModifier? _guide;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    protected override void OnCreated() => _guide = movement.Get<EnemyAIBehaviourModifier>();

    public override void RunOnStart() => Walk();

    public override State? RunCurrentState()
    {
        Walk();
        return this;
    }

    void Walk() => movement.MoveTo(FindTarget(), freezeRotation: false);

    Vector3 FindTarget()
    {
        if (_guide is { Enabled: true }) return _guide.destination;
        var townHall = _gameManager.TownHallDefLine;
        return townHall.Alive() && townHall.IsActiveAndEnabled ? townHall.Position : _gameManager.Player.Position;
    }
}

/// <summary>Waits in its dungeon until somebody leads it.</summary>
public abstract class EnemyMeleeWalkDungeon : EnemyMeleeWalk
{
    public override void RunOnStart() { }
    public override State? RunCurrentState() => this;
}
