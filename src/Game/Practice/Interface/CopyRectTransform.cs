namespace Fenholt.Practice;

/// <summary>Puts an element of the interface where another one stands, each time it is switched on.</summary>
public sealed class CopyRectTransform : Component
{
    public required UIRect targetRectTransform;

    protected override void OnEnabled() => Position = targetRectTransform.Position;
}
