/*
 * Keeps the bat evading until the timer, restarted on entry, reaches the wait time, then lets it
 * fly.
 */
namespace Fenholt.Enemies;

/// <summary>Cannot be hit for a while.</summary>
public sealed class BatEvadeState : State
{
    public BatFlyState flyState = null!;
    public BatObject bat = null!;
    public float waitTime;

    readonly Timer _timer = new();

    public override void RunOnStart() => _timer.Restart();

    public override State? RunCurrentState()
    {
        _timer.Evaluate(World.Time.Delta);
        // The run that leaves this state also switches evasion off.
        bat.SetEvade(_timer.ElapsedTime < waitTime);
        return _timer.ElapsedTime < waitTime ? this : flyState;
    }
}
