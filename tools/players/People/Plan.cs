namespace Fenholt.Players;

/// <summary>What somebody wants to have, the most important first, and whom his gems hire.</summary>
/// <param name="Buildings">A building that is named again gets its next level.</param>
/// <param name="Trades">By their ids in the balance table. Of several he wants equally many, of one named twice twice as many.</param>
/// <param name="Workplace">It teaches them, and is worth coming back to.</param>
/// <param name="TendsGrove">His farm workers spend the morning there.</param>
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

    /// <summary>What he never touches.</summary>
    string[] Avoided { get; init; } = [];

    /// <summary>For measuring what something is worth.</summary>
    /// <param name="things">
    /// What the table says he bought, parts of the ids of buildings, supplies, gifts by their pictures, or "gifts", "grove", "perks", "talents" and "gear".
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
