namespace Fenholt.Startup;

/// <summary>Fades the hero of the loading screen, with everything he wears.</summary>
public sealed class LoadScreenMCView : Component
{
    List<PictureRenderer> _images = [];

    public void Init() => _images = Object.GetAllBelow<PictureRenderer>(includeInactive: true);

    public void SetAlpha(float alpha)
    {
        foreach (var image in _images) image.Color = image.Color.WithAlpha(alpha);
    }
}
