namespace Fenholt.Buildings;

/// <summary>Words that hang below a price, however many lines they have, on a plate that keeps both readable before any wall.</summary>
public sealed class WordPlate : Component
{
    static readonly Vector2 s_edge = new(0.4f, 0.26f);

    public required WorldText words;
    public required SpriteRenderer plate;

    /// <summary>Where the words begin, and how high the plate reaches above them.</summary>
    public float top;
    public float roomAbove;

    /// <summary>At least as wide as the price.</summary>
    public float least = 1;

    Vector2 _size;

    protected override void OnLateFrame()
    {
        var size = words.LocalBounds.Size;
        if (size == _size) return;
        _size = size;
        words.Transform.LocalPosition = new(0, top - size.Y / 2, 0);
        plate.Size = new Vector2(MathF.Max(size.X, least), size.Y + roomAbove) + s_edge;
        plate.Transform.LocalPosition = new(0, top - (size.Y - roomAbove) / 2, 0);
    }
}
