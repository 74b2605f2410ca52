namespace Fenholt.Level;

/// <summary>Whoever first walks into the fog meets a wave of its own, once a day. Whoever leaves the day before he has beaten it meets it again.</summary>
public sealed class GreenFogZombiesTrigger : TriggerZone
{
    public required WaveConfig fogWave;
    public required WaveMaster waveMaster;

    [Inject(Optional = true)] DayMemory? _memory = null;

    bool IsBeaten => !ZoneActive && !waveMaster.IsSending && !Object.Scene!.FindAll<Enemy>().Exists(static enemy => enemy is { isUsed: true, Health: > 0 });

    protected override void OnFirstRun()
    {
        if (_memory.IsTaken(Object, () => IsBeaten)) SetActive(false);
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
        yield return Wait.NextFrame;
    }
}
