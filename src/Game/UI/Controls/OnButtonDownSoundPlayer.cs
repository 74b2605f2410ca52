namespace Fenholt.UI;

/// <summary>Plays a sound as soon as the button is pressed.</summary>
public sealed class OnButtonDownSoundPlayer : UserButton
{
    /// <summary>If null, the clip is played.</summary>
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
