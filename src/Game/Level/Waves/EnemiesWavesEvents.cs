namespace Fenholt.Level;

/// <summary>Wins the night early when all enemies have come and are dead.</summary>
public sealed class EnemiesWavesEvents : Component
{
    public required WaveList waveList;

    ObjectPool _globalPool = null!;
    GameEventBus _gameEventBus = null!;
    bool _wavesEnded;

    [Inject]
    public void Construct(ObjectPool globalPool, GameEventBus gameEventBus) => (_globalPool, _gameEventBus) = (globalPool, gameEventBus);

    protected override void OnFirstRun()
    {
        waveList.onWaveGenerationFinished += WavesEnded;
        _globalPool.onEnemiesFinished += EnemiesFinished;
    }

    void WavesEnded()
    {
        EngineHelper.ColorLog("Wave generation finished");
        _wavesEnded = true;
    }

    void EnemiesFinished()
    {
        if (!_wavesEnded) return;
        EngineHelper.ColorLog("Enemies finished");
        // The end of the story may come before the victory.
        if (Object.Scene!.Find<DemoEndSequenceEnabler>()?.TryHoldBack(Win) is not true) Win();
    }

    void Win() => _gameEventBus.PostEvent(new WinRulePassedEvent(WinType.EnemiesEnded, World.Clock.GetLocalNow().DateTime));
}
