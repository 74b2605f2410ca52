/*
 * Runs a fire as two states that hand over to each other through the return value of
 * RunCurrentState. BurnState chars the pictures and deals damage until the timer reaches burnTime,
 * and AfterBurnState then waits for afterBurnTime before it turns the fire off. Both work on the
 * same Burn.
 */
namespace Fenholt.Actors;

public sealed class BurnState : State
{
    public AfterBurnState afterBurnState = null!;
    public required Burn burn;

    bool _canTakeDamage = true;

    public override void RunOnStart()
    {
        burn.timer.Start();
        burn.burnParticles?.Play();
    }

    public override State RunCurrentState()
    {
        burn.timer.Evaluate(World.Time.Delta);
        burn.CharBodyParts();
        if (burn.timer.ElapsedTime >= burn.burnTime)
        {
            burn.onTimePassed?.Invoke();
            return afterBurnState;
        }
        // The first tick comes at once, and the flag then blocks further ones until the delay has
        // passed.
        if (_canTakeDamage)
        {
            _canTakeDamage = false;
            burn.DealDamage();
            Delay(burn.damageInMinutes, () => _canTakeDamage = true);
        }
        return this;
    }
}

/// <summary>Goes on smouldering, and burns again after the next ignition.</summary>
public sealed class AfterBurnState : State
{
    public BurnState burnState = null!;
    public required Burn burn;

    public override void RunOnStart() => burn.afterBurnTimer.Restart();

    public override State RunCurrentState()
    {
        burn.afterBurnTimer.Evaluate(World.Time.Delta);
        // The burn timer is not advanced in this state, so it is below burnTime again only after
        // RenewTime.
        if (burn.timer.ElapsedTime < burn.burnTime) return burnState;
        if (burn.Enabled && burn.afterBurnTimer.ElapsedTime >= burn.afterBurnTime)
        {
            burn.DisableBurningVisuals();
            burn.Enabled = false;
        }
        return this;
    }
}
