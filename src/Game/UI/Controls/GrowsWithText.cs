namespace Fenholt.UI;

/// <summary>Gives its element as much room as the words take, which differs with the language, and never less than it was made with.</summary>
public sealed class GrowsWithText : Component
{
    public required Label text;

    /// <summary>Around the words.</summary>
    public Vector2 margin;

    UIRect _place = null!;
    Vector2 _least;

    protected override void OnCreated() => _least = (_place = Require<UIRect>()).Size;
    protected override void OnLateFrame() => _place.Size = Vector2.Max(_least, text.PreferredSize + margin);
}
