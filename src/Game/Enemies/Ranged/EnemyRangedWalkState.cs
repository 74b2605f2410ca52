namespace Fenholt.Enemies;

/// <summary>Walks to the outermost wall of its side.</summary>
public abstract class EnemyRangedWalkState : EnemyWalk
{
    public EnemyRangedIdleState idleState = null!;

    protected override Vector3 Goal => (Position.X < Game.TownHallDefLine.Position.X ? Game.LastLeftBase : Game.LastRightBase).Position;

    public override State? RunCurrentState()
    {
        Advance();
        return idleState;
    }
}
