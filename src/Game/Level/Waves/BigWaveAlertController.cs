namespace Fenholt.Level;

/// <summary>Announces big waves and the red moon by a message on their day, and big waves also by a sign on their side.</summary>
public sealed class BigWaveAlertController : Component
{
    public WaveMaster gameWaveMaster = null!;
    public WaveList? waveList;
    public BloodMoonController? bloodMoon;
    public BigWaveAlertView? leftWaveAlert;
    public BigWaveAlertView? rightWaveAlert;
    public ConversationLine[] bigWaveAlertLine = [];
    public ConversationLine[] redMoonLine = [];
    public float blinkDuration = 0.8f;
    public float shakeDuration = 1;

    [Inject(Optional = true)] AlertsQueueHolder? _alertsQueue = null;
    [Inject(Optional = true)] DayMemory? _memory = null;
    DayNightCycle _dayCycle = null!;
    bool _isTold;

    /// <summary>True from the start of a big wave until the next morning.</summary>
    public bool BigWaveRunning { get; private set; }

    [Inject]
    public void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    protected override void OnCreated()
    {
        leftWaveAlert?.Init();
        rightWaveAlert?.Init();
        _isTold = _memory.IsTold("big waves", () => _isTold);
    }

    protected override void OnEnabled()
    {
        gameWaveMaster.OnWaveSpawnStart += CheckWave;
        DayNightCycle.onDay += CheckForDayAlert;
        DayNightCycle.onMorning += DisableAlerts;
    }

    protected override void OnDisabled()
    {
        gameWaveMaster.OnWaveSpawnStart -= CheckWave;
        DayNightCycle.onDay -= CheckForDayAlert;
        DayNightCycle.onMorning -= DisableAlerts;
    }

    public void CheckWave(WaveConfig wave)
    {
        if (!wave.AlertBigWave) return;
        var side = wave.direction switch { WaveDirection.Left => leftWaveAlert, WaveDirection.Right => rightWaveAlert, _ => null };
        side?.SetVisible(blinkDuration);
        side?.ShakeImage(shakeDuration);
        BigWaveRunning = true;
    }

    /// <summary>Called by day and not in the morning, because the morning ends the previous day.</summary>
    public void CheckForDayAlert()
    {
        var isRed = bloodMoon?.IsItsDay(_dayCycle) == true;
        if (_isTold || !isRed && waveList?.Waves.Exists(static wave => wave.AlertBigWave) != true) return;
        _isTold = true;
        _alertsQueue?.QueueAlert(isRed ? redMoonLine : bigWaveAlertLine);
    }

    public void DisableAlerts()
    {
        leftWaveAlert?.SetInvisible(blinkDuration);
        rightWaveAlert?.SetInvisible(blinkDuration);
        BigWaveRunning = false;
    }
}
