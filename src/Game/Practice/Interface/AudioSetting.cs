/*
 * Matches the audio source's mute state to the user's sound volume, on the first run and again at
 * each change of that setting.
 */
namespace Fenholt.Practice;

/// <summary>Mutes the audio source on its object while sounds are off.</summary>
public sealed class AudioSetting : Component
{
    AudioSource _audioSource = null!;
    UserDataAccessService _dataAccessor = null!;
    SettingsDataAccessor? _heard;

    [Inject]
    public void Construct(UserDataAccessService dataAccessor) => _dataAccessor = dataAccessor;

    protected override void OnFirstRun()
    {
        _audioSource = Require<AudioSource>();
        _heard = _dataAccessor.getUserSettings();
        _heard.OnSoundVolumeChanged += MuteOrNot;
        MuteOrNot();
    }

    protected override void OnDestroyed()
    {
        // Null if the object is destroyed before its first run; then there is no subscription to
        // remove.
        if (_heard is not null) _heard.OnSoundVolumeChanged -= MuteOrNot;
    }

    void MuteOrNot() => _audioSource.Mute = _heard!.sound_volume <= AudioMixer.Silence;
}
