namespace Fenholt.Tests;

/// <summary>
/// Plays from the menu to the map, through a day and back, repeatedly until it is killed. It prints what the player
/// has according to the game. These numbers never become smaller.
/// </summary>
sealed class PlayingProgram(GameSession game, int start)
{
    const int PriceOfGem = 5;
    const float HarderEachSet = 1.1f;

    string _told = "";

    UserDataAccessService User => game.World.Container.Resolve<UserDataAccessService>();

    /// <param name="start">The number of this start. Each one is a day later than the one before, so that there is a new gift.</param>
    public static void Run(string folder, int start)
    {
        using var game = new GameSession(new GameSetup { DataFolder = folder, Clock = new LaterClock(TimeSpan.FromHours(25 * start)) });
        new PlayingProgram(game, start).Play();
    }

    /// <returns>Whether nothing of the earlier line is missing now.</returns>
    public static bool HasAll(string now, string before) => Numbers(now).Zip(Numbers(before)).All(static pair => pair.First >= pair.Second);

    void Play()
    {
        GoTo(SceneNames.Menu, () => game.Open(GameSession.FirstScene));
        User.getUserSettings().music_volume = -start;
        Run(0.3f);
        for (GoTo(SceneNames.Meta); ; GoTo(SceneNames.Meta, Find<WinWindows>().Return))
        {
            Run(0.3f);
            // The previous program was killed during an evening.
            if (Find<WinWindows>() is { } evening) evening.Return();
            while (Find<DailyRewardsManager>() is null) Step();
            if (Find<DailyRewardsManager>() is var gifts && gifts._claimButton.Interactable) gifts._claimButton.onClick.Invoke();
            Run(0.3f);
            if (User.resources.tryDecreaseResourceCount("coins", PriceOfGem)) User.resources.tryIncreaseResourceCount("gems", 1);
            Run(0.3f);
            GoTo(SceneNames.Level, Find<LevelManager>().StartDay);
            Run(0.3f);
            Find<LevelProgressStateHandler>().invokeWin();
            Run(2);
            Find<WinWindows>().defaultWinWindow.nextButton.onClick.Invoke();
            Run(2);
        }
    }

    T Find<T>() where T : Component => game.World.Scenes.Active.Find<T>(includeInactive: true)!;

    void GoTo(string scene) => GoTo(scene, () => game.Open(scene));

    void GoTo(string scene, Action leave)
    {
        leave();
        while (game.World.Scenes.Open is not [{ Name: var name }] || name != scene) Step();
    }

    void Run(float seconds)
    {
        for (var left = seconds; left > 0; left -= 1 / 60f) Step();
    }

    void Step()
    {
        game.StepPatiently();
        if (game.World.Container.TryResolve<UserDataAccessService>() is not { initialized: true } user) return;
        // What the player gains in a day counts only when the day is decided.
        var village = user.saving.dataWillSaveOnExit ? Village(user) : _told.Split(" music ")[0];
        var told = $"{village} music {-user.getUserSettings().music_volume}";
        if (told == _told || village == "") return;
        _told = told;
        Console.WriteLine(told);
    }

    static string Village(UserDataAccessService user)
    {
        var (days, gems) = (user.tryGetSetData("map-1", "set-1")!.progress.curren_set_try, user.resources.tryGetResourceCount("gems"));
        var sets = MathF.Round(MathF.Log(days?.difficultyMultiplier ?? 1) / MathF.Log(HarderEachSet));
        return $"days {sets * SetData.DayCount + (days?.day_num ?? 0)} gems {gems} fortune {user.resources.tryGetResourceCount("coins") + PriceOfGem * gems}";
    }

    static IEnumerable<float> Numbers(string told) => told.Split(' ').Where(static (_, i) => i % 2 == 1).Select(static number => float.Parse(number));

    sealed class LaterClock(TimeSpan later) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + later;
    }
}
