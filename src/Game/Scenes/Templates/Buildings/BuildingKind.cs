namespace Fenholt.Scenes;

/// <summary>Everything that differs between the kinds of buildings.</summary>
/// <param name="Type">The id in the balance table.</param>
/// <param name="Called">
/// The id of its texts in content/texts and of its drawings in content/art/buildings, which add "-1" for the first level.
/// </param>
/// <param name="Levels">The number of levels that have a drawing.</param>
sealed record BuildingKind(string Type, string Called, int Levels = 1)
{
    /// <summary>Creates the building. Kinds with special behaviour have their own template.</summary>
    public Func<BuildingKind, SceneObject> Builder { get; init; } = BuildingTemplates.Usual;

    /// <summary>Position on the strip. Null: the town has several of this kind, or places it itself.</summary>
    public float? StandsAt { get; init; }

    /// <summary>The title of its window.</summary>
    public Phrase Name => Phrase.Of($"building.{Called}").Or(ItemNumbers.StringFormat(Called));

    /// <summary>The description in its window.</summary>
    public Phrase About => Phrase.Of($"building.{Called}.about").Or(Phrase.Empty);

    /// <summary>One drawing for each level.</summary>
    public string[] Figures { get; } = [.. Enumerable.Range(1, Levels).Select(level => $"buildings/{Called}-{level}")];

    /// <summary>The size of the area that enemies can hit. It starts at the ground.</summary>
    public Vector2 Body { get; init; } = new(5.4f, 4);

    /// <summary>Parts drawn in front of the units on the building.</summary>
    public string[] Front { get; init; } = [];
    public ScaffoldTemplate.Drawing Scaffold { get; init; } = ScaffoldTemplate.Low;
    public float[] Scaffolds { get; init; } = [-1.3f, 1.3f];

    /// <summary>The places of archers for each level.</summary>
    public Vector2[][] Posts { get; init; } = [];

    /// <summary>The lamps for each level.</summary>
    public LampPlace[][] Lamps { get; init; } = [];

    /// <summary>Height of its buttons above the ground.</summary>
    public float PanelHeight { get; init; } = 7;

    /// <summary>Where defenders wait, relative to the building.</summary>
    public Vector3 DefendersAt { get; init; }
    public bool HasChimney { get; init; }

    /// <summary>The part that burns while a pig works inside.</summary>
    public string Fire { get; init; } = "";

    /// <summary>True if the building can be missing at first. A sign then marks its place.</summary>
    public bool HasPlot { get; init; } = true;

    /// <summary>The tools and goods made in it. A tool also names the trade that it is for.</summary>
    public BuildingProductVariant[] Products { get; } = [.. Trades.TaughtIn(Type), .. Goods.MadeIn(Type)];
    public AudioPool? WorkSound { get; init; }

    /// <summary>The animations of a workplace with and without a worker.</summary>
    public AnimatorController Moves { get; init; } = WorkplaceTemplate.Moves;

    /// <summary>The maximum number of workers inside.</summary>
    public int Hands { get; init; } = 1;

    public SceneObject Build() => Builder(this);

    /// <param name="Glows">The part of the drawing that glows with the lamp.</param>
    public readonly record struct LampPlace(float X, float Y, float Reach, string Glows = "");
}
