namespace Fenholt.UI;

/// <summary>Answers a press at once, before the button acts.</summary>
public sealed class OnButtonDownSoundPlayer : UserButton
{
    /// <summary>None: the clip alone.</summary>
    public SoundProvider? _soundProvider;
    public AudioClip? _audioClip;

    SoundsPlayer? _soundsPlayer;

    [Inject(Optional = true)]
    void Construct(SoundsPlayer? soundsPlayer) => _soundsPlayer = soundsPlayer;

    protected override void OnButtonDown(PointerEvent pointer)
    {
        if (!Button.IsUsable) return;
        if (_soundProvider is not null) _soundsPlayer?.PlayOneTime(_soundProvider);
        else if (_audioClip is not null) _soundsPlayer?.PlayAudioClip(_audioClip);
    }
}
