namespace Fenholt.UI;

/// <summary>Sounds a horn and shows a sign at the side of the screen from which a wave comes. Big waves have their own signs.</summary>
public sealed class AttackSign : Component
{
    public required WaveMaster waveMaster;
    public required BigWaveAlertView left;
    public required BigWaveAlertView right;
    public required SoundProvider horn;
    public float shownSeconds = 6;
    public float blinkSeconds = 0.5f;

    SoundsPlayer? _soundsPlayer;
    long _hornInFrame;

    [Inject(Optional = true)]
    void Construct(SoundsPlayer? soundsPlayer) => _soundsPlayer = soundsPlayer;

    protected override void OnCreated()
    {
        left.Init();
        right.Init();
    }

    protected override void OnEnabled() => waveMaster.OnWaveSpawnStart += Show;
    protected override void OnDisabled() => waveMaster.OnWaveSpawnStart -= Show;

    void Show(WaveConfig wave)
    {
        // Waves may start on both sides in the same frame.
        if (_hornInFrame != World.Time.Frame) _soundsPlayer?.PlayOneTime(horn);
        _hornInFrame = World.Time.Frame;
        if (wave.AlertBigWave) return;
        if (wave.direction != WaveDirection.Right) left.ShowFor(shownSeconds, blinkSeconds);
        if (wave.direction != WaveDirection.Left) right.ShowFor(shownSeconds, blinkSeconds);
    }
}
