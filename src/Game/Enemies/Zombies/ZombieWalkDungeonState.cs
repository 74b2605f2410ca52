namespace Fenholt.Enemies;

/// <summary>Stands still until EnemyAIBehaviourModifier moves it, and jumps at targets in its way.</summary>
public sealed class ZombieWalkDungeonState : ZombieWalkState
{
    const float JumpPower = 30;
    const float JumpTime = 2.5f;

    public override void RunOnStart() { }

    protected override State? Leap()
    {
        anim.Jump();
        swift.RapidMove(JumpPower, JumpTime, Ease.OutSine, spot);
        return spotState;
    }

    protected override State? WalkOn() => this;
}
