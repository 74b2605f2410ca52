namespace Fenholt.Enemies;

/// <summary>Walks to the town, or to the hero once the town hall has fallen, unless EnemyAIBehaviourModifier sets another destination.</summary>
public abstract class EnemyWalk : State
{
    public Movement movement = null!;

    EnemyAIBehaviourModifier? _guide;

    protected GameManager Game { get; private set; } = null!;

    /// <summary>The destination while the town hall stands.</summary>
    protected virtual Vector3 Goal => Game.TownHallDefLine.Position;

    [Inject]
    void Construct(GameManager gameManager) => Game = gameManager;

    protected override void OnCreated() => _guide = movement.Get<EnemyAIBehaviourModifier>();

    protected void Advance()
    {
        var hall = Game.TownHallDefLine;
        var target = _guide is { Enabled: true } ? _guide.destination : hall.Alive() && hall.IsActiveAndEnabled ? Goal : Game.Player.Position;
        movement.MoveTo(target, freezeRotation: false);
    }
}
