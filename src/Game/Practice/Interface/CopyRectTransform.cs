namespace Fenholt.Practice;

/// <summary>Moves an interface element to the position of another one whenever it is enabled.</summary>
public sealed class CopyRectTransform : Component
{
    public required UIRect targetRectTransform;

    protected override void OnEnabled() => Position = targetRectTransform.Position;
}
