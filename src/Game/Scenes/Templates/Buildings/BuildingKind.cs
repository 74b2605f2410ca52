namespace Fenholt.Scenes;

/// <summary>What sets one kind of building apart from the others.</summary>
/// <param name="Type">Its id in the balance table.</param>
/// <param name="Called">Its name in content/texts and, with "-1" for its first level, in content/art/buildings.</param>
/// <param name="Levels">As many as it has drawings.</param>
sealed record BuildingKind(string Type, string Called, int Levels = 1)
{
    /// <summary>Puts one together. What does more than stand there, or make something, has a template of its own.</summary>
    public Func<BuildingKind, SceneObject> Builder { get; init; } = BuildingTemplates.Usual;

    /// <summary>The place on the strip of the only one; none: the town has several, or needs it for something.</summary>
    public float? StandsAt { get; init; }

    /// <summary>Over its window.</summary>
    public Phrase Name => Phrase.Of($"building.{Called}").Or(ItemNumbers.StringFormat(Called));

    /// <summary>What it is good for, as its window tells it.</summary>
    public Phrase About => Phrase.Of($"building.{Called}.about").Or(Phrase.Empty);

    /// <summary>One a level.</summary>
    public string[] Figures { get; } = [.. Enumerable.Range(1, Levels).Select(level => $"buildings/{Called}-{level}")];

    /// <summary>What enemies strike at, from the ground up.</summary>
    public Vector2 Body { get; init; } = new(5.4f, 4);

    /// <summary>Parts that hide who stands on the building.</summary>
    public string[] Front { get; init; } = [];
    public ScaffoldTemplate.Drawing Scaffold { get; init; } = ScaffoldTemplate.Low;
    public float[] Scaffolds { get; init; } = [-1.3f, 1.3f];

    /// <summary>For each level, where archers stand.</summary>
    public Vector2[][] Posts { get; init; } = [];

    /// <summary>For each level.</summary>
    public LampPlace[][] Lamps { get; init; } = [];

    /// <summary>Where its buttons float, from the ground.</summary>
    public float PanelHeight { get; init; } = 7;

    /// <summary>Where the defenders of a line stand by it.</summary>
    public Vector3 DefendersAt { get; init; }
    public bool HasChimney { get; init; }

    /// <summary>The part that burns while somebody works.</summary>
    public string Fire { get; init; } = "";

    /// <summary>It may be missing at first, and then has a marked place.</summary>
    public bool HasPlot { get; init; } = true;

    /// <summary>What is made in it, and what that makes of a recruit.</summary>
    public BuildingProductVariant[] Products { get; } = [.. Trades.TaughtIn(Type), .. Goods.MadeIn(Type)];
    public AudioPool? WorkSound { get; init; }

    /// <summary>How a workplace moves without and with somebody inside.</summary>
    public AnimatorController Moves { get; init; } = WorkplaceTemplate.Moves;

    /// <summary>How many can work inside.</summary>
    public int Hands { get; init; } = 1;

    public SceneObject Build() => Builder(this);

    /// <param name="Glows">The part that shines with it.</param>
    public readonly record struct LampPlace(float X, float Y, float Reach, string Glows = "");
}
