/*
 * Runs a spider as states that hand over control by returning the next state from RunCurrentState;
 * returning this keeps the current one. The idle state walks right until its sensor yields prey,
 * then stops, turns, sets the attack's target and passes to shootState. The shoot state triggers
 * the animation and goes to restState, or to idleState if the target is gone. The stand state adds
 * up frame time until restTime is reached.
 */
namespace Fenholt.Practice;

/// <summary>The older spider's animator has another name for walking.</summary>
public sealed class ZombieSpiderAnimationController : ZombieSpiderAnimationControllerNew
{
    public ZombieSpiderAnimationController() => walk = "IsWalking";
}

/// <summary>Goes to the right until a pig or, failing that, a structure is in range.</summary>
public sealed class ZombieSpiderIdleState : State
{
    public required State shootState;
    public required SpotRange spot;
    public required Movement move;
    public required RangedAttack spiderAttack;

    public override State RunCurrentState()
    {
        if (FindPrey() is not { } prey)
        {
            move.GoRight();
            return this;
        }
        move.FullStop();
        move.RotateTowards(prey.Object);
        spiderAttack.SetTarget(prey.Transform);
        return shootState;
    }

    Component? FindPrey()
    {
        // Units take precedence: a structure is returned only when no unit is in range.
        if (spot.Get<UnitObject>(out var unit)) return unit;
        return spot.Get<Base>(out var structure) ? structure : null;
    }
}

public sealed class ZombieSpiderShootState : State
{
    public required State restState;
    public required RangedAttack spiderAttack;
    public required ZombieSpiderAnimationController animController;
    public State idleState = null!;

    public override State RunCurrentState()
    {
        if (!spiderAttack.HasTarget) return idleState;
        animController.Shoot();
        return restState;
    }
}

/// <summary>Rests until it can spit again.</summary>
public sealed class ZombieSpiderStandState : State
{
    public float restTime = 2.4f;
    public State idleState = null!;

    readonly Timer _restTimer = new();

    /// <summary>
    /// Without the restart, time from the previous rest would count towards this one.
    /// </summary>
    public override void RunOnStart() => _restTimer.Restart();

    public override State RunCurrentState()
    {
        // Checked before the frame's time is added, so the state ends on the call after the sum
        // reaches 2.4 seconds.
        if (_restTimer.ElapsedTime >= restTime) return idleState;
        _restTimer.Evaluate(World.Time.Delta);
        return this;
    }
}
