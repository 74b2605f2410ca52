namespace Fenholt.Players;

/// <summary>What a scripted player buys.</summary>
/// <param name="Trades">Ids of the units that his gems hire, in equal numbers. An id that is listed twice gets twice as many.</param>
/// <param name="Workplace">The building that teaches these trades. He sends pigs there to learn.</param>
/// <param name="Buildings">The most important first. Each further entry of the same building is its next level.</param>
public sealed record Plan(string Name, string[] Trades, string Workplace, string[] Buildings)
{
    const string Left = "barricade-left-1", Right = "barricade-right-1", OuterLeft = "barricade-left-2", OuterRight = "barricade-right-2",
        TowerLeft = "tower-left-1", TowerRight = "tower-right-1", Hall = "townhall-1", Archery = "bow_production-1", Forge = "forge-1",
        Workshop = "workshop-1", ForkMaker = "fork_production-1", TentLeft = "tent-left-1", TentRight = "tent-right-1";

    static readonly string[] s_inner =
        [TowerLeft, TowerRight, Hall, Left, Right, TowerLeft, TowerRight, Hall, Left, Right, TowerLeft, TowerRight, TentLeft, TentRight];

    public static IReadOnlyList<Plan> All { get; } =
    [
        new("archers", ["archer"], Archery, [Archery, .. s_inner]),
        new("crossbows", ["crossbowman"], Archery, [Archery, .. s_inner]),
        new("shields", ["shield_bearer", "archer", "archer", "archer"], Forge, [Forge, Archery, .. s_inner]),
        new("flames", ["flamethrower", "archer", "archer", "archer"], Workshop, [Workshop, Archery, .. s_inner]),
        new("farmers", ["fermer", "archer"], ForkMaker, [ForkMaker, Archery, .. s_inner]),
        new("outposts", ["archer"], Archery, [Archery, TowerLeft, TowerRight, Hall, OuterLeft, OuterRight, .. s_inner.Skip(3)]),
        new("hero", ["archer"], Archery, [Archery, TowerLeft, TowerRight]),
        new("walls", ["woodcutter"], "", [Hall, Left, Right, OuterLeft, OuterRight, Hall, Left, Right, OuterLeft, OuterRight, OuterLeft, OuterRight]),
    ];

    public static Plan Of(string name) => All.FirstOrDefault(plan => plan.Name == name) ?? throw new ArgumentException($"No plan is called \"{name}\"");

    /// <summary>Things that the player does not buy or use.</summary>
    string[] Avoided { get; init; } = [];

    /// <summary>The same plan without some things, to measure what they are worth.</summary>
    /// <param name="things">
    /// Names from the column "bought", parts of building ids, supplies, pictures of gifts, or one of "gifts", "perks", "talents" and "gear".
    /// </param>
    public Plan Without(params string[] things) =>
        this with
        {
            Avoided = things,
            Trades = [.. Trades.Where(trade => !things.Contains(trade))],
            Buildings = [.. Buildings.Where(id => !Array.Exists(things, id.Contains))],
        };

    public bool Allows(string what) => !Avoided.Contains(what);
}
