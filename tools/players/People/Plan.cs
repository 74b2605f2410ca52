namespace Fenholt.Players;

/// <summary>What a player buys, the most important first, and which trades he hires for gems.</summary>
/// <param name="Buildings">A building that is named again gets its next level.</param>
/// <param name="Trades">Ids of the balance table. Each trade gets an equal share of the beds. A trade that is named twice gets two shares.</param>
/// <param name="Workplace">The building that teaches the first trade. The player returns to it regularly.</param>
/// <param name="TendsGrove">Whether farm workers spend the morning in the grove.</param>
public sealed record Plan(string Name, string[] Trades, string Workplace, string[] Buildings, bool TendsGrove = false)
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
        new("farmers", ["fermer", "archer"], ForkMaker, [ForkMaker, Archery, .. s_inner], TendsGrove: true),
        new("outposts", ["archer"], Archery, [Archery, TowerLeft, TowerRight, Hall, OuterLeft, OuterRight, .. s_inner.Skip(3)]),
        new("hero", ["archer"], Archery, [Archery, TowerLeft, TowerRight]),
        new("walls", ["woodcutter"], "", [Hall, Left, Right, OuterLeft, OuterRight, Hall, Left, Right, OuterLeft, OuterRight, OuterLeft, OuterRight]),
    ];

    public static Plan Of(string name) => All.FirstOrDefault(plan => plan.Name == name) ?? throw new ArgumentException($"No plan is called \"{name}\"");

    /// <summary>What the player must neither buy nor use.</summary>
    string[] Avoided { get; init; } = [];

    /// <summary>The same plan without some purchases, to measure their value.</summary>
    /// <param name="things">
    /// Names from the column "bought" of the table, parts of the ids of buildings, supplies, pictures of gifts, or "gifts", "grove", "perks",
    /// "talents" and "gear".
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
