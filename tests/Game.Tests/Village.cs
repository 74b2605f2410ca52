/*
 * Sets up a playable level from its rules, town and troop, and gives tests short commands to steer
 * it. The constructor prepares the saved data and the world and then calls Load, which makes the
 * scene through Build. From there time passes through Step, mostly by way of Run and RunUntil, and
 * Press and GoTo build on these. Village data can be handed to a following day, while the scene
 * and its objects are made anew.
 */
namespace Fenholt.Tests;

/// <summary>A new player's village with its rules, pigs and enemies, but without pictures and interface.</summary>
sealed class Village : IDisposable
{
    readonly SceneObject _music = ProgramSound.Music();
    readonly SceneLoaderService _loader = new();
    readonly bool _isPeaceful;
    bool _isOver;
    Action<Village>? _prepare;

    /// <param name="prepare">Changes the saved data before the level reads it.</param>
    public Village(Action<Village>? prepare = null) : this(prepare, yesterday: null, isPeaceful: false) { }

    Village(Action<Village>? prepare, Village? yesterday, bool isPeaceful)
    {
        (_prepare, _isPeaceful) = (prepare, isPeaceful);
        // The old world ends before the new one starts, but its data lives on in the new village.
        // Do not use yesterday's village after this.
        yesterday?.Dispose();
        Data = yesterday?.Data ?? Battlefield.ShippedNumbers();
        // Default progress is written only for a new player. On a continued village it would
        // overwrite what the day before had saved.
        if (yesterday is null) Map.SetDefaultProgress(Data.configs.getMapConfigData("map-1")!, Data);
        (Try.difficultyMultiplier, Try.skip_day) = (1, false);
        // The bindings need Data, so it is set first. The fixed seed keeps random choices from
        // differing between runs.
        World = new World(new WorldOptions
        {
            Seed = 1,
            Language = English.Language,
            Scenes = [new("Level", Build), new("MetaScene", _ => { })],
            Install = bindings =>
            {
                bindings.Bind(Data);
                bindings.Bind(_music.Require<AmbientMusicSys>());
                bindings.Bind(_loader);
                bindings.Bind(Host);
                bindings.Bind<IRewardedAdsController>(new Adverts());
                bindings.Bind(new PopupCreator());
                bindings.Bind<PlayerControls>().Eagerly();
            },
        });
        // Layers and damage modifiers have to be ready before Load builds the level and plays its
        // first step.
        CollisionLayers.Apply(World.Physics.Layers);
        DamageModifierController.Initialize(Data);
        World.Scenes.Lasting.Add(new SceneObject("App") { Components = { _loader }, Children = { _music } });
        Load();
    }

    public World World { get; }
    public AppHost Host { get; } = new("", "");
    public UserDataAccessService Data { get; }
    public GameMapDataAccessor Map => Data.GetMapData("map-1")!;
    public SetTryProgressData Try => Data.tryGetSetData("map-1", "set-1")!.progress.curren_set_try!;
    public HeroDataAccessor HeroRecord => Data.progress.getCurrentChoosedHero()!;

    public int Coins
    {
        get => Data.resources.tryGetResourceCount(DataStrings.Resources.coins);
        set => Data.resources.getResource(DataStrings.Resources.coins)!.value = value;
    }

    /// <summary>The waves in the balance table for the night of the current day.</summary>
    public WaveDataAccessor[] ComingWaves => [.. Data.configs.getDayConfigData("map-1", "set-1", Try.day_num)!.waves.Values];

    public LevelRules Rules { get; private set; } = null!;
    public Town Town { get; private set; } = null!;
    public Troop Troop { get; private set; } = null!;
    public Windows Shown { get; private set; } = null!;
    public TwoOptionsModal Question { get; private set; } = null!;
    public Player Hero => Troop.Player;
    public RecruitmentSystem Squad => Hero.recruitSystem;
    public DayNightCycle Day => Rules.Day;
    public GameManager Game => Rules.GameManager;
    /// <summary>
    /// Resolved from the active scene on each call, so after another Load it is the new scene's
    /// bus.
    /// </summary>
    public GameEventBus Bus => World.Scenes.Active.Container.Resolve<GameEventBus>();

    public IEnumerable<Enemy> Enemies => World.Scenes.Active.FindAll<Enemy>().Where(enemy => enemy.Health > 0);
    /// <summary>
    /// Finds inactive units too, and throws if no unit or more than one has the id.
    /// </summary>
    public UnitObject this[string id] => World.Scenes.Active.FindAll<UnitObject>(includeInactive: true).Single(unit => unit.unitID == id);

    /// <summary>Creates a village without waves. The first two pigs stand on the left and the right of the town hall, away from the fire.</summary>
    /// <param name="yesterday">The village of the day before, which this one continues. Null: the first day of a new player.</param>
    public static Village InPeace(Action<Village>? prepare = null, Village? yesterday = null)
    {
        var village = new Village(
            village =>
            {
                // A continued village keeps the places its pigs were saved at. The caller's
                // changes come afterwards and can override these.
                if (yesterday is null) (village.Map.units.getAll()["woodcutter1"].x_pos, village.Map.units.getAll()["woodcutter2"].x_pos) = (-15, 6);
                prepare?.Invoke(village);
            },
            yesterday,
            isPeaceful: true);
        village.Run(0.1f);
        return village;
    }

    /// <summary>Like <see cref="InPeace"/>, with the hero so far away that enemies and pigs ignore him.</summary>
    public static Village WithoutHero(Action<Village>? prepare = null, Village? yesterday = null)
    {
        var village = InPeace(prepare, yesterday);
        village.Hero.movement.Position = new(200, -4, 0);
        return village;
    }

    /// <summary>
    /// Builds the level afresh from the current data. Rules are new each time, so a peaceful
    /// village must switch the waves off after every load.
    /// </summary>
    public void Load()
    {
        World.Scenes.Load("Level");
        World.Step(0);
        if (_isPeaceful) Rules.WaveList.Enabled = false;
    }

    /// <summary>The saved data of a building. Created if it does not exist.</summary>
    public UserStructureDataAccessor Save(string id, int level, int hp, string status, int seconds = 0)
    {
        // Changes the record alone, not the building that stands in the scene. Within prepare this
        // is early enough for the level to read it.
        var identity = Town[id].Require<BuildingInitializer>();
        var record = Map.structures.findStructureByID(id)
            ?? Map.structures.initNewSructureData(null, id, identity.structureConfigID, 0, identity.structureInitType);
        (record.level, record.hp, record.status, record.build_time_remains) = (level, hp, status, seconds);
        return record;
    }

    public void Save() => Bus.PostEvent(new SaveStateEvent());

    public int Tools(InstrumentForUnit tool) => Map.intstruments_for_units.GetResourceAmount(tool);

    /// <summary>Adds a unit to those that every village has at the start.</summary>
    public UnitObject Spawn(string type, float x) => Troop.Units.spawner.CreateAndSpawnUnit(type, x)!;

    public Enemy Send(string id, float x, float health = 0)
    {
        // Takes an enemy from the pool instead of waiting for a wave. A health of 0 or less leaves
        // the enemy's own value.
        var enemy = World.Scenes.Active.Find<ObjectPool>()!.GetPooledObject(id)!;
        enemy.Object.SetActive(true);
        enemy.Position = new Vector3(x, -4, 0);
        if (health > 0) enemy.Health = health;
        return enemy;
    }

    public void GoTo(float x)
    {
        Hero.movement.Position = new Vector3(x, -4, 0);
        Run(0.1f);
    }

    /// <summary>
    /// Unlike GoTo, this lets no time pass, so the game reacts only with the next step.
    /// </summary>
    public void StandBy(Building building) => Hero.movement.Position = building.Position;

    public void GoToHour(int hour)
    {
        // The clock jumps within the same day and the hours between are not played. Callers run on
        // so that pigs can reach their evening places.
        Day.dayTime = new DayTime(Day.dayTime.D, hour, 0, 0);
        Run(0.1f);
    }

    public void Press(Key key)
    {
        // A press takes 0.3 seconds of game time: 0.2 held and 0.1 after the release.
        World.Input.Press(key);
        Run(0.2f);
        World.Input.Release(key);
        Run(0.1f);
    }

    /// <summary>Answers "no" when the game asks whether to restore a fallen wall.</summary>
    public void Step()
    {
        // A question that opens in one step is answered at the start of the next, so it cannot
        // stop a longer run.
        if (Question.Object.Active) Question.NoButton.onClick.Invoke();
        World.Step(TestLevel.Frame);
    }

    public void Run(float seconds) => RunUntil(static () => false, seconds);

    public bool RunUntil(Func<bool> isSo, float limit)
    {
        // The limit is rounded to whole frames. The condition is tested before each step and once
        // more at the end, so success in the last frame counts, and a condition that already holds
        // costs no time. It can be called twice for the same frame and should change nothing.
        for (var left = (int)MathF.Round(limit / TestLevel.Frame); left > 0 && !isSo(); left--) Step();
        return isSo();
    }

    public void Dispose()
    {
        // A village continued by another has already been disposed of when its own using block
        // ends, so the second call must do nothing.
        if (!_isOver) World.Dispose();
        _isOver = true;
    }

    /// <summary>
    /// Town and Troop are created before prepare runs, so that it can look up buildings and pigs'
    /// records. Their roots enter the scene only afterwards.
    /// </summary>
    void Build(Scene scene)
    {
        (Town, Troop, Shown) = (new Town(), new Troop(), new Windows());
        Rules = new LevelRules(Hero, Town.HallLine, Town.LeftHallLine, Town.RightHallLine);
        Question = QuestionWindow.Build("The wall is down", "Restore it", "Leave it");
        Rules.ShowIn(Shown, Question);
        _prepare?.Invoke(this);
        // The changes apply once. A second Load must not write them over progress made in the
        // meantime.
        _prepare = null;
        SceneObject[] windows = [new("Windows") { Components = { Shown } }, Question.Object, Templates.MainCamera.Build()];
        foreach (var root in Rules.Roots.Concat(Town.Roots).Concat(Troop.Roots).Concat(windows)) scene.Add(root);
        if (_isPeaceful) return;
        foreach (var root in new Wilds(Rules).Roots) scene.Add(root);
    }

    /// <summary>Records the windows that the player would see, and lets tests answer them.</summary>
    public sealed class Windows : GameUIController
    {
        public Action<int>? Collect { get; private set; }
        public float Xp { get; private set; }
        public Action? Accept { get; private set; }
        public Action? Revive { get; private set; }
        public LooseType? Loss { get; private set; }

        /// <summary>
        /// Only keeps the callback, so the prize is not paid out until a test invokes Collect.
        /// </summary>
        public override void ShowWinForm(
            Action<int> givePrizeCallback, IReadOnlyDictionary<string, ResourceDataAccessor> reward, float rewardModifier, float xp) =>
            (Collect, Xp) = (givePrizeCallback, xp);

        public override void ShowLooseForm(LooseType loss, Action resetProgress, Action? reviveAction) =>
            (Loss, Accept, Revive) = (loss, resetProgress, reviveAction);
    }

    sealed class Adverts : IRewardedAdsController
    {
        public bool IsRewardedVideoAvaliable(bool forceCheck) => true;

        /// <summary>
        /// Grants the reward at once, with no waiting, and calls neither the close nor the error
        /// callback.
        /// </summary>
        public void ShowRewardedVideo(Action? onRewardCallback, Action? onCloseAdCallback, Action? onAdShowErrorCallback, bool forceShow) =>
            onRewardCallback?.Invoke();
    }
}
