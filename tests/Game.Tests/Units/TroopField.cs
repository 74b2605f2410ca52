/*
 * Builds a whole level around a new player's data and lets a test drive it with keys and game
 * time. The constructor first writes the default progress, then lets the caller change it, and
 * then creates the rules and the world from it. Afterwards the tests spawn units or enemies, move
 * the hero or the clock, and run the world until they can check a result. Helpers that change the
 * position or the hour run a short time themselves. Disposing the field disposes its world.
 */
namespace Fenholt.Tests;

/// <summary>A new player's settlement with its hero and his pigs, as a level puts them together; nobody attacks it unless told to.</summary>
sealed class TroopField : IDisposable
{
    /// <summary>
    /// The same object is bound as a service and placed among the roots, so it is built once and
    /// kept.
    /// </summary>
    readonly SceneObject _music = ProgramSound.Music();

    public TroopField(Action<TroopField>? prepare = null)
    {
        Map.SetDefaultProgress(Data.configs.getMapConfigData("map-1")!, Data);
        Try.skip_day = false;
        // One on each side of the town hall, and none of them at the fire.
        (Map.units.getAll()["woodcutter1"].x_pos, Map.units.getAll()["woodcutter2"].x_pos) = (-15, 6);
        // Records changed here are in place before the world is built. World and Rules are still
        // null at this point, so the callback can use Data, Map, Try, Town and Troop, but cannot
        // spawn or run anything.
        prepare?.Invoke(this);
        Rules = new LevelRules(Troop.Player, Town.HallLine, Town.LeftHallLine, Town.RightHallLine);
        Rules.ShowIn(new Windows(), QuestionWindow.Build("", "", ""));
        World = TestLevel.With(
            bindings =>
            {
                bindings.Bind(Data);
                bindings.Bind(_music.Require<AmbientMusicSys>());
                bindings.Bind(new SceneLoaderService());
                bindings.Bind<IRewardedAdsController>(new Adverts());
                bindings.Bind(new PopupCreator());
                bindings.Bind<PlayerControls>().Eagerly();
            },
            [.. Rules.Roots, .. Town.Roots, .. Troop.Roots, Templates.MainCamera.Build(), _music]);
        // The list is looked up and switched off after the scene has run for a moment. From then
        // on a test gets its enemies through Send.
        Run(0.1f);
        World.Scenes.Active.Find<WaveList>()!.Enabled = false;
    }

    public World World { get; }
    public Town Town { get; } = new();
    public Troop Troop { get; } = new();
    public LevelRules Rules { get; }
    public UserDataAccessService Data { get; } = Battlefield.ShippedNumbers();
    public GameMapDataAccessor Map => Data.GetMapData("map-1")!;
    public SetTryProgressData Try => Data.tryGetSetData("map-1", "set-1")!.progress.curren_set_try!;
    public RecruitmentSystem Squad => Troop.Player.recruitSystem;

    /// <summary>
    /// Finds inactive units, too. Single throws if the id is missing or occurs twice.
    /// </summary>
    public UnitObject this[string id] => World.Scenes.Active.FindAll<UnitObject>(includeInactive: true).Single(unit => unit.unitID == id);

    public UnitObject Spawn(string type, float x) => Troop.Units.spawner.CreateAndSpawnUnit(type, x)!;

    public Enemy Send(string id, float x, float health = 0)
    {
        var enemy = World.Scenes.Active.Find<ObjectPool>()!.GetPooledObject(id)!;
        enemy.Object.SetActive(true);
        enemy.Position = new Vector3(x, -4, 0);
        // Zero or less keeps the health that the enemy has from the pool. Tests pass 1e6f for an
        // enemy that outlasts their blows.
        if (health > 0) enemy.health = health;
        return enemy;
    }

    public void Save() => World.Scenes.Active.Container.Resolve<GameEventBus>().PostEvent(new SaveStateEvent());

    public void GoTo(float x)
    {
        // The hero is set down at x without walking there, so what lies between does not meet him.
        Troop.Player.movement.Position = new Vector3(x, -4, 0);
        Run(0.1f);
    }

    public void GoToHour(int hour)
    {
        // The clock jumps, so the hours between are not played.
        Rules.Day.dayTime = new DayTime(0, hour, 0, 0);
        Run(0.1f);
    }

    public void Press(Key key)
    {
        // A press takes 0.3 seconds of game time. The time after the release lets the game see the
        // key up, so that a second press of the same key counts as a new one.
        World.Input.Press(key);
        Run(0.2f);
        World.Input.Release(key);
        Run(0.1f);
    }

    public void Run(float seconds) => World.Run(seconds);

    public bool RunUntil(Func<bool> isSo, float limit)
    {
        // The condition is tested before each frame, so no time passes if it already holds. It is
        // evaluated once more for the result and should therefore change nothing itself.
        for (var left = limit; left > 0 && !isSo(); left -= TestLevel.Frame) World.Step(TestLevel.Frame);
        return isSo();
    }

    public void Dispose() => World.Dispose();

    /// <summary>
    /// Leaves out the form for a lost game, so that a defeat needs no window.
    /// </summary>
    sealed class Windows : GameUIController
    {
        public override void ShowLooseForm(LooseType loss, Action resetProgress, Action? reviveAction) { }
    }

    /// <summary>
    /// Reports no video as available and calls none of the callbacks, so nothing can wait for a
    /// reward here.
    /// </summary>
    sealed class Adverts : IRewardedAdsController
    {
        public bool IsRewardedVideoAvaliable(bool forceCheck) => false;
        public void ShowRewardedVideo(Action? onRewardCallback, Action? onCloseAdCallback, Action? onAdShowErrorCallback, bool forceShow) { }
    }
}
