namespace Fenholt.Engine;

/// <summary>A picture: its place in the atlas, and its size around its pivot.</summary>
public sealed class Sprite
{
    public required string Name { get; init; }

    /// <summary>Created when the sprite is first drawn, because a scene shows only a third of what it may need and atlas memory is large.</summary>
    public required Lazy<(int Page, AtlasArea Area)> Place { private get; init; }
    public int Page => Place.Value.Page;
    public AtlasArea Area => Place.Value.Area;

    /// <summary>In units, with the pivot at (0, 0).</summary>
    public required Rect Bounds { get; init; }

    /// <summary>The whole drawn area. The bounds leave out its empty margin.</summary>
    public required Rect Box { get; init; }

    /// <summary>The margins, in units, that keep their size when the picture is stretched.</summary>
    public Margins Slices { get; init; }

    /// <summary>The visible pieces of a large picture. Empty: it is drawn as a whole.</summary>
    public SpritePiece[] Pieces { get; init; } = [];

    /// <summary>Opaque rectangles of the picture, which can be used even while it is rotated.</summary>
    public SpritePiece[] Cores { get; init; } = [];

    public override string ToString() => Name;
}

/// <summary>A rectangle on a page, from 0 to 65535 across it. Top is smaller than Bottom, as in image files.</summary>
public readonly record struct AtlasArea(ushort Left, ushort Top, ushort Right, ushort Bottom)
{
    /// <summary>A part of the area, in fractions of it from its lower left corner.</summary>
    public AtlasArea Part(float left, float bottom, float right, float top)
    {
        float width = Right - Left, height = Bottom - Top;
        return new AtlasArea(
            (ushort)(Left + width * left), (ushort)(Bottom - height * top),
            (ushort)(Left + width * right), (ushort)(Bottom - height * bottom));
    }
}

public readonly record struct Margins(float Left, float Top, float Right, float Bottom);
