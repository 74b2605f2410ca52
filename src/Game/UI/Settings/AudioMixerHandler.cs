/*
 * Passes volumes in decibels to two mixer groups, so that SettingsUI needs no group names.
 */
namespace Fenholt.UI;

public sealed class AudioMixerHandler : Component
{
    public string _musicMixer = SoundGroups.Music;
    public string _soundMixer = SoundGroups.Sounds;

    public void ChangeMusicVolume(float decibels) => World.Audio.SetVolume(_musicMixer, decibels);
    public void ChangeSoundVolume(float decibels) => World.Audio.SetVolume(_soundMixer, decibels);
}
