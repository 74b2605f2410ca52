namespace Fenholt.Enemies;

/// <summary>Waits until somebody leads it, and then leaps at what is in its way.</summary>
public sealed class ZombieWalkDungeonState : EnemyMeleeWalkDungeon
{
    const float JumpPower = 30;
    const float JumpTime = 2.5f;

    public ZombieSpotState spotState = null!;
    public Swift swift = null!;
    public LightWeightSpotRange spot = null!;
    public LightWeightSpotRange jumpSpot = null!;
    public ZombieAnimatorControllerNew anim = null!;

    readonly JumpUrge _urge = new();

    public override State? RunCurrentState()
    {
        if (spot.CollidedWithObstacle)
        {
            movement.FullStop();
            swift.KillRapidMove();
            anim.UnJump();
        }
        else
        {
            if (!_urge.IsRipe(jumpSpot, movement, anim, swift)) return this;
            movement.FullStop();
            anim.Jump();
            swift.RapidMove(JumpPower, JumpTime, Ease.OutSine, spot);
        }
        _urge.Forget();
        return spotState;
    }
}
