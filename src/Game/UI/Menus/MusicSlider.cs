namespace Fenholt.UI;

/// <summary>The slider on its object sets the volume of the level's music.</summary>
public sealed class MusicSlider : Component
{
    public DayNightMusicTest backgroundMusic = null!;

    protected override void OnCreated() => Require<Slider>().onValueChanged.AddListener(backgroundMusic.SetMusicVolume);
}
