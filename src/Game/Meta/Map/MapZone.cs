namespace Fenholt.Meta;

/// <summary>A part of the map that is highlighted while it is selected.</summary>
public sealed class MapZone : Component
{
    /// <summary>Grows while the zone is selected.</summary>
    public required UIRect activeState;
    public List<Image> zoneImages = [];

    readonly List<Color> _colorList = [];

    public void DOImagesLight()
    {
        foreach (var image in zoneImages) image.Color = Color.White;
    }

    public void DOImagesBlack()
    {
        for (var i = 0; i < _colorList.Count; i++) zoneImages[i].Color = _colorList[i];
    }

    protected override void OnFirstRun()
    {
        foreach (var image in zoneImages) _colorList.Add(image.Color);
    }
}
