namespace Fenholt.Practice;

/// <summary>Makes a panel as large as its text, plus a margin.</summary>
public sealed class AutoResizePanel : Component
{
    public required Label textLabel;
    public Vector2 _offset;

    UIRect _rectTransform = null!;

    protected override void OnCreated() => _rectTransform = Require<UIRect>();
    protected override void OnFrame() => _rectTransform.Size = textLabel.PreferredSize + _offset;
}
