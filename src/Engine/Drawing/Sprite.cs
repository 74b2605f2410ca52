namespace Fenholt.Engine;

/// <summary>A picture: where it lies in the atlas, and how large it is around its pivot.</summary>
public sealed class Sprite
{
    public required string Name { get; init; }

    /// <summary>Asked for when it is first drawn: of all that a scene may need, it shows a third, and the atlas is the larger part of the memory.</summary>
    public required Lazy<(int Page, AtlasArea Area)> Place { private get; init; }
    public int Page => Place.Value.Page;
    public AtlasArea Area => Place.Value.Area;

    /// <summary>In units, with the pivot at (0, 0).</summary>
    public required Rect Bounds { get; init; }

    /// <summary>The area it was drawn in, of which the bounds are what is left without the empty rim.</summary>
    public required Rect Box { get; init; }

    /// <summary>The margins, in units, that keep their size when the picture is stretched.</summary>
    public Margins Slices { get; init; }

    /// <summary>What is left of a large picture without its clear parts; none: it is drawn as a whole.</summary>
    public SpritePiece[] Pieces { get; init; } = [];

    /// <summary>Where it hides whatever is behind it, also while it is turned.</summary>
    public SpritePiece[] Cores { get; init; } = [];

    public override string ToString() => Name;
}

/// <summary>A place on a page, from 0 to 65535 across it; Top is smaller than Bottom, like the rows of a picture.</summary>
public readonly record struct AtlasArea(ushort Left, ushort Top, ushort Right, ushort Bottom)
{
    /// <summary>A part of the area, in shares of it from its lower left corner.</summary>
    public AtlasArea Part(float left, float bottom, float right, float top)
    {
        float width = Right - Left, height = Bottom - Top;
        return new AtlasArea(
            (ushort)(Left + width * left), (ushort)(Bottom - height * top),
            (ushort)(Left + width * right), (ushort)(Bottom - height * bottom));
    }
}

public readonly record struct Margins(float Left, float Top, float Right, float Bottom);
