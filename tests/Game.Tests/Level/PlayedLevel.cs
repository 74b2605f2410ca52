using System.Numerics;
using Fenholt.Buildings;
using Fenholt.Data;
using Fenholt.Effects;
using Fenholt.Enemies;
using Fenholt.Engine;
using Fenholt.Level;
using Fenholt.Scenes;
using Fenholt.Services;
using Fenholt.Startup;
using Fenholt.Tests.Enemies;
using Fenholt.UI;
using Fenholt.Units;

namespace Fenholt.Tests.Level;

/// <summary>A level with its real rules, hero and enemies, and of the town only its lines and its hall.</summary>
sealed class PlayedLevel : IDisposable
{
    public const float LeftWall = -36, RightWall = 46;

    readonly AmbientMusicSys _ambience = new();
    readonly SceneLoaderService _loader = new();
    readonly Adverts _adverts = new();
    DefenceLine[] _walls = [];

    public PlayedLevel(Action<SetTryProgressData>? prepare = null)
    {
        var map = Data.GetMapData("map-1")!;
        map.SetDefaultProgress(Data.configs.getMapConfigData("map-1")!, Data);
        (Try.difficultyMultiplier, Try.skip_day) = (1, false);
        prepare?.Invoke(Try);
        World = new World(new WorldOptions
        {
            Seed = 1,
            Scenes = [new("Level", Build), new("MetaScene", _ => { })],
            Install = bindings =>
            {
                bindings.Bind(Data);
                bindings.Bind(_ambience);
                bindings.Bind(_loader);
                bindings.Bind<IRewardedAdsController>(_adverts);
                bindings.Bind(new PopupCreator());
                bindings.Bind<PlayerControls>().Eagerly();
            },
        });
        CollisionLayers.Apply(World.Physics.Layers);
        _ambience._musicSource = new AudioSource();
        World.Scenes.Lasting.Add(new SceneObject("App") { Components = { _ambience._musicSource, _ambience, _loader } });
        Load();
    }

    public World World { get; }
    public UserDataAccessService Data { get; } = Battlefield.ShippedNumbers();
    public SetTryProgressData Try => Data.tryGetSetData("map-1", "set-1")!.progress.curren_set_try!;
    public HeroDataAccessor HeroRecord => Data.progress.getCurrentChoosedHero()!;

    /// <summary>What the balance table sends in the night of the current day.</summary>
    public WaveDataAccessor[] ComingWaves => [.. Data.configs.getDayConfigData("map-1", "set-1", Try.day_num)!.waves.Values];

    public LevelRules Rules { get; private set; } = null!;
    public Player Hero { get; private set; } = null!;
    public Windows Shown { get; private set; } = null!;
    public DayNightCycle Day => Rules.Day;

    public IEnumerable<Enemy> Enemies => World.Scenes.Active.FindAll<Enemy>().Where(enemy => enemy.health > 0);

    public void Load()
    {
        World.Scenes.Load("Level");
        World.Step(0);
        foreach (var wall in _walls) Rules.GameManager.AddDefenceLine(wall);
    }

    public void Run(float seconds) => World.Run(seconds);

    public bool RunUntil(Func<bool> isSo, float limit)
    {
        for (var left = limit; left > 0 && !isSo(); left -= TestLevel.Frame) World.Step(TestLevel.Frame);
        return isSo();
    }

    public void GoToHour(int hour)
    {
        Day.dayTime = new DayTime(Day.dayTime.D, hour, 0, 0);
        Run(0.1f);
    }

    public void Dispose() => World.Dispose();

    void Build(Scene scene)
    {
        var hero = Templates.Hero.Build();
        Hero = hero.Require<Player>();
        var hall = Line("hall", 0);
        _walls = [Line("left", LeftWall), Line("right", RightWall)];
        Rules = new LevelRules(Hero, hall);
        Rules.ShowIn(Shown = new Windows(), QuestionWindow.Build("", "", ""));
        foreach (var root in Rules.Roots) scene.Add(root);
        var upgrades = new UpgradesManager();
        scene.Add(new SceneObject("Town")
        {
            Components = { new TownHallModule(), upgrades, new UpgradeInstaller { upgradesManager = upgrades } },
            Children = { hall.Object, _walls[0].Object, _walls[1].Object },
        });
        scene.Add(new SceneObject("Windows") { Components = { Shown }, Children = { Rules.RestoreOffer.modal.Object } });
        scene.Add(Templates.MainCamera.Build());
        scene.Add(hero);
    }

    static DefenceLine Line(string id, float x) =>
        new SceneObject(id) { Position = new Vector3(x, -4, 0), Components = { new DefenceLine { defenceLineId = id } } }.Require<DefenceLine>();

    /// <summary>Remembers what the player was shown, and answers for him when told to.</summary>
    public sealed class Windows : GameUIController
    {
        public Action<int>? Collect { get; private set; }
        public float Xp { get; private set; }
        public Action? Accept { get; private set; }
        public Action? Revive { get; private set; }

        public override void ShowWinForm(
            Action<int> givePrizeCallback, IReadOnlyDictionary<string, ResourceDataAccessor> reward, float rewardModifier, float xp) =>
            (Collect, Xp) = (givePrizeCallback, xp);

        public override void ShowLooseForm(Action resetProgress, Action? reviveAction) => (Accept, Revive) = (resetProgress, reviveAction);
    }

    sealed class Adverts : IRewardedAdsController
    {
        public bool IsRewardedVideoAvaliable(bool forceCheck) => true;

        public void ShowRewardedVideo(Action? onRewardCallback, Action? onCloseAdCallback, Action? onAdShowErrorCallback, bool forceShow) =>
            onRewardCallback?.Invoke();
    }
}
