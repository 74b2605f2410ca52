namespace Fenholt.Units;

/// <summary>A hero who was switched off for a while comes back with his torch as the hour wants it.</summary>
public sealed class TorchStateUpdater : Component
{
    DayNightCycle? _dayCycle;
    bool _wasEnabled;

    [Inject(Optional = true)]
    void Construct(DayNightCycle? dayCycle) => _dayCycle = dayCycle;

    protected override void OnEnabled()
    {
        // At first the level sets it up.
        if (_wasEnabled && _dayCycle is { } cycle)
        {
            var torch = Require<Torch>();
            if (cycle.CurrentPhase is DayPhase.Sunset or DayPhase.Night) torch.EnableTorch();
            else torch.DisableTorch();
        }
        _wasEnabled = true;
    }
}
