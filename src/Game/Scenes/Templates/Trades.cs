using static Fenholt.Data.DataStrings;

namespace Fenholt.Scenes;

/// <summary>What sets one trade of the pigs apart from the others.</summary>
/// <param name="Id">Its id in the balance table.</param>
/// <param name="Build">Its template.</param>
sealed record Trade(string Id, Func<SceneObject> Build)
{
    /// <summary>Its name in content/texts, and in content/art that of its figure and its portrait.</summary>
    public string Called { get; init; } = Id;

    /// <summary>The figure that it puts on over the pig.</summary>
    public string Dress { get => field ?? Called; init; }

    /// <summary>Whoever learns the trade needs one; none: it can't be learnt.</summary>
    public InstrumentForUnit Tool { get; init; } = InstrumentForUnit.None;

    /// <summary>The building that makes the tool and teaches its use.</summary>
    public string Workplace { get; init; } = "";

    public Template Pig { get; } = new(Id, Build);
    public Phrase Name => Phrase.Of($"unit.{Called}").Or(ItemNumbers.StringFormat(Called));
    public string Figure => $"figures/pig+figures/{Dress}";
    public string Portrait => $"icons/units/{Called}|icons/pig";
}

/// <summary>All trades of the settlement. Whatever lists them, shows them or teaches them reads it here.</summary>
static class Trades
{
    public static readonly Trade[] All =
    [
        new(DataStrings.Units.woodcutter, WoodcutterTemplate.Build),
        new(DataStrings.Units.villager_worker, WorkerTemplate.Build)
        {
            Called = "farm-worker", Tool = InstrumentForUnit.PitchFork, Workplace = Structures.pitchforkProd,
        },
        new(DataStrings.Units.Archer, ArcherTemplate.Build) { Tool = InstrumentForUnit.Bow, Workplace = Structures.archery },
        new(DataStrings.Units.CrossbowMan, CrossbowmanTemplate.Build) { Tool = InstrumentForUnit.CrossBow, Workplace = Structures.archery },
        new(DataStrings.Units.ShieldBearer, ShieldCarrierTemplate.Build)
        {
            Called = "shield-carrier", Tool = InstrumentForUnit.Shield, Workplace = Structures.forge,
        },
        new(DataStrings.Units.Flamethrower, FlamethrowerTemplate.Build) { Tool = InstrumentForUnit.Flamethrower, Workplace = Structures.workshop },
        new(DataStrings.Units.Monk, MonkTemplate.Build),
        new(DataStrings.Units.Engineer, EngineerTemplate.Build),
        new(DataStrings.Units.Villager, CivilianTemplate.Build),
    ];

    public static IEnumerable<Trade> Learned => All.Where(static trade => trade.Tool != InstrumentForUnit.None);

    public static Trade Of(string unit) => Array.Find(All, trade => trade.Id == unit) ?? throw new ArgumentException($"No trade is called \"{unit}\"");

    /// <summary>The tools that a building makes, and what they make of a recruit.</summary>
    public static BuildingProductVariant[] TaughtIn(string workplace) =>
        [.. Learned.Where(trade => trade.Workplace == workplace).Select(static trade => new BuildingProductVariant(trade.Tool, trade.Id))];

    public static string Picture(InstrumentForUnit tool) => $"icons/{tool.ToString().ToLowerInvariant()}|icons/build";
}
