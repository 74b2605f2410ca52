namespace Fenholt.Enemies;

/// <summary>Whoever does not finish it in time has to begin again.</summary>
public sealed class VampireLayState : State
{
    public required VampireStateLinks stateLinks;
    public float layTime;

    /// <summary>The hour from which on nobody gets up any more in the open: the sun is not far.</summary>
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
        // Somebody else has got it up.
        if (!stateLinks.IsDown) return stateLinks.Next;
        if (stateLinks.vampire.hasCrypt) return this;
        // Under the red moon the clock stands still, and whoever falls then has the time to get up.
        if (IsLate && (_fellInTime || _dayCycle!.IsRunning)) stateLinks.vampire.TransformToBat();
        _layTimer.Evaluate(World.Time.Delta);
        if (_layTimer.ElapsedTime >= layTime) stateLinks.vampire.GetUp();
        return this;
    }
}
