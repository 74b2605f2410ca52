namespace Fenholt.Meta;

/// <summary>A picture that takes the pointer only where there is something to see of it.</summary>
public sealed class ImageMask : Component
{
    public required Image _image;

    /// <summary>Around what can be seen, in the element's own units from its pivot.</summary>
    public required Vector2[] outline;

    protected override void OnFirstRun() => _image.HitShape = outline;
}
