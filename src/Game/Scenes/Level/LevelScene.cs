/*
 * Puts a whole level together. Build creates the parts in the order in which they need each other,
 * passes each one the objects it works with, and adds their roots to the scene at the end. Prepare
 * loads sounds and pictures beforehand. LevelPage uses the same Scene for test pages, after adding
 * its own services.
 */
namespace Fenholt.Scenes;

/// <summary>One day of a set, with the settlement, the land, the pigs, the rules and the interface.</summary>
public static class LevelScene
{
    /// <summary>The size of the land. The hero never reaches its ends.</summary>
    const float Left = -480, Right = 480;

    public static SceneDefinition Scene { get; } = new(SceneNames.Level, Build) { Prepare = Prepare };

    static async Task Prepare(World world, IProgress<float> progress)
    {
        // Programs without pictures, such as tests, play no sounds either.
        if (world.Drawing.Art is not { } art) return;
        // Started here but awaited only after the pictures, so that both can load at the same
        // time. Prepare still does not finish before the sounds are ready.
        var sounds = Sounds.Load();
        // Only the pictures report progress.
        art.Preload(progress, "backdrop", "buildings", "effects", "figures", "icons", "interface", "nature", "props");
        await sounds;
    }

    /// <summary>Areas with objects that are not buildings.</summary>
    internal static (float From, float To)[] OtherGrounds(Harvest harvest) =>
    [
        .. harvest.Grounds, .. Wilds.Grounds, Gifts.Ground, .. Finds.Grounds, .. Depths.Grounds,
        (TroopValues.FirePlace - 4, TroopValues.FirePlace + 4),
        (CaravanValues.RestingPlace - CaravanValues.HalfLength, CaravanValues.RestingPlace + CaravanValues.HalfLength),
    ];

    static void Build(Scene scene)
    {
        var town = new Town();
        var panels = new TownPanels(town);
        var troop = new Troop();
        var harvest = new Harvest();
        troop.SettleIn(town);
        // The rules take the player and the defence lines from troop and town, so both have to
        // exist first.
        var rules = new LevelRules(troop.Player, town.HallLine, town.LeftHallLine, town.RightHallLine);
        var land = new Surroundings(rules, Left, Right, [.. town.Grounds, .. OtherGrounds(harvest)]);
        var wilds = new Wilds(rules);
        var hud = new LevelHud(rules.Waves, rules.BigWaves, rules.SkipNight, rules.ReturnToMeta);
        var gifts = new Gifts(town.Upgrades, troop.Player, town.OuterTowers);
        hud.MakeRoomFor(town.Upgrades.upgradeWindow.Object);
        var lessons = new Lessons(town, troop, rules, hud);
        var hunt = new Hunt();
        panels.ShowWith(hud.Windows.gameplayCanvas, lessons.Window);
        var errands = new Errands(town, troop, harvest, hud, hunt);
        var cutscenes = new CutsceneScreen(hud);
        var depths = new Depths(troop.Player, hunt, rules, cutscenes, land.OpenAir);
        // The interface is built from objects of the rules, and the rules need its windows.
        // Neither constructor can take both, so the windows are handed over here. The panels of
        // the town get theirs in the same way through ShowWith.
        rules.ShowIn(hud.Windows, hud.Question);
        hud.Windows.gameplayCanvas.Children.Add(HarvestCounters.Build(troop.Player));
        // Some parts are created only inside this list. They may use everything above, but nothing
        // above can refer to them. Tales needs a Temple component on the harvest's temple, or
        // Require fails.
        SceneObject[] roots =
        [
            .. rules.Roots, .. land.Roots, .. town.Roots, .. harvest.Roots, .. troop.Roots, .. wilds.Roots, .. depths.Roots,
            .. hud.Roots, .. panels.Roots, .. gifts.Roots, .. lessons.Roots, .. errands.Roots, .. Tales.Build(harvest.Temple.Require<Temple>()),
            new LevelInventory(hud.Windows).Root, CaravanTemplate.Build(), cutscenes.Root, NestView.Build(cutscenes, hud.Alerts),
            RedMoonView.Build(rules.BloodMoon, troop.Player, hud),
            TenNights.Build(cutscenes, rules, hud.Windows),
            HallGarden.Build(), FarWork.Build(hud.Windows.gameplayCanvas), NightQuestion.Build(rules.SkipNight, hud.Story),
            LevelCheats.Build(troop.Player, town.Upgrades),
            new("Finds") { Components = { new Finds() } },
            new("Supplies") { Components = { new Supplies() } },
            new("Reports") { Components = { new LogServiceTest() } },
        ];
        // Added last, when the links between the parts are set, so no root enters the scene half
        // connected.
        foreach (var root in roots) scene.Add(root);
    }
}
