/*
 * Keeps the bat idle until neither its dive nor its dodge runs and timeToRest has passed, then
 * goes to one of the two next states.
 */
namespace Fenholt.Enemies;

/// <summary>Waits until the last dive is over, and then for the rest time.</summary>
public sealed class BatIdleState : State
{
    public required BatFlyState flyState;
    public required BatEvadeState evadeState;
    public BatObject bat = null!;
    public float timeToRest;
    public required BatAnimationController animController;

    readonly Timer _timer = new();

    public override void RunOnStart() => _timer.Stop();

    public override State? RunCurrentState()
    {
        _timer.Evaluate(World.Time.Delta);
        if (!bat.attackActive && !bat.evadeActive)
        {
            animController.Attack(false);
            animController.Pike(false);
            _timer.Start();
        }
        if (_timer.ElapsedTime < timeToRest) return this;
        // EvadeChance is compared with a roll that starts at 0, so a chance of 0 cannot beat it
        // and leads to flyState.
        return bat.EvadeChance > World.Random.Range(0, 100) ? evadeState : flyState;
    }
}
