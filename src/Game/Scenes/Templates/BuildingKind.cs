namespace Fenholt.Scenes;

/// <summary>What sets one kind of building apart from the others.</summary>
/// <param name="Type">Its id in the balance table.</param>
/// <param name="Name">Over its window.</param>
/// <param name="Figures">Its drawings, one a level.</param>
sealed record BuildingKind(string Type, Phrase Name, params string[] Figures)
{
    /// <summary>What it is good for, as its window tells it.</summary>
    public required Phrase About { get; init; }

    /// <summary>What enemies strike at, from the ground up.</summary>
    public required Vector2 Body { get; init; }

    /// <summary>Parts that hide who stands on the building.</summary>
    public string[] Front { get; init; } = [];
    public ScaffoldTemplate.Drawing Scaffold { get; init; } = ScaffoldTemplate.Low;
    public float[] Scaffolds { get; init; } = [0];

    /// <summary>For each level, where archers stand.</summary>
    public Vector2[][] Posts { get; init; } = [];

    /// <summary>For each level.</summary>
    public LampPlace[][] Lamps { get; init; } = [];

    /// <summary>Where its buttons float, from the ground.</summary>
    public float PanelHeight { get; init; } = 5.6f;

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

    /// <param name="Glows">The part that shines with it.</param>
    public readonly record struct LampPlace(float X, float Y, float Reach, string Glows = "");
}
