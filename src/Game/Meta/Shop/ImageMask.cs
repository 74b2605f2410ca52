namespace Fenholt.Meta;

/// <summary>Lets a picture receive the pointer only inside its visible outline.</summary>
public sealed class ImageMask : Component
{
    public required Image _image;

    /// <summary>In the units of the element, relative to its pivot.</summary>
    public required Vector2[] outline;

    protected override void OnFirstRun() => _image.HitShape = outline;
}
