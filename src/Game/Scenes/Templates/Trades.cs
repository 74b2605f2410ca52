using static Fenholt.Data.DataStrings;

namespace Fenholt.Scenes;

/// <summary>Everything that differs between the trades of the pigs.</summary>
/// <param name="Id">Its id in the balance table.</param>
/// <param name="Build">Creates a pig of this trade.</param>
sealed record Trade(string Id, Func<SceneObject> Build)
{
    /// <summary>The id of its name in content/texts, and of its figure and portrait in content/art.</summary>
    public string Called { get; init; } = Id;

    /// <summary>The clothes and tools that are drawn over the pig's figure.</summary>
    public string Dress { get => field ?? Called; init; }

    /// <summary>Needed to learn the trade. None: the trade cannot be learnt.</summary>
    public InstrumentForUnit Tool { get; init; } = InstrumentForUnit.None;

    /// <summary>The building that makes the tool and teaches its use.</summary>
    public string Workplace { get; init; } = "";

    public Template Pig { get; } = new(Id, Build);
    public Phrase Name => Phrase.Of($"unit.{Called}").Or(ItemNumbers.StringFormat(Called));
    public string Figure => $"figures/pig+figures/{Dress}";
    public string Portrait => $"icons/units/{Called}|icons/pig";
}

/// <summary>All trades of the settlement. Code that lists, shows or teaches trades reads this list.</summary>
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

    /// <summary>The tools that a building makes, with the trade that each of them teaches.</summary>
    public static BuildingProductVariant[] TaughtIn(string workplace) =>
        [.. Learned.Where(trade => trade.Workplace == workplace).Select(static trade => new BuildingProductVariant(trade.Tool, trade.Id))];

    public static string Picture(InstrumentForUnit tool) => $"icons/{tool.ToString().ToLowerInvariant()}|icons/build";
}
