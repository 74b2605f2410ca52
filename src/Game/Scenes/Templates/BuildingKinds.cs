/*
 * Describes the kinds of building as data: drawing, levels, body, places for lamps, archers and
 * scaffolds, and the function that builds them. Kinds with a field of their own can be named
 * directly, and Of finds a kind in All by its type. The order of the fields matters, because
 * static fields are initialised in the order of the text: All would hold nulls for fields declared
 * below it.
 */
using static Fenholt.Data.DataStrings;

namespace Fenholt.Scenes;

/// <summary>All buildings of the game. Code that places, shows or describes buildings reads this list.</summary>
static class BuildingKinds
{
    /// <summary>
    /// Lamps needs an entry for each of the three levels, even where two are alike; only the third
    /// differs, with a reach of 13 instead of 12.
    /// </summary>
    public static readonly BuildingKind TownHall = new(Structures.townHall, "town-hall", Levels: 3)
    {
        Builder = TownHallTemplate.Build,
        Body = new(9, 6),
        PanelHeight = 6.2f,
        Front = ["turret-1", "turret-2"],
        Scaffold = ScaffoldTemplate.High,
        Scaffolds = [-3.8f, 0, 3.8f],
        Lamps = [[new(0, 2.2f, 12, "glow-windows")], [new(0, 2.2f, 12, "glow-windows")], [new(0, 2.2f, 13, "glow-windows")]],
        HasChimney = true,
        HasPlot = false,
    };

    /// <summary>
    /// Posts has one entry a level: one archer at 1.6, one at 2.08, then two at 2.48. All of them,
    /// and DefendersAt, have a negative x and so stand on the same side.
    /// </summary>
    public static readonly BuildingKind Barricade = new(Structures.barricade, "barricade", Levels: 3)
    {
        Builder = BuildingTemplates.Barricade,
        Body = new(3, 3.2f),
        PanelHeight = 5.6f,
        Front = BuildingTemplates.Parapet,
        Scaffolds = [0],
        Posts = [[new(-1.1f, 1.6f)], [new(-1.3f, 2.08f)], [new(-0.9f, 2.48f), new(-1.9f, 2.48f)]],
        DefendersAt = new(-2, 0, 0),
    };

    /// <summary>
    /// The number of archers equals the level, and all stand at a height of 4. The two empty lists
    /// in Lamps hold the places of the first two levels, so that the lamp belongs to the third.
    /// </summary>
    public static readonly BuildingKind Tower = new(Structures.tower, "tower", Levels: 3)
    {
        Body = new(3, 6),
        PanelHeight = 8.2f,
        Front = BuildingTemplates.Parapet,
        Scaffold = ScaffoldTemplate.High,
        Scaffolds = [0],
        Posts = [[new(0, 4)], [new(-0.7f, 4), new(0.7f, 4)], [new(0, 4), new(-1.1f, 4), new(1.1f, 4)]],
        Lamps = [[], [], [new(0, 3, 9, "glow-lamps")]],
        DefendersAt = new(-2, 0, 0),
    };

    /// <summary>
    /// A copy of Tower with another Builder, so it has to come after Tower. The copy is shallow:
    /// both share the same arrays. It keeps Tower's type and is not in All, so Of returns Tower for
    /// that type.
    /// </summary>
    public static readonly BuildingKind OuterTower = Tower with { Builder = static kind => BuildingTemplates.LeftAlone(BuildingTemplates.Usual(kind)) };

    /// <summary>
    /// The lambda makes a new TentBase at each call, so that two tents do not share one component.
    /// </summary>
    public static readonly BuildingKind Tent = new(Structures.tent, "tent", Levels: 2)
    {
        Builder = static kind => BuildingTemplates.Build(new TentBase(), kind), Body = new(4, 3), PanelHeight = 5.6f, Scaffolds = [-1.2f, 1.2f],
    };

    /// <summary>
    /// The four named kinds give no StandsAt, while each kind written out here has its own x.
    /// Neighbours have to be kept apart by hand: the laboratory at -45.5 and the lab shop at -51.5
    /// are 6 apart.
    /// </summary>
    public static readonly BuildingKind[] All =
    [
        TownHall, Barricade, Tower, Tent,
        new(Structures.pitchforkProd, "fork-maker", Levels: 2) { StandsAt = -14.8f, WorkSound = Sounds.Chop },
        new(Structures.archery, "archery", Levels: 2)
        {
            Builder = static kind => BuildingTemplates.Workplace(new Archery(), kind), StandsAt = 17, WorkSound = Sounds.BlowOnWood,
        },
        new(Structures.forge, "forge", Levels: 2)
        {
            Builder = static kind => BuildingTemplates.Workplace(new Forge(), kind), StandsAt = 35, WorkSound = Sounds.BlowOnIron, HasChimney = true,
            Fire = "glow-fire",
        },
        new(Structures.workshop, "workshop")
        {
            Builder = static kind => BuildingTemplates.Workplace(new Workshop(), kind), StandsAt = -39.2f, WorkSound = Sounds.Hammer,
            Moves = BuildingTemplates.Shifts, Lamps = [[new(0, 1.9f, 7, "glow-windows")]], HasChimney = true,
        },
        new(Structures.recycler, "bath-house") { Builder = BuildingTemplates.BathHouse, StandsAt = 10.8f, HasChimney = true, HasPlot = false },
        new(Structures.laboratory, "laboratory")
        {
            Builder = GoodsTemplates.Laboratory, StandsAt = -45.5f, WorkSound = Sounds.BlowOnIron, HasChimney = true, Fire = "glow-fire",
            Moves = GoodsTemplates.Brews,
        },
        new(Structures.labShop, "lab-shop")
        {
            Builder = GoodsTemplates.LabShop, StandsAt = -51.5f, Body = new(4.4f, 4), WorkSound = Sounds.Refuel,
            Lamps = [[new(-1, 2.8f, 6, "glow-windows")]], Moves = GoodsTemplates.BrewsFaster, Hands = 2,
        },
        new(Structures.alchemyStand, "alchemy-stand")
        {
            Builder = GoodsTemplates.AlchemyStand, StandsAt = 51, Body = new(3.4f, 4), Scaffolds = [0], WorkSound = Sounds.Clothes,
            Lamps = [[new(-1.3f, 3, 6, "glow-windows")]], Fire = "glow-flask", Moves = GoodsTemplates.Writes,
        },
        new(Structures.feeder, "feeder")
        {
            Builder = GoodsTemplates.Feeder, StandsAt = 46.2f, Body = new(4.4f, 4), WorkSound = Sounds.BlowOnWood, HasChimney = true,
            Fire = "glow-fire", Moves = GoodsTemplates.Brews,
        },
    ];

    /// <summary>
    /// Returns the first kind whose type is equal, so a second entry with the same type would never
    /// be found. An unknown type throws, so callers need no check for null.
    /// </summary>
    public static BuildingKind Of(string type) =>
        Array.Find(All, kind => kind.Type == type) ?? throw new ArgumentException($"No building is called \"{type}\"");
}
