/*
 * Chooses the next state of a walking vampire. Lying down takes precedence, then an obstacle stops
 * the movement and leads to idling, and Walk decides only the undisturbed case, so subclasses can
 * replace just that.
 */
namespace Fenholt.Enemies;

public class VampireWalkState : EnemyMeleeWalk
{
    public VampireStateLinks stateLinks = null!;

    public override State? RunCurrentState()
    {
        if (stateLinks.IsDown) return stateLinks.layState;
        if (!stateLinks.spot.CollidedWithObstacle) return Walk();
        movement.FullStop();
        return stateLinks.idleState;
    }

    protected virtual State? Walk() => base.RunCurrentState();
}

/// <summary>Stands still in its crypt until EnemyAIBehaviourModifier moves it.</summary>
public sealed class VampireWalkDungeonState : VampireWalkState
{
    public override void RunOnStart() { }
    protected override State? Walk() => this;
}
