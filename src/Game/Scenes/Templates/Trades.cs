namespace Fenholt.Scenes;

/// <summary>What sets one trade of the pigs apart from the others.</summary>
/// <param name="Id">Its id in the balance table.</param>
/// <param name="Dress">The figure that it puts on over the pig.</param>
sealed record Trade(string Id, Phrase Name, string Dress, Template Pig)
{
    /// <summary>Whoever learns the trade needs one; none: it can't be learnt.</summary>
    public InstrumentForUnit Tool { get; init; } = InstrumentForUnit.None;

    /// <summary>The building that makes the tool and teaches its use.</summary>
    public string Workplace { get; init; } = "";
    public string Figure => $"figures/pig+figures/{Dress}";
}

/// <summary>All trades of the settlement. Whatever lists them, shows them or teaches them reads it here.</summary>
static class Trades
{
    public static readonly Trade[] All =
    [
        new(DataStrings.Units.woodcutter, Phrase.Of("unit.woodcutter"), "woodcutter", Templates.Woodcutter),
        new(DataStrings.Units.villager_worker, Phrase.Of("unit.farm-worker"), "farm-worker", Templates.Worker)
        {
            Tool = InstrumentForUnit.PitchFork, Workplace = DataStrings.Structures.pitchforkProd,
        },
        new(
            DataStrings.Units.Archer,
            Phrase.Of("unit.archer"),
            "archer",
            Templates.Archer) { Tool = InstrumentForUnit.Bow,
            Workplace = DataStrings.Structures.archery },
        new(DataStrings.Units.CrossbowMan, Phrase.Of("unit.crossbowman"), "crossbowman", Templates.Crossbowman)
        {
            Tool = InstrumentForUnit.CrossBow, Workplace = DataStrings.Structures.archery,
        },
        new(DataStrings.Units.ShieldBearer, Phrase.Of("unit.shield-bearer"), "shield-carrier", Templates.ShieldCarrier)
        {
            Tool = InstrumentForUnit.Shield, Workplace = DataStrings.Structures.forge,
        },
        new(DataStrings.Units.Flamethrower, Phrase.Of("unit.flamethrower"), "flamethrower", Templates.Flamethrower)
        {
            Tool = InstrumentForUnit.Flamethrower, Workplace = DataStrings.Structures.workshop,
        },
        new(DataStrings.Units.Monk, Phrase.Of("unit.monk"), "monk", Templates.Monk),
        new(DataStrings.Units.Engineer, Phrase.Of("unit.engineer"), "engineer", Templates.Engineer),
        new(DataStrings.Units.Villager, Phrase.Of("unit.villager"), "villager", Templates.Villager),
    ];

    public static IEnumerable<Trade> Learned => All.Where(static trade => trade.Tool != InstrumentForUnit.None);

    public static Trade Of(string unit) => Array.Find(All, trade => trade.Id == unit) ?? throw new ArgumentException($"No trade is called \"{unit}\"");

    /// <summary>The tools that a building makes, and what they make of a recruit.</summary>
    public static BuildingProductVariant[] TaughtIn(string workplace) =>
        [.. Learned.Where(trade => trade.Workplace == workplace).Select(static trade => new BuildingProductVariant(trade.Tool, trade.Id))];

    public static string Picture(InstrumentForUnit tool) => $"icons/{tool.ToString().ToLowerInvariant()}";
}
