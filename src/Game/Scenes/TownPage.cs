/*
 * Defines test scenes of the town, each with a name, a place for the hero and an action that
 * prepares the saved data. Opening a page creates an OpenTown, whose constructor builds and links
 * the objects and whose roots are then added to the scene. OnCreated writes the default progress
 * and runs the action on top of it; OnFirstRun initialises the counters and settings and moves the
 * hero shortly after. Actions that need a running town, such as blows or new workers, save their
 * data at once and delay the rest.
 */
namespace Fenholt.Scenes;

/// <summary>Test pages for the settlement, as a new player finds it and with all buildings in one state.</summary>
public static class TownPage
{
    const float FarLeft = -48, FarRight = 48, WallLeft = -30, WallRight = 31;

    /// <summary>
    /// Holds definitions only, so no town is built until a page is opened. Twelve names go through
    /// Walk and give five pages each, which makes 67 with the seven single ones. The archery must
    /// have a StandsAt value, because it is read while this list is being made.
    /// </summary>
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        .. Walk("town", static _ => { }),
        .. Walk("town-1", static town => town.Fill(1)),
        .. Walk("town-2", static town => town.Fill(2)),
        .. Walk("town-3", static town => town.Fill(3)),
        .. Walk("town-damaged", static town => town.Fill(1, health: 0.5f)),
        .. Walk("town-damaged-3", static town => town.Fill(3, health: 0.3f)),
        .. Walk("town-fallen", static town => town.Fill(1, health: 0, "Destroyed")),
        .. Walk("town-fallen-3", static town => town.Fill(3, health: 0, "Destroyed")),
        .. Walk("town-rising", static town => town.Fill(0, health: 0, "InConstruction")),
        .. Walk("town-growing", static town => town.Fill(1, health: 1, "InConstruction")),
        .. Walk("town-hit", static town => town.StrikeAfter(1, share: 0.1f)),
        .. Walk("town-falling", static town => town.StrikeAfter(1, share: 1)),
        Page("window-tower", 0, static town => town.TellAbout("tower-right-1")),
        Page("window-bath-house", 0, static town => town.TellAbout("unit_return-1")),
        Page("town-at-work", BuildingKinds.Of(DataStrings.Structures.archery).StandsAt!.Value, static town => town.PutToWork()),
        Page("trades", 0, static town => town.Gather()),
        Page("harvest-grove", HarvestValues.Grove, static town => town.Fill(1)),
        Page("harvest-oak", HarvestValues.AcornHeaps[0].To - 4, static _ => { }),
        Page("harvest-mound", HarvestValues.Mound, static _ => { }),
    ];

    /// <summary>
    /// Repeats one state of the town at five places: "town-1" stands at 0, "town-1-left" at -30 and
    /// "town-1-far-right" at 48.
    /// </summary>
    static SceneDefinition[] Walk(string name, Action<OpenTown> prepare) =>
    [
        Page(name, 0, prepare), Page(name + "-left", WallLeft, prepare), Page(name + "-right", WallRight, prepare),
        Page(name + "-far-left", FarLeft, prepare), Page(name + "-far-right", FarRight, prepare),
    ];

    static SceneDefinition Page(string name, float x, Action<OpenTown> prepare) => new(name, scene =>
    {
        // The constructor runs before these two values are set, so it cannot use them. They are
        // first needed in OnCreated and later.
        var page = new OpenTown { heroX = x, prepare = prepare };
        foreach (var root in page.Roots) scene.Add(root);
    });

    /// <summary>Saves all buildings in one state, before a scene reads them.</summary>
    public static void Fill(UserDataAccessService data, Town town, int level, float health = 1, string? status = null)
    {
        var map = data.GetMapData("map-1")!;
        foreach (var building in town.Buildings)
        {
            var identity = building.Require<BuildingInitializer>();
            var config = data.configs.GetStrucutureConfig(identity.structureConfigID)!;
            // A building without a saved record gets a new one at its present position, so this
            // works on empty data as well as on data already filled.
            var record = map.structures.findStructureByID(identity.structureID)
                ?? map.structures.initNewSructureData(
                    config, identity.structureID, identity.structureConfigID, building.Position.X, identity.structureInitType);
            // At level 0 the hall only gets its record and keeps the values found there, while the
            // other buildings are set to level 0.
            if (building == town.MainHall && level == 0) continue;
            // Limited to the levels the building has a look for: level 3 on a building with two
            // looks is saved as 2.
            record.level = Math.Min(level, building.VisualStates.Length);
            // Level 0 borrows the health of level 1. The fraction is cut off, so 0.5 of 125 is
            // saved as 62.
            record.hp = (int)(health * config.getLevelDataOfStructure(Math.Max(record.level, 1))!.max_hp);
            // A given status wins. Otherwise the health decides: 0.5 gives "Repearing" and 1 gives
            // "Idle".
            record.status = status ?? (health < 1 ? "Repearing" : "Idle");
        }
    }

    sealed class OpenTown : Component
    {
        public required float heroX;
        public required Action<OpenTown> prepare;

        readonly PageUser _user = new();
        readonly Town _town = new();
        readonly Troop _troop = new();
        readonly ResourceCounters _counters = new();
        readonly SettingsWindow _settings = new();
        readonly Player _hero;
        readonly LevelHud _hud;

        /// <summary>
        /// The rules and the display need each other. The rules come first, the display takes its
        /// actions from them, and ShowIn then hands the finished windows back to the rules.
        /// </summary>
        public OpenTown()
        {
            _hero = _troop.Player;
            _troop.SettleIn(_town);
            var rules = new LevelRules(_hero, _town.HallLine, _town.LeftHallLine, _town.RightHallLine);
            var hud = _hud = new LevelHud(rules.Waves, rules.BigWaves, rules.SkipNight, rules.ReturnToMeta);
            rules.ShowIn(hud.Windows, hud.Question);
            var harvest = new Harvest();
            var surroundings = new Surroundings(rules, -170, 170, [.. _town.Grounds, .. harvest.Grounds]);
            Roots =
            [
                _user.Root, _counters.Root, _settings.Root, AdvertWindow.Build(), .. rules.Roots, .. hud.Roots, .. surroundings.Roots,
                .. _town.Roots, .. new TownPanels(_town).Roots, .. harvest.Roots, .. _troop.Roots, HallGarden.Build(),
                FarWork.Build(_hud.Windows.gameplayCanvas),
                new SceneObject("Page") { Components = { this } },
            ];
        }

        public SceneObject[] Roots { get; }

        public void Fill(int level, float health = 1, string? status = null) => TownPage.Fill(_user.Data, _town, level, health, status);

        /// <summary>Hits each building except for the town hall, because the day would end with it.</summary>
        public void StrikeAfter(float seconds, float share)
        {
            // The buildings are saved whole first, and the blow falls later on the live ones. It
            // is measured by each building's own maximum, so a share of 1 deals its full health
            // and 0.1 a tenth.
            Fill(1);
            Delay(seconds, () =>
            {
                foreach (var building in _town.Buildings)
                    if (building != _town.MainHall)
                        building.ReceiveDamage(building.integrity.maxHp * share, DamageType.Crushing);
            });
        }

        public void TellAbout(string building)
        {
            Fill(3);
            // Replaces the place given by the page. This is in time because the action runs in
            // OnCreated, while the hero is moved only after OnFirstRun.
            heroX = _town[building].Position.X;
            // Waits longer than the 0.1 seconds after which the hero is moved, so he already
            // stands at the building when its window opens.
            Delay(0.5f, () => _hud.Windows.ShowBuildingInfo(_town[building]));
        }

        /// <summary>Sends a worker to each workplace.</summary>
        public void PutToWork()
        {
            Fill(1);
            Delay(0.3f, () =>
            {
                foreach (var workplace in _town.Buildings.OfType<ProductionBase>())
                {
                    var pig = _troop.Units.spawner.CreateAndSpawnUnit(DataStrings.Units.woodcutter, workplace.Position.X)!;
                    // A worker who is taken in disappears from view. One who is refused stays
                    // visible at the workplace.
                    if (workplace.tryAssignRecruit(pig, static () => { })) pig.Object.SetActive(false);
                }
            });
        }

        /// <summary>Creates one pig of each trade, side by side.</summary>
        public void Gather() => Delay(0.3f, () =>
        {
            // Centres the row on 0: five trades would stand at -4.8, -2.4, 0, 2.4 and 4.8.
            for (var i = 0; i < Trades.All.Length; i++)
                _troop.Units.spawner.CreateAndSpawnUnit(Trades.All[i].Id, (i - (Trades.All.Length - 1) / 2f) * 2.4f);
        });

        GameMapDataAccessor Map => _user.Data.GetMapData("map-1")!;

        protected override void OnCreated()
        {
            // Must come before the action, which changes single records on top of these defaults.
            // The current try of the set is also read only after this call.
            Map.SetDefaultProgress(_user.Data.configs.getMapConfigData("map-1")!, _user.Data);
            var day = _user.Data.tryGetSetData("map-1", "set-1")!.progress.curren_set_try!;
            (day.skip_day, day.barricade_revived) = (false, true);
            prepare(this);
        }

        protected override void OnFirstRun()
        {
            _counters.Interface.Initialize();
            _settings.Settings.Initialize();
            // Remembered before the delay to tell whether the hero has been moved meanwhile. From
            // a start at 0, a hero now at 0.5 is sent to heroX, and one at 20 stays.
            var start = _hero.Position.X;
            Delay(0.1f, () =>
            {
                // Keeps the hero where an option of the command line has put him.
                if (MathF.Abs(_hero.Position.X - start) < 1) _hero.movement.Position = new(heroX, Landscape.Ground, 0);
            });
        }
    }
}
