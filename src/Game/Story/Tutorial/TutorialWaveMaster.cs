namespace Fenholt.Story;

/// <summary>Starts the two waves of the first day itself: one after the player's first step, and the other when the first is beaten.</summary>
public sealed class TutorialWaveMaster : Component
{
    const float FirstDelay = 2.5f;

    public required WaveList waveList;

    /// <summary>In seconds.</summary>
    public float delayBeforeStartWave = 3;

    VirtualStick _joystic = null!;
    ObjectPool _globalPool = null!;
    GameEventBus _gameEventBus = null!;
    GameSceneTutorlalManager _manager = null!;
    int _usedWave;

    public event Action? OnWaveStarted;

    /// <summary>Whether the normal waves of the night have to wait for the tutorial.</summary>
    public static bool isActive { get; private set; }

    [Inject]
    void Construct(PlayerControls controls, ObjectPool globalPool, GameEventBus gameEventBus, GameSceneTutorlalManager manager) =>
        (_joystic, _globalPool, _gameEventBus, _manager) = (controls.Move, globalPool, gameEventBus, manager);

    protected override void OnCreated()
    {
        isActive = TutorialManager.isActive && _manager.dayID == 0;
        if (!isActive) return;
        Object.Scene!.Ended += static () => isActive = false;
        _joystic.OnJoysticClicked += StartWave;
        _globalPool.onEnemiesFinished += StartWave;
    }

    // The sticks exist longer than the level.
    protected override void OnDestroyed() => _joystic.OnJoysticClicked -= StartWave;

    public void StartWave()
    {
        if (_usedWave == 0)
        {
            _joystic.OnJoysticClicked -= StartWave;
            StartRoutine(Send(FirstDelay * delayBeforeStartWave));
        }
        else if (_usedWave == 1)
        {
            _globalPool.onEnemiesFinished -= StartWave;
            _globalPool.onEnemiesFinished += EnemiesFinished;
            StartRoutine(Send(delayBeforeStartWave));
        }
        _usedWave++;
    }

    public void EnemiesFinished()
    {
        Log.Info("Enemies finished");
        _gameEventBus.PostEvent(new WinRulePassedEvent(WinType.EnemiesEnded, World.Clock.GetLocalNow().DateTime));
    }

    IEnumerator<Wait> Send(float delay)
    {
        yield return Wait.Seconds(delay);
        waveList.CheckForWaves();
        OnWaveStarted?.Invoke();
    }
}
