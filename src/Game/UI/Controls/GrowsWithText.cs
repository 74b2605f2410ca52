namespace Fenholt.UI;

/// <summary>Resizes its element with a text, whose length depends on the language. The original size is the minimum.</summary>
public sealed class GrowsWithText : Component
{
    public required Label text;

    /// <summary>Space around the text.</summary>
    public Vector2 margin;

    UIRect _place = null!;
    Vector2 _least;

    protected override void OnCreated() => _least = (_place = Require<UIRect>()).Size;
    protected override void OnLateFrame() => _place.Size = Vector2.Max(_least, text.PreferredSize + margin);
}
