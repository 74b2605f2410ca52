/*
 * Ends the game at awkward moments and checks what the next start brings back. Kill drops the game
 * without saving, so whatever returns was written before. Quit saves, and StartToMenu calls it
 * first, which has no effect after Kill because no game is left. WinDay leads to the prize window
 * of an evening, and GoToMap ends the game and returns to the map scene, where an unfinished
 * evening goes on. The slow test does the same with a real process at random times.
 */
namespace Fenholt.Tests;

/// <summary>The player keeps everything that the game has shown him as his, however the program ends.</summary>
public sealed class KilledGameTests : IDisposable
{
    readonly Computer _computer = new();

    public void Dispose() => _computer.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Settings_are_saved_immediately_even_if_the_village_cannot_be_saved(bool isInLevel)
    {
        _computer.StartToMenu();
        // With saving prohibited even Quit cannot store the village, so the setting must have its
        // own way to the disk. In the other case Kill follows the assignment without a frame
        // between, so the assignment itself must save.
        if (isInLevel) _computer.User.saving.ProhibitDataSaving();
        _computer.User.getUserSettings().music_volume = AudioMixer.Silence;
        if (isInLevel) _computer.Quit();
        else _computer.Kill();

        _computer.StartToMenu();
        Assert.Equal(AudioMixer.Silence, _computer.User.getUserSettings().music_volume);
        // The stored value is not enough: the new game must also have passed it to the mixer.
        Assert.Equal(AudioMixer.Silence, _computer.World.Audio.GetVolume(SoundGroups.Music));
    }

    [Fact]
    public void A_won_day_and_its_prize_are_saved_before_the_prize_is_collected()
    {
        _computer.StartToMenu();
        _computer.Game.GoTo(SceneNames.Level);
        _computer.World.Scenes.Active.Find<LevelProgressStateHandler>()!.invokeWin();
        // Little more than one frame at 60 per second, so the save may not wait for the prize
        // window.
        _computer.Game.Run(0.02f);
        _computer.Kill();

        _computer.StartToMenu();
        // The prize of the first day is 29 coins and 5 gems, on top of the 50 and 10 of a new
        // player.
        Assert.Equal((1, 79, 15), (_computer.User.progress.current_active_day, _computer.Coins, _computer.User.resources.tryGetResourceCount("gems")));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_night_continues_at_nightfall_when_the_program_has_ended(bool isKilled)
    {
        _computer.StartToMenu();
        new TutorialSaveManager(_computer.User.preferences).SaveCompleteStateByDay(1);
        _computer.User.PrepareSetTry("map-1", "set-1").BeginDay(1);
        _computer.Game.GoTo(SceneNames.Level);
        _computer.User.resources.tryIncreaseResourceCount("coins", 7);
        // Passing nightfall saves the village with 50 + 7 coins. This is the state to which both
        // rounds must return.
        _computer.Game.GoToHour(18.5f);
        // The second time, the level itself starts with the night.
        for (var night = 0; night < 2; night++)
        {
            _computer.Game.Run(1);
            // These coins belong to the unfinished night and must be gone after the restart.
            // Neither the loss of focus nor an orderly quit may save them.
            _computer.User.resources.tryIncreaseResourceCount("coins", 100);
            _computer.World.TellFocus(false);
            _computer.Game.Run(1);
            if (isKilled) _computer.Kill();
            _computer.StartToMenu();
            _computer.Game.GoTo(SceneNames.Level);
            Assert.Equal((57, true, true), (_computer.Coins, Find<DayNightCycle>()!.IsNightfall, _computer.User.progress.CurrentTry!.day_clock > 0));
        }
    }

    [Fact]
    public void A_day_is_saved_at_the_end_if_the_disk_was_full_at_nightfall()
    {
        _computer.StartToMenu();
        new TutorialSaveManager(_computer.User.preferences).SaveCompleteStateByDay(1);
        _computer.User.PrepareSetTry("map-1", "set-1").BeginDay(1);
        _computer.Game.GoTo(SceneNames.Level);
        _computer.User.resources.tryIncreaseResourceCount("coins", 7);
        // A folder in the file's place fails every write, as a full disk does. The cloud is usually on the same disk.
        _computer.Game.Cloud.Connection.IsOnline = false;
        var (save, aside) = (_computer.SavePath, _computer.SavePath + ".aside");
        File.Move(save, aside);
        Directory.CreateDirectory(save);
        _computer.Game.GoToHour(18.5f);
        // Waits until the save at nightfall has really failed. Removing the folder earlier could
        // let it succeed.
        _computer.RunUntil(() => _computer.User.LastSaveFailed);
        Directory.Delete(save);
        File.Move(aside, save);
        // The place is free again, so this quit can make up for the failed save. It must store the
        // state at nightfall, with 57 coins and a running clock.
        _computer.Quit();

        _computer.StartToMenu();
        Assert.Equal((57, true), (_computer.Coins, _computer.User.progress.CurrentTry!.day_clock > 0));
    }

    [Fact]
    public void A_closed_night_can_be_continued_on_another_computer()
    {
        using var cloud = new TempFolder();
        using var away = new Computer { CloudFolder = cloud.Path, Player = "Ada" };
        (_computer.CloudFolder, _computer.Player) = (cloud.Path, "Ada");
        _computer.StartToMenu();
        _computer.User.PrepareSetTry("map-1", "set-1").BeginDay(1);
        _computer.Game.GoTo(SceneNames.Level);
        _computer.Game.GoToHour(18.5f);
        _computer.Game.Run(1);
        // Quitting brings the night to the shared cloud. Since away has never been started, it has
        // no save of its own and can get the day and its clock only from there.
        _computer.Quit();

        away.StartToMenu();
        Assert.Equal((1, true), (away.User.progress.current_active_day, away.User.progress.CurrentTry!.day_clock > 0));
    }

    /// <summary>Ends the game at each window of an evening, after everything that the player can pay for there.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_interrupted_evening_continues_at_the_same_window(bool isKilled)
    {
        WinDay(1, lessons: false);
        ComeBack(Prize);
        // The prize of 29 coins was given before the restart and must not be given again by the
        // window that returns.
        Assert.Equal(50 + 29, _computer.Coins);
        _computer.Game.Click(Find<WinWindows>()!.defaultWinWindow.showAd.Button);
        _computer.Game.Run(1);
        ComeBack(Prize);
        // The advertisement pays the prize a second time: 50 + 29 + 29 = 108. The restart before
        // this line must neither lose nor repeat it.
        Assert.Equal(50 + 2 * 29, _computer.Coins);
        _computer.Game.Click(Find<WinWindows>()!.defaultWinWindow.nextButton);

        AwaitWheel();
        ComeBack(Wheel);
        // Rolls once for coins and once for an advertisement. After each roll the restart must
        // show the same slots and the same price, or the player could improve his luck by
        // restarting.
        foreach (var roll in (Func<RouleteManager, Button?>[])[static wheel => wheel.rollCoin, static wheel => wheel.rollAd])
        {
            _computer.Game.Click(roll(Find<RouleteManager>()!)!);
            _computer.Game.Run(6);
            AwaitWheel();
            ComeBack(Wheel);
        }
        // The roll for an advertisement stays used up, although the game has been restarted since.
        Assert.False(Find<RouleteManager>()!.rollAd!.Interactable);
        _computer.Game.Click(Find<RouleteManager>()!.slots[1].SlotButton);
        Assert.Single(Talents());

        _computer.Game.Run(4);
        ComeBack(Perks);
        // The talent is chosen, so the evening must go on with the cards and not return to the
        // wheel.
        Assert.Null(Find<RouleteManager>());
        foreach (var roll in (Func<CardButtonActionPanel, Button>[])[static cards => cards.rollByDiamonds, static cards => cards.rollByAd])
        {
            _computer.Game.Click(roll(Find<CardManager>()!.ActionPanel));
            _computer.Game.Run(9);
            ComeBack(Perks);
        }
        Assert.False(Find<CardManager>()!.ActionPanel.rollByAd.Interactable);
        _computer.Game.Click(Find<PerkSpawner>()!.SpawnedCards[1]!.Animation.PickButton);
        _computer.Game.Run(1);
        ComeBack(Perks);
        // The chosen perk has survived the restart, and has not been applied twice.
        Assert.Single(_computer.User.progress.getCurrentChoosedHero()!.hero_stats_upgrades.appliedPerksIds);
        _computer.Game.Click(Find<WinWindows>()!.perkRoulette!.nextBut);
        _computer.RunUntil(() => Find<LevelManager>() is not null);

        // The evening is over now. One more restart must lead to the map itself instead of one of
        // the windows, still with the single talent.
        GoToMap(isKilled);
        Assert.NotNull(Find<LevelManager>());
        Assert.Single(Talents());

        IEnumerable<string> Talents() => _computer.User.progress.getCurrentChoosedHero()!.hero_stats_upgrades.appliedTempTalentsIds.Keys;
        // While the wheel turns, its slots are not final, so a comparison has to wait for this
        // state.
        void AwaitWheel() => _computer.RunUntil(() => Find<RouleteManager>() is { State: Meta.Wheel.Awaits });
        // Describes the window as text, restarts and compares. The description is taken from the
        // components of the new game, because the functions search again at each call.
        void ComeBack(Func<string> window)
        {
            var before = window();
            GoToMap(isKilled);
            _computer.Game.Run(2);
            Assert.Equal(before, window());
        }
        string Prize()
        {
            var window = Find<WinWindows>()!.defaultWinWindow;
            return $"{window.coins.Text} coins, {window.losses!.Text} {window.showAd.IsActiveAndEnabled}";
        }
        string Wheel()
        {
            var wheel = Find<RouleteManager>()!;
            return $"{string.Join(", ", wheel.slots.Select(static slot => $"{slot.type.Text} {slot.changes.Text}"))} {wheel.buyRoll!.priceCount}";
        }
        string Perks()
        {
            var cards = Find<CardManager>()!;
            // A place without a card adds an empty text, so the description also shows which place
            // is empty.
            return $"{string.Join(", ", cards.Table.PerkInfo.Select(static card => card?.configID))} {cards.ActionPanel.buyRoll.priceCount}";
        }
    }

    [Fact]
    public void A_restart_does_not_change_the_offered_permanent_talents()
    {
        _computer.StartToMenu();
        _computer.User.PrepareSetTry("map-1", "set-1").day_num = 3;
        _computer.User.dataAccessor.SetInitTrue();
        // Draw begins with Kill, so the prepared day has to be saved explicitly.
        _computer.User.saving.SaveData(sendSaveToServer: false);
        string?[] drawn = [Draw(), Draw(), Draw()];
        // Talents are joined in the order drawn, so the same ones in another order would count as
        // a change.
        Assert.Single(drawn.Distinct());

        string Draw()
        {
            GoToMap(isKilled: true);
            var buy = _computer.World.Scenes.Active.Find<MetaHeroTalentsManager>(includeInactive: true)!.buySKill;
            // Posting leaves the click to the game's own tasks, which the following Run carries
            // out.
            _computer.World.Tasks.Post(_computer.World.Scenes.Find<MetaInterfaceView>()!.buttons[0].onClick.Invoke);
            _computer.Game.Run(1);
            _computer.Game.Click(buy);
            _computer.RunUntil(() => Find<RouleteManager>() is { State: Wheel.Awaits });
            return string.Join(", ", Find<RouleteManager>()!.spawnedTalents.Select(static won => won.Talent.skillID));
        }
    }

    [Fact]
    public void The_prize_of_a_completed_set_can_be_collected_after_a_restart()
    {
        WinDay(10, lessons: false);
        var coins = _computer.Coins;
        GoToMap(isKilled: false);
        _computer.Game.Run(2);
        var window = Find<WinWindows>()!.defaultWinWindow;
        Assert.Equal(Phrase.Of("win.what-stays"), window.losses!.Phrase);
        // WinDay has already brought the prize, so the window that returns may show it but not pay
        // it again.
        Assert.Equal(coins, _computer.Coins);
        _computer.Game.Click(window.nextButton);
        _computer.RunUntil(() => Find<LevelManager>() is not null);
        // Closing the window ends the set, and the count of days begins again at 0.
        Assert.Equal(0, _computer.User.progress.current_active_day);
    }

    [Fact]
    public void The_lessons_of_the_first_evening_continue_after_a_restart()
    {
        WinDay(1, lessons: true);
        GoToMap(isKilled: false);
        AwaitLesson<ResourcesTutorialState>();
        GoToMap(isKilled: true);
        _computer.Game.Run(3);
        // The first lesson was finished before the kill. The prize window returns, but without a
        // lesson.
        Assert.Equal((true, null), (Find<WinWindows>()!.defaultWinWindow.windowHolder.Active, Find<TutorialManager>()!.CurrentState));
        _computer.Game.Click(Find<WinWindows>()!.defaultWinWindow.nextButton);
        AwaitLesson<TempSkillsTutorialState>();
        GoToMap(isKilled: false);
        // This lesson was clicked through too, yet it is expected again, because no talent has
        // been chosen on the wheel. After the choice comes the lesson about perks.
        AwaitLesson<TempSkillsTutorialState>();
        _computer.Game.Click(Find<RouleteManager>()!.slots[1].SlotButton);
        AwaitLesson<PerksTutorialState>();
        GoToMap(isKilled: false);
        Assert.Null(Find<TutorialManager>()?.CurrentState);

        void AwaitLesson<T>()
        {
            // Waits for one particular lesson, then presses Next once a second until no lesson is
            // left. The manager is looked up each time, since it may disappear together with its
            // lesson.
            _computer.RunUntil(() => Find<TutorialManager>() is { CurrentState: T });
            while (Find<TutorialManager>() is { CurrentState: not null } lessons)
            {
                _computer.Game.Run(1);
                _computer.Game.Click(lessons.UIElements.NextButton);
            }
        }
    }

    void WinDay(int day, bool lessons)
    {
        _computer.StartToMenu();
        // day counts from 1 and day_num from 0, so the tenth day is day_num 9.
        _computer.User.PrepareSetTry("map-1", "set-1").day_num = day - 1;
        _computer.User.dataAccessor.SetInitTrue();
        // Marks the lessons as seen, which would otherwise cover the windows of the evening.
        if (!lessons) new TutorialSaveManager(_computer.User.preferences).SaveCompleteStateByDay(0);
        _computer.Game.GoTo(SceneNames.Level);
        _computer.Game.Run(0.5f);
        Find<LevelProgressStateHandler>()!.invokeWin();
        _computer.Game.Run(3);
    }

    void GoToMap(bool isKilled)
    {
        // Without Kill, StartToMenu quits the running game, so the same path covers the orderly
        // end.
        if (isKilled) _computer.Kill();
        _computer.StartToMenu();
        _computer.Game.Run(1);
        // Enter presses play. It leads to the map scene here, because the village already has
        // progress.
        _computer.Game.Tap(Key.Enter);
        _computer.RunUntil(() => _computer.Scene == SceneNames.Meta);
        _computer.Game.Run(0.5f);
    }

    /// <summary>
    /// Searches the active scene of the current run. A result from before a restart belongs to a
    /// disposed game, so callers search again.
    /// </summary>
    T? Find<T>() where T : Component => _computer.World.Scenes.Active.Find<T>();

    /// <summary>Kills the program at random moments between menu, map, gifts, purchases, days and prizes.</summary>
    [Fact, Trait("Category", "Slow")]
    public void No_progress_is_lost_when_the_program_is_killed_at_random() =>
        Parallel.For(0, 5, new ParallelOptions { MaxDegreeOfParallelism = 5 }, _ =>
        {
            // Each of the five rounds has its own folder, so they can run at the same time without
            // sharing a save.
            using var folder = new TempFolder();
            string? told = null;
            for (var start = 1; start <= 40; start++)
            {
                using var program = OwnProgram.Start("play", folder.Path, $"{start}");
                // Read while the program runs, because a full pipe would stop it. The task ends
                // when the killed program closes its output.
                var output = program.StandardOutput.ReadToEndAsync();
                Thread.Sleep(Random.Shared.Next(8000));
                program.Kill();
                // The kill may cut the last line short, so the piece after the last line break is
                // dropped: "a\nb\nc" leaves a and b. A program killed before its first complete
                // line says nothing, and told stays as it was.
                if (output.Result.Split('\n')[..^1] is not [var first, ..] lines) continue;
                Assert.True(told is null || PlayingProgram.HasAll(first, told), $"Before: {told}. Now: {first}");
                // The last complete line is what the player was shown last. The first line of the
                // next start has to contain all of it.
                told = lines[^1];
            }
            // If no start had printed a line, nothing would have been compared.
            Assert.NotNull(told);
        });

    [Fact]
    public void Gifts_and_purchases_are_saved_in_the_same_frame()
    {
        _computer.StartToMenu();
        _computer.User.resources.tryIncreaseResourceCount("gems", 3);
        _computer.User.resources.tryDecreaseResourceCount("coins", 20);
        _computer.Game.Run(0.02f);
        _computer.Kill();

        _computer.StartToMenu();
        // A new player has 10 gems and 50 coins: 10 + 3 = 13 and 50 - 20 = 30.
        Assert.Equal((13, 30), (_computer.User.resources.tryGetResourceCount("gems"), _computer.Coins));
    }

    /// <summary>Ann has taken the gift in a version that did not distinguish players.</summary>
    [Fact]
    public void Each_player_can_take_the_gift_of_the_market_once_a_day()
    {
        _computer.Player = "Ann";
        _computer.StartToMenu();
        // This key names no player. It must count for Ann, who is signed in, but not take the gift
        // from Bob.
        _computer.World.Container.Resolve<Preferences>().SetTime("DailyGemsItem_0", DateTime.Now);
        foreach (var (player, hasGift, gems) in ((string, bool, int)[])[("Ann", false, 10), ("Bob", true, 11), ("Bob", false, 11), ("Ann", false, 10)])
        {
            _computer.Player = player;
            _computer.StartToMenu();
            _computer.Game.GoTo(SceneNames.Meta);
            _computer.Game.Run(0.5f);
            var tabs = _computer.World.Scenes.Find<MetaInterfaceView>()!;
            // Buttons and interfaces have the same order, so the index of the shop's view also
            // finds its button.
            _computer.World.Tasks.Post(tabs.buttons[tabs.interfaces.FindIndex(static view => view.Name == "Shop")].onClick.Invoke);
            _computer.Game.Run(0.5f);
            var gift = _computer.World.Scenes.Find<ShopDailyGemsItem>()!;
            Assert.Equal(hasGift, gift._button.Interactable);
            if (hasGift) _computer.World.Tasks.Post(gift.UpdateTime);
            _computer.Game.Run(0.02f);
            Assert.Equal(gems, _computer.User.resources.tryGetResourceCount("gems"));
            // Kill instead of Quit: Bob's second turn finds 11 gems and no gift only if both were
            // saved at once.
            _computer.Kill();
        }
    }
}
