/*
 * Starts the music of the connected player and fades it from the start volume to the base volume;
 * ConnectAmbientPlayer has to come before Play, which relies on that player.
 */
namespace Fenholt.Effects;

/// <summary>Fades in the music of the menu.</summary>
public sealed class MainMenuAmbientAudio : Component
{
    public float _startVolume;
    public float _baseVolume = 1;
    public float _audioFadeDuration = 2;

    AmbientAudioPlayer _player = null!;

    public void ConnectAmbientPlayer(AmbientAudioPlayer player) => _player = player;

    public void Play()
    {
        _player.PlaySound();
        _player.FadeVolume(_startVolume, _baseVolume, _audioFadeDuration);
    }
}
