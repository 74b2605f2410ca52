namespace Fenholt.Enemies;

/// <summary>Makes for the town, and for the hero once its hall has fallen, unless somebody leads it elsewhere.</summary>
public abstract class EnemyWalk : State
{
    public Movement movement = null!;

    EnemyAIBehaviourModifier? _guide;

    protected GameManager Game { get; private set; } = null!;

    /// <summary>As long as the town hall stands.</summary>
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
