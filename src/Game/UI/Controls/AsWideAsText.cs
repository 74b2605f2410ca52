namespace Fenholt.UI;

/// <summary>Gives its element as much room as the words take, which differs with the language.</summary>
public sealed class AsWideAsText : Component
{
    public required Label text;

    /// <summary>Beside the words.</summary>
    public float margin;

    protected override void OnLateFrame()
    {
        var place = Require<UIRect>();
        place.Size = place.Size with { X = text.PreferredSize.X + margin };
    }
}
