namespace Fenholt.Level;

/// <summary>Sends the crowds of late days at nightfall, beside the waves of the balance table.</summary>
public sealed class BigWaveSender : Component
{
    public WaveMaster waveMaster = null!;

    /// <summary>Each on its own day only.</summary>
    public IReadOnlyList<WaveConfig> waves = [];

    DayNightCycle _dayCycle = null!;

    [Inject]
    public void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    protected override void OnEnabled() => DayNightCycle.onNight += Send;
    protected override void OnDisabled() => DayNightCycle.onNight -= Send;

    void Send()
    {
        foreach (var wave in waves)
            if (wave.IsOf(_dayCycle.dayTime))
                waveMaster.StartWave(wave, wave.DelayIn(_dayCycle), aiMod: false);
    }
}
