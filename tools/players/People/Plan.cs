namespace Fenholt.Players;

/// <summary>What somebody wants to have, the most important first, and whom his gems hire.</summary>
/// <param name="Buildings">A building that is named again gets its next level.</param>
/// <param name="Trade">The id of its type in the balance table; the workplace that teaches it is worth coming back to.</param>
public sealed record Plan(string Name, string Trade, string Workplace, params string[] Buildings)
{
    const string Left = "barricade-left-1", Right = "barricade-right-1", OuterLeft = "barricade-left-2", OuterRight = "barricade-right-2",
        TowerLeft = "tower-left-1", TowerRight = "tower-right-1", Hall = "townhall-1";

    public static IReadOnlyList<Plan> All { get; } =
    [
        new("archers", "archer", "bow_production-1",
            "bow_production-1", TowerLeft, TowerRight, Hall, Left, Right, TowerLeft, TowerRight, Hall, Left, Right, TowerLeft, TowerRight, "tent-left-1", "tent-right-1"),
        new("crossbows", "crossbowman", "bow_production-1",
            "bow_production-1", TowerLeft, TowerRight, Hall, Left, Right, TowerLeft, TowerRight, Hall, Left, Right, TowerLeft, TowerRight, "tent-left-1", "tent-right-1"),
        new("shields", "shield_bearer", "forge-1",
            "forge-1", Hall, Left, Right, TowerLeft, TowerRight, OuterLeft, OuterRight, Hall, Left, Right, "forge-1", TowerLeft, TowerRight, "tent-left-1", "tent-right-1"),
        new("flames", "flamethrower", "workshop-1",
            "workshop-1", Hall, Left, Right, TowerLeft, TowerRight, Hall, "workshop-1", Left, Right, TowerLeft, TowerRight, "tent-left-1", "tent-right-1"),
        new("farmers", "fermer", "fork_production-1",
            "fork_production-1", Hall, Left, Right, TowerLeft, TowerRight, "fork_production-1", Hall, Left, Right, TowerLeft, TowerRight, "tent-left-1", "tent-right-1"),
        new("walls", "woodcutter", "", Hall, Left, Right, OuterLeft, OuterRight, Hall, Left, Right, OuterLeft, OuterRight, OuterLeft, OuterRight),
    ];

    public static Plan Of(string name) => All.FirstOrDefault(plan => plan.Name == name) ?? throw new ArgumentException($"No plan is called \"{name}\"");

    /// <summary>For measuring what something is worth.</summary>
    public Plan Without(string building) => this with { Name = $"{Name} without {building}", Buildings = [.. Buildings.Where(id => !id.Contains(building))] };
}
