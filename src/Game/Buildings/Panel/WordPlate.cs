namespace Fenholt.Buildings;

/// <summary>A text that hangs below a price. A plate behind both keeps them readable in front of any wall.</summary>
public sealed class WordPlate : Component
{
    static readonly Vector2 s_edge = new(0.4f, 0.26f);

    public required WorldText words;
    public required SpriteRenderer plate;

    /// <summary>The top of the text, and how far the plate reaches above it.</summary>
    public float top;
    public float roomAbove;

    /// <summary>The least width of the plate, so that it covers the price.</summary>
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
