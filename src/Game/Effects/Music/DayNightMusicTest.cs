namespace Fenholt.Effects;

/// <summary>Switches between the music of the level and that of the blood moon. The music slider uses it, too.</summary>
public sealed class DayNightMusicTest : Component
{
    const float FadeTime = 4;

    public required AudioController _ambientMusic;
    public required AudioController _bloodMoonMusic;

    public void PlayBloodMoonMusic()
    {
        _ambientMusic.Mute(FadeTime);
        _bloodMoonMusic.RestartSound(0);
    }

    public void StopBloodMoonMusic()
    {
        _ambientMusic.RestartSound(0);
        _bloodMoonMusic.Mute(FadeTime);
    }

    /// <param name="value">In decibels.</param>
    public void SetMusicVolume(float value) => World.Audio.SetVolume(SoundGroups.Music, value);
}
