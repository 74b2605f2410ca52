namespace Fenholt.Enemies;

/// <summary>Lies on the ground and gets up after a while. The vampire has to be staked before that.</summary>
public sealed class VampireLayState : State
{
    public required VampireStateLinks stateLinks;
    public float layTime;

    /// <summary>From this hour on, vampires outside a crypt fly away instead of getting up, because sunrise is near.</summary>
    public float lastHour = 23;

    readonly Timer _layTimer = new();
    DayNightCycle? _dayCycle;
    bool _fellInTime;

    bool IsLate => _dayCycle?.dayTime.ToHours(ignoreDays: true) >= lastHour;

    [Inject(Optional = true)]
    void Construct(DayNightCycle? dayCycle) => _dayCycle = dayCycle;

    public override void RunOnStart()
    {
        _layTimer.Restart();
        _fellInTime = !IsLate;
    }

    public override State? RunCurrentState()
    {
        // Another component has raised it.
        if (!stateLinks.IsDown) return stateLinks.Next;
        if (stateLinks.vampire.hasCrypt) return this;
        // During the blood moon the clock stands still, so a vampire that falls after the last hour still has time to get up.
        if (IsLate && (_fellInTime || _dayCycle!.IsRunning)) stateLinks.vampire.TransformToBat();
        _layTimer.Evaluate(World.Time.Delta);
        if (_layTimer.ElapsedTime >= layTime) stateLinks.vampire.GetUp();
        return this;
    }
}
