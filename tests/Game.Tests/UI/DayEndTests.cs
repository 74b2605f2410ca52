/*
 * Ends the day on the "window-play" page by death, defeat or victory and checks which window
 * follows, what it shows and where it leads. Deaths go through Kill, most other ends through
 * LevelProgressStateHandler, and a few tests open a window directly to reach a rare case. The
 * windows and the flying coins take time, so the checks wait with page.Run, and a click only works
 * once its button is there. A change of scene is read from page.Loader.sceneToLoad.
 */
namespace Fenholt.Tests;

public class DayEndTests
{
    [Fact]
    public void A_dead_hero_can_be_revived_once()
    {
        using var page = new OpenPage("window-play");
        var (hero, windows) = (page.Find<Player>(), page.Find<GameUIController>());

        // His bag is open when he dies, and must not keep the keys afterwards.
        page.Tap(Key.I);
        Assert.True(windows.inventoryCanvas!.Active);
        Kill(page, hero);
        // The game stands still behind the window, with a time scale of 0. The scale must be back
        // at 1 after the revival.
        Assert.Equal((false, 0), (windows.gameplayCanvas.Active, page.World.Time.Scale));
        Assert.Equal("Get up", page.Selected);
        page.Tap(Key.Enter);
        page.Tap(Key.Enter);
        page.Run(6);
        Assert.Equal((true, 1), (windows.gameplayCanvas.Active, page.World.Time.Scale));
        Assert.True(page.Find<UserInterface>().userInterface.Active);
        // A revived hero gets half of his health, with 5 points of tolerance for what happens in
        // the seconds since.
        Assert.Equal(hero.MaxHealth / 2, hero.Health, 5f);
        var place = hero.Position.X;
        page.World.Input.Press(Key.D);
        page.Run(0.5f);
        page.World.Input.Release(Key.D);
        Assert.True(hero.Position.X > place + 1);

        page.Run(6);
        Kill(page, hero);
        // The same death now selects another button, because the one revival is used up.
        Assert.Equal("Begin anew", page.Selected);
        page.Tap(Key.Enter);
        Assert.Equal("MetaScene", page.Loader.sceneToLoad);
        Assert.True(page.Try.skip_day);
    }

    [Fact]
    public void Each_way_to_end_a_day_has_its_own_window()
    {
        Assert.Equal("You have fallen", TitleAfter(static page => Kill(page, page.Find<Player>())));
        Assert.Equal("Fallen again", TitleAfter(static page =>
        {
            // The flag stands for an earlier revival, so the hero needs to die only once here.
            page.Try.revived_by_add = true;
            Kill(page, page.Find<Player>());
        }));
        Assert.Equal("Fenholt has fallen", TitleAfter(static page => page.Find<LevelProgressStateHandler>().invokeLoose()));
        Assert.Equal("Victory!", TitleAfter(static page => page.Find<LevelProgressStateHandler>().invokeWin()));

        // Opens a fresh page for each ending, so that none of them sees the flags or windows of
        // another.
        static string TitleAfter(Action<OpenPage> end)
        {
            using var page = new OpenPage("window-play");
            end(page);
            page.Run(3);
            string[] titles = ["You have fallen", "Fallen again", "Fenholt has fallen", "Victory!"];
            // Only the known titles are kept. Two windows at once would give two titles with a
            // comma, and no window an empty string, so both cases fail the comparison.
            return string.Join(", ", page.World.Scenes.Active.FindAll<Label>().Select(static label => label.Text).Intersect(titles));
        }
    }

    [Fact]
    public void The_victory_window_shows_the_losses_of_the_night()
    {
        using var page = new OpenPage("window-play");
        var structures = page.Find<GameManager>().structures;
        foreach (var building in (Building[])[new BuildingBarricade { buildingTypeID = "barricade" }, new Building { buildingTypeID = "tower" }])
        {
            // Each building is in the scene, has health and belongs to the structures before it is
            // destroyed. The sentence below expects 2, so the barricade counts like the tower.
            page.World.Scenes.Active.Add(new SceneObject("Building") { Position = new(20, -4, 0), Components = { building } });
            building.integrity.Init(100, 100, repairDuration: 10);
            structures.Add(building);
            building.DestroyBuilding();
        }
        page.Find<LevelProgressStateHandler>().invokeWin();
        page.Run(2);
        Assert.Equal("2 buildings lie in ruins, and everybody lives.", page.Find<WinWindows>().defaultWinWindow.losses!.Text);
    }

    [Theory]
    [InlineData(WinType.DayEnded, "The rest of them flee! You have earned")]
    [InlineData(WinType.EnemiesEnded, "The village has earned")]
    public void The_victory_window_tells_whether_enemies_were_left(WinType how, string words)
    {
        using var page = new OpenPage("window-play");
        // The event is sent directly with its reason, so no night has to be played to get either
        // caption.
        page.Find<LevelProgressStateHandler>().OnEvent(new WinRulePassedEvent(how, DateTime.Now));
        page.Run(2);
        Assert.Equal(words, page.Find<WinWindows>().defaultWinWindow.caption!.Text);
    }

    [Fact]
    public void Doubled_coins_fly_to_their_counter_before_the_next_window()
    {
        using var page = new OpenPage("window-play");
        var (coins, view) = (page.Find<UserInterface>().Coins!, page.Find<UserResourcesView>());
        var (starts, ends) = (0, 0);
        view.OnAnimStart += () => starts++;
        view.OnAnimEnd += () => ends++;
        page.Find<LevelProgressStateHandler>().invokeWin();
        page.Run(2);
        // Read before the click that doubles it, because the last line calculates with the single
        // reward.
        var reward = int.Parse(page.Find<WinWindows>().defaultWinWindow.coins.Text);

        page.Click("Coins x 2");
        page.Run(7);
        page.Click("Collect");
        // The coins have started to fly but not arrived, and the next window has to wait for them.
        Assert.Equal((1, 0, false), (starts, ends, page.Find<RouleteManager>().Object.ActiveInHierarchy));

        page.Run(5);
        Assert.Equal((1, 1, true), (starts, ends, page.Find<RouleteManager>().Object.ActiveInHierarchy));
        // The counter ends at 50 plus twice the reward: a reward of 30 would give 110.
        Assert.Equal($"{50 + 2 * reward}", coins.count!.Text);
    }

    [Fact]
    public void A_prize_is_shown_in_the_counters_if_the_level_is_left_before_its_window()
    {
        using var page = new OpenPage("window-play");
        page.Find<LevelProgressStateHandler>().invokeWin();
        page.Run(0.2f);
        // The windows are removed 0.2 seconds after the victory, before one has opened, so no
        // coins can fly. The counter must still reach the stored amount.
        page.Find<WinWindows>().Object.Destroy();
        page.Run(6);
        Assert.Equal($"{page.User.resources.tryGetResourceCount("coins")}", page.Find<UserInterface>().Coins!.count!.Text);
    }

    [Fact]
    public void The_next_window_opens_even_without_a_reward()
    {
        using var page = new OpenPage("window-play");
        var reward = page.User.configs.getDayConfigData("map-1", "set-1", 0)!.reward;
        // The tiny modifier leaves next to nothing of the reward, for example 0.1 of 100 coins.
        // The next window must not wait for coins that never fly.
        page.Find<GameUIController>().ShowWinForm(static _ => { }, reward, rewardModifier: 0.001f, xp: 0);
        page.Run(2);
        page.Click("Collect");
        Assert.True(page.Find<RouleteManager>().Object.ActiveInHierarchy);
    }

    [Theory]
    [InlineData(1, "", true)]
    [InlineData(0, "MetaScene", false)]
    public void Perks_are_offered_until_the_hero_has_them_all(int left, string next, bool isOffered)
    {
        using var page = new OpenPage("window-play");
        var perks = page.User.configs.getPerksDict().Keys;
        // Skip leaves out the first perks, so the hero has all but one with a left of 1, and all
        // of them with 0.
        page.User.progress.getCurrentChoosedHero()!.hero_stats_upgrades.heroData.applied_perks_ids = [.. perks.Skip(left)];
        page.Find<WinWindows>().OpenPerkRoulette();
        page.Run(2);
        // The scene to load is null while no change is planned, and becomes "" here to match the
        // inline data.
        Assert.Equal((next, isOffered), (page.Loader.sceneToLoad ?? "", page.Find<CardManager>().Object.ActiveInHierarchy));
    }

    static void Kill(OpenPage page, Player hero)
    {
        // The damage is far above any health used here, so one hit is enough. The four seconds let
        // the window open and select its button.
        hero.ReceiveDamage(100000, IDamageable.DamageType.Crushing);
        page.Run(4);
    }
}
