namespace Fenholt.UI;

/// <summary>The slider on its object sets the volume of the level's music.</summary>
public sealed class MusicSlider : Component
{
    public required DayNightMusicTest backgroundMusic;

    protected override void OnCreated() => Require<Slider>().onValueChanged.AddListener(backgroundMusic.SetMusicVolume);
}
