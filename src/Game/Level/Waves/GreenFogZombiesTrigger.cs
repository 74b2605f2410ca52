namespace Fenholt.Level;

/// <summary>Starts a wave when the hero enters the fog, once a day. If the player leaves the day before it is beaten, it comes again.</summary>
public sealed class GreenFogZombiesTrigger : TriggerZone
{
    public required WaveConfig fogWave;
    public required WaveMaster waveMaster;

    [Inject(Optional = true)] DayMemory? _memory = null;
    bool _isBeaten;

    protected override void OnFirstRun()
    {
        _isBeaten = _memory.IsTaken(Object, () => _isBeaten);
        if (_isBeaten) SetActive(false);
    }

    public override void EnterZone()
    {
        StartScenario(FogScenario());
        base.EnterZone();
    }

    IEnumerator<Wait> FogScenario()
    {
        waveMaster.StartWave(fogWave, delay: 0, aiMod: false);
        SetActive(false);
        yield return Wait.Until(() => waveMaster.IsOver);
        _isBeaten = true;
    }
}
