namespace Fenholt.Level;

/// <summary>Whoever first walks into the fog meets a wave of its own, once a day. Whoever leaves the day before he has beaten it meets it again.</summary>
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
