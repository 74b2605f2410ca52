namespace Fenholt.Practice;

/// <summary>The older zombie walks on at once. It does not look for the town hall or the hero.</summary>
public sealed class ZombieIdleState : State
{
    public required State walkState;

    public override State RunCurrentState() => walkState;
}

/// <summary>Walks to the right until a pig or structure is in reach. At other obstacles it raises its arms and jumps.</summary>
public sealed class ZombieWalkState : State
{
    const float Patience = 0.1f, Calm = 2;

    public required State spotState;
    public required ZombieAnimatorController animController;
    public required Swift swift;
    public required Movement zombieMovement;
    public required ZombieSpotRange spotZombie;
    public required LightWeightSpotRange jumpSensor;

    readonly Timer _handsTimer = new(), _calmTimer = new(Calm);

    public override void RunOnStart()
    {
        zombieMovement.GoRight();
        _calmTimer.Start();
    }

    public override State? RunCurrentState()
    {
        _calmTimer.Evaluate(World.Time.Delta);
        if (spotZombie.CollidedWithObstacle)
        {
            swift.KillRapidMove();
            animController.UnJump();
            return Halt();
        }
        if (_handsTimer.ElapsedTime >= Patience && _calmTimer.ElapsedTime >= Calm && animController.GetBool("Run"))
        {
            StartRoutine(Jump());
            _calmTimer.Restart();
            return Halt();
        }
        animController.HandsUp(jumpSensor.CollidedWithObstacle);
        if (!jumpSensor.CollidedWithObstacle) return this;
        _handsTimer.Start();
        _handsTimer.Evaluate(World.Time.Delta);
        return this;
    }

    State Halt()
    {
        zombieMovement.FullStop();
        animController.HandsUp(false);
        _handsTimer.Stop();
        return spotState;
    }

    IEnumerator<Wait> Jump()
    {
        animController.Jump();
        yield return Wait.NextFrame;
        animController.UnJump();
    }
}

/// <summary>Attacks if there is still a target, otherwise walks on.</summary>
public sealed class ZombieSpotState : State
{
    public required ZombieSpotRange zombieSpot;
    public required ZombieAnimatorController animController;
    public required Swift zombieSwift;
    public State attackState = null!, idleState = null!;

    public override State RunCurrentState()
    {
        if (!zombieSpot.CollidedWithObstacle) return idleState;
        animController.Attack();
        zombieSwift.KillRapidMove();
        return attackState;
    }
}

/// <summary>The pause after an attack. Its length varies slightly.</summary>
public sealed class ZombieAttackState : State
{
    public required State spotState;
    public required MeleeAttack zombieAttack;
    public float intervalOffset = 0.2f;

    readonly Timer _timer = new();

    public override void RunOnStart() => _timer.Restart();

    public override State RunCurrentState()
    {
        _timer.Evaluate(World.Time.Delta);
        return _timer.ElapsedTime < zombieAttack.AttackInterval + World.Random.Range(-intervalOffset, intervalOffset) ? this : spotState;
    }
}

/// <summary>The older zombie's animator has another name for walking.</summary>
public sealed class ZombieAnimatorController : ZombieAnimatorControllerNew
{
    public ZombieAnimatorController() => walk = "Walking";
}
