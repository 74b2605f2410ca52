/*
 * Builds a playable level without pictures and gives tests direct access to its parts. The
 * constructor prepares the progress, creates the world and loads the level, and Build wires up a
 * new town, troop, rules and windows at each load. Step, Run, RunUntil and GoToHour move the time
 * on. Windows keeps the callbacks of the shown forms, so that a test can look at them and answer
 * when it wants.
 */
namespace Fenholt.Tests;

/// <summary>A level with its real rules, town, troop and enemies, but nothing to look at.</summary>
sealed class PlayedLevel : IDisposable
{
    readonly SceneObject _music = ProgramSound.Music();
    readonly SceneLoaderService _loader = new();
    readonly Adverts _adverts = new();

    public PlayedLevel(Action<SetTryProgressData>? prepare = null)
    {
        var map = Data.GetMapData("map-1")!;
        // Has to come first, because Try has nothing to return before the progress exists.
        map.SetDefaultProgress(Data.configs.getMapConfigData("map-1")!, Data);
        (Try.difficultyMultiplier, Try.skip_day) = (1, false);
        // Runs after the defaults and before the level is built, so the level already starts with
        // what the test sets here.
        prepare?.Invoke(Try);
        World = new World(new WorldOptions
        {
            Seed = 1,
            Language = English.Language,
            Scenes = [new("Level", Build), new("MetaScene", _ => { })],
            Install = bindings =>
            {
                // The same object that the tests read, so whatever the rules write shows up in Try
                // and HeroRecord.
                bindings.Bind(Data);
                bindings.Bind(_music.Require<AmbientMusicSys>());
                bindings.Bind(_loader);
                bindings.Bind<IRewardedAdsController>(_adverts);
                bindings.Bind(new PopupCreator());
                bindings.Bind<PlayerControls>().Eagerly();
            },
        });
        CollisionLayers.Apply(World.Physics.Layers);
        // The loader and the music outlast a scene, while everything made in Build is replaced at
        // each load.
        World.Scenes.Lasting.Add(new SceneObject("App") { Components = { _loader }, Children = { _music } });
        Load();
    }

    public World World { get; }
    public UserDataAccessService Data { get; } = Battlefield.ShippedNumbers();
    public SetTryProgressData Try => Data.tryGetSetData("map-1", "set-1")!.progress.curren_set_try!;
    public HeroDataAccessor HeroRecord => Data.progress.getCurrentChoosedHero()!;

    /// <summary>What the balance table sends in the night of the current day.</summary>
    public WaveDataAccessor[] ComingWaves => [.. Data.configs.getDayConfigData("map-1", "set-1", Try.day_num)!.waves.Values];

    /// <summary>
    /// Filled by Build, from here to Question. A reference taken before Load belongs to the old
    /// level afterwards.
    /// </summary>
    public LevelRules Rules { get; private set; } = null!;
    public Town Town { get; private set; } = null!;
    public Player Hero { get; private set; } = null!;
    public Windows Shown { get; private set; } = null!;
    public TwoOptionsModal Question { get; private set; } = null!;
    public DayNightCycle Day => Rules.Day;

    /// <summary>
    /// Dead enemies can still be in the scene, so they are filtered out by their health.
    /// </summary>
    public IEnumerable<Enemy> Enemies => World.Scenes.Active.FindAll<Enemy>().Where(enemy => enemy.health > 0);

    public void Load()
    {
        World.Scenes.Load("Level");
        World.Step(0);
    }

    /// <summary>Leaves fallen walls lying.</summary>
    public void Step()
    {
        // An open question pauses the game, and waiting would lead nowhere. A test that wants to
        // answer it has to step the World itself.
        if (Question.Object.Active) Question.NoButton.onClick.Invoke();
        World.Step(TestLevel.Frame);
    }

    public void Run(float seconds) => RunUntil(static () => false, seconds);

    public bool RunUntil(Func<bool> isSo, float limit)
    {
        // Counts whole frames, so rounding errors do not add up over a long run. The condition is
        // asked before each frame and once more at the end.
        for (var left = (int)MathF.Round(limit / TestLevel.Frame); left > 0 && !isSo(); left--) Step();
        return isSo();
    }

    public void GoToHour(int hour)
    {
        // Keeps the day and changes only the hour. The short run afterwards lets the rules notice
        // the new time.
        Day.dayTime = new DayTime(Day.dayTime.D, hour, 0, 0);
        Run(0.1f);
    }

    public void Dispose() => World.Dispose();

    void Build(Scene scene)
    {
        // The troop and the town come first, since the rules need the hero and the lines of the
        // halls. The rules in turn are needed by the wilds.
        var troop = new Troop();
        (Town, Hero, Shown) = (new Town(), troop.Player, new Windows());
        Rules = new LevelRules(Hero, Town.HallLine, Town.LeftHallLine, Town.RightHallLine);
        Question = QuestionWindow.Build("The wall is down", "Restore it", "Leave it");
        Rules.ShowIn(Shown, Question);
        SceneObject[] windows = [new("Windows") { Components = { Shown } }, Question.Object, Templates.MainCamera.Build()];
        // Added last, when all parts know each other.
        foreach (var root in Rules.Roots.Concat(Town.Roots).Concat(troop.Roots).Concat(new Wilds(Rules).Roots).Concat(windows)) scene.Add(root);
    }

    /// <summary>Remembers what the player was shown, and answers for him when told to.</summary>
    public sealed class Windows : GameUIController
    {
        /// <summary>
        /// Null until the form of a won day is shown, so tests can recognize the victory by it. The
        /// same goes for Accept and a loss.
        /// </summary>
        public Action<int>? Collect { get; private set; }
        public float Xp { get; private set; }
        public Action? Accept { get; private set; }
        public Action? Revive { get; private set; }

        public override void ShowWinForm(
            Action<int> givePrizeCallback, IReadOnlyDictionary<string, ResourceDataAccessor> reward, float rewardModifier, float xp) =>
            (Collect, Xp) = (givePrizeCallback, xp);

        /// <summary>
        /// The revive action is null when no revival is offered.
        /// </summary>
        public override void ShowLooseForm(LooseType loss, Action resetProgress, Action? reviveAction) => (Accept, Revive) = (resetProgress, reviveAction);
    }

    sealed class Adverts : IRewardedAdsController
    {
        public bool IsRewardedVideoAvaliable(bool forceCheck) => true;

        /// <summary>
        /// Pays the reward at once, as if the video had been watched. The callbacks for closing and
        /// for errors are not called.
        /// </summary>
        public void ShowRewardedVideo(Action? onRewardCallback, Action? onCloseAdCallback, Action? onAdShowErrorCallback, bool forceShow) =>
            onRewardCallback?.Invoke();
    }
}
