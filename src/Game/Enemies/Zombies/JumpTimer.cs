namespace Fenholt.Enemies;

/// <summary>Measures how long an obstacle has blocked a running zombie, until it jumps.</summary>
sealed class JumpTimer
{
    const float TimeToJump = 0.1f;

    float _time;

    public bool ShouldJump(LightWeightSpotRange jumpSpot, Movement movement, ZombieAnimatorControllerNew anim, Swift swift)
    {
        if (jumpSpot.CollidedWithObstacle && movement.CurrentSpeed > 0 && anim.GetBool("Run")) _time += movement.World.Time.Delta;
        else swift.KillRapidMove();
        return _time >= TimeToJump;
    }

    public void Forget() => _time = 0;
}
