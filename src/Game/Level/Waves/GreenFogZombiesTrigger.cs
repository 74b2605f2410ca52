namespace Fenholt.Level;

/// <summary>Whoever first walks into the fog meets a wave of its own.</summary>
public sealed class GreenFogZombiesTrigger : TriggerZone
{
    public required WaveConfig fogWave;
    public required WaveMaster waveMaster;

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
