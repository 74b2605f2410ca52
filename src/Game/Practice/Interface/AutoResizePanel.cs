namespace Fenholt.Practice;

/// <summary>A panel as large as its text, with a rim.</summary>
public sealed class AutoResizePanel : Component
{
    public required Label textLabel;
    public Vector2 _offset;

    UIRect _rectTransform = null!;

    protected override void OnCreated() => _rectTransform = Require<UIRect>();
    protected override void OnFrame() => _rectTransform.Size = textLabel.PreferredSize + _offset;
}
