using Fenholt.Practice;
using static Fenholt.Scenes.PracticeValues;

namespace Fenholt.Scenes;

/// <summary>
/// The practice field: one short day with simple walls, a tower and an elder who asks for one thing after another.
/// The older menu leads here, and the signpost leads on to the village.
/// </summary>
public static class PracticeScene
{
    public static SceneDefinition Scene { get; } = new(SceneNames.Practice, Build) { Prepare = LevelScene.Scene.Prepare };

    static void Build(Scene scene)
    {
        var (user, fortune, troop, town, board) = (new PracticeUser(), new Fortune(), new Troop(), new PracticeTown(), new QuestBoard());
        var rules = new LevelRules(troop.Player, town.HallLine, town.LeftLine, town.RightLine);
        var land = new Surroundings(rules, Left, Right, PracticeTown.Grounds);
        var hud = new LevelHud(rules.Waves, rules.BigWaves, rules.SkipNight, rules.ReturnToMeta);
        rules.ShowIn(hud.Windows, hud.Question);
        var (exit, checker) = Exit(town);
        SceneObject[] roots =
        [
            new("Practice user") { Components = { user, user.Data } }, fortune.Root,
            .. rules.Roots, .. land.Roots, town.Root, .. troop.Roots, .. hud.Roots, .. board.Roots, new LevelInventory().Root,
            .. new PracticeQuests(troop, town, rules.Waves, checker, hud.Story).Roots,
            Stage.Actor("figures/pig+figures/monk", PigClips.Idle, PracticeValues.Elder, left: true, bare: true), exit, Butts.Build(PracticeValues.Butts),
            new("Morning") { Components = { checker, new Morning { fortune = fortune, troop = troop, nights = rules.WaveList } } },
        ];
        foreach (var root in roots) scene.Add(root);
    }

    static (SceneObject Exit, ChekerToEnableQuest Checker) Exit(PracticeTown town)
    {
        var near = new LightWeightSpotRange();
        var exit = new SceneObject("Exit")
        {
            Active = false,
            Position = new(PracticeValues.Exit, Landscape.Ground, 0),
            Components = { new SceneTransferInteractionZone { _spot = near } },
            Children =
            {
                Stage.Thing("props/signpost", 0, 0, order: -8),
                Pieces.UseRange("Way", near, width: 4, hintHeight: 4, words: Phrase.Of("use.to-village")),
                Stage.Lamp(0, 2, 5),
            },
        };
        var checker = new ChekerToEnableQuest
        {
            _teleportToNextScene = exit, _townHall = town.TownHall, _timeToExecuteQuest = SecondsUntilExit, _lines = [new(Phrase.Of("practice.way-is-open"))],
        };
        return (exit, checker);
    }

    /// <summary>Two archers join the newcomer's pigs. The night brings nobody but those of the field.</summary>
    sealed class Morning : Component
    {
        const float UntilAllStands = 0.1f;

        public required Fortune fortune;
        public required Troop troop;
        public required WaveList nights;

        protected override void OnFirstRun()
        {
            fortune.Interface.Initialize();
            Delay(UntilAllStands, () =>
            {
                nights.waves.Clear();
                for (var i = 0; i < Archers; i++) troop.Units._unitsSpawner.CreateAndSpawnUnit(DataStrings.Units.Archer, TroopValues.NewcomersSeat + 2 * i);
            });
        }
    }
}
