using System.Numerics;

namespace Fenholt.Engine;

/// <summary>One piece of a figure or object.</summary>
/// <param name="Parent">The part that it moves with. Null: the figure's root.</param>
/// <param name="Pivot">The joint, in units from the figure's origin.</param>
/// <param name="Sprite">Its picture, relative to the joint.</param>
public sealed record ArtPart(string Name, string? Parent, Vector2 Pivot, Sprite Sprite)
{
    /// <summary>Parts that shine by themselves.</summary>
    public bool Glows => Name.StartsWith("glow", StringComparison.Ordinal);

    /// <summary>Parts that are hidden while this one shows.</summary>
    public IReadOnlyList<string> Hides { get; init; } = [];
}

/// <summary>A drawn figure or object: its parts in drawing order, back to front.</summary>
public sealed class ArtFile
{
    /// <summary>The drawing order of parts when a figure is combined from several files.</summary>
    static readonly string[] s_order =
    [
        "cape", "back", "lantern", "tail", "arm-back", "forearm-back", "sleeve-back", "leg-back", "leg-front", "body", "clothes",
        "burst-side", "ear-back", "burst-head", "head", "eyes", "eyes-shut", "wound-1", "wound-2", "headgear", "ear-front",
        "bowstring", "nock", "tool-back", "tool", "arm-front", "forearm-front", "sleeve-front", "burst-arm",
    ];

    public required string Name { get; init; }
    public required IReadOnlyList<ArtPart> Parts { get; init; }

    /// <summary>Parts of the body that these clothes cover.</summary>
    public IReadOnlyList<string> Hides { get; init; } = [];

    /// <summary>The drawn area around the origin, in units.</summary>
    public Rect Area { get; init; }

    public ArtPart this[string part] =>
        Find(part) ?? throw new KeyNotFoundException($"\"{Name}\" has no part \"{part}\"");

    public ArtPart? Find(string part)
    {
        foreach (var candidate in Parts)
            if (candidate.Name == part)
                return candidate;
        return null;
    }

    /// <summary>Adds clothes. Their parts replace those of the same name, and new ones are inserted in drawing order.</summary>
    public ArtFile Wearing(ArtFile clothes) => new()
    {
        Name = $"{Name}+{clothes.Name}",
        Area = Area,
        Parts = Parts
            .Where(part => !clothes.Hides.Contains(part.Name) && clothes.Find(part.Name) is null)
            .Concat(clothes.Parts)
            .OrderBy(part => Array.IndexOf(s_order, part.Name) is >= 0 and var place ? place : s_order.Length)
            .ToArray(),
    };
}
