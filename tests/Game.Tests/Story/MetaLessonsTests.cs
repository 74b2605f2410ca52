/*
 * Checks the lessons that a player without progress gets on the map screen: the order of their
 * texts, the hints beside them, the presses that must have no effect, and the visit to the army
 * page. Each test starts its own NewcomersGame, where day 1 brings the lesson about the map and
 * day 2 the one about hiring. It then presses keys or invokes buttons, lets game time run, and
 * compares the text in Told with the saved state in Lessons. The length of the pauses matters,
 * since some tests depend on a press that comes early.
 */
namespace Fenholt.Tests;

public class MetaLessonsTests
{
    [Fact]
    public void A_cheat_code_repeats_the_lessons_of_the_map()
    {
        using var game = new NewcomersGame(day: 1, SceneNames.Meta);
        // Four presses finish the lesson, so a text that appears later can only come from the code
        // typed below. The scene is left and entered again because the lesson is started on
        // entering the map.
        for (var pages = 0; pages < 4; pages++) game.ReadOn();
        Assert.Equal("", game.Told);
        foreach (var key in (Key[])[Key.T, Key.H, Key.O, Key.R, Key.N, Key.Enter]) game.Tap(key);
        game.GoTo(SceneNames.Menu);
        game.GoTo(SceneNames.Meta);
        game.Run(0.5f);
        Assert.Contains("road", game.Told);
    }

    [Fact]
    public void The_map_is_explained_once_and_points_at_the_next_day_until_that_is_won()
    {
        using var game = new NewcomersGame(day: 1, SceneNames.Meta);
        // Fetched while the first state is still current. The variable keeps the hint within reach
        // after the lesson has moved on, when this cast would no longer be possible.
        var hint = ((MetaTutorialInitState)game.Manager.CurrentState!).lastHint;
        Assert.Contains("road", game.Told);
        game.ReadOn();
        Assert.Equal((true, false), (game.Told.Contains("moon"), hint.Active));
        game.Tap(Key.Enter);
        Assert.Equal((true, true), (game.Told.Contains("start the next day"), hint.Active));
        game.Tap(Key.Enter);
        Assert.Equal((true, false), (game.Told.Contains("your hero"), hint.Active));
        game.Tap(Key.Enter);
        Assert.Equal(("", true, true), (game.Told, hint.Active, game.Lessons.MetaCheckIfComplete(1)));

        // Entering the map again shows no text, but a moving pointer remains until the day is
        // marked as passed.
        Assert.Equal(("", true), Again());
        game.User.getDayData("map-1", "set-1", 1)!.Passed = true;
        Assert.Equal(("", false), Again());

        (string, bool) Again()
        {
            game.GoTo(SceneNames.Menu);
            game.GoTo(SceneNames.Meta);
            game.Run(0.5f);
            return (game.Told, game.World.Scenes.Active.FindAll<PointersMoving>().Count > 0);
        }
    }

    [Fact]
    public void A_player_who_has_won_the_day_before_gets_no_lessons_on_another_computer()
    {
        using var game = new NewcomersGame(day: 1, SceneNames.Menu);
        game.User.getDayData("map-1", "set-1", 1)!.Passed = true;
        game.GoTo(SceneNames.Meta);
        game.Run(0.5f);
        Assert.Equal((false, ""), (TutorialManager.isActive, game.Told));
    }

    [Fact]
    public void An_additional_enter_after_the_last_text_changes_nothing()
    {
        using var game = new NewcomersGame(day: 1, SceneNames.Meta);
        // The loop leaves only 0.1 seconds between the press that closes the last text and the
        // additional one below, so that one has to be ignored. The press after a full second must
        // work again, which shows that the keys were blocked only for a while.
        for (game.ReadOn(); game.Told.Length > 0; game.Run(0.1f)) game.Tap(Key.Enter);
        var views = game.Find<MetaInterfaceView>();
        game.Tap(Key.Enter);
        game.Run(1);
        Assert.Equal(views.buttons.Count - 1, views.currentButton);
        game.Tap(Key.Enter);
        Assert.NotEqual(views.buttons.Count - 1, views.currentButton);
    }

    /// <summary>The button that skips the day is highlighted in the place where "Next" was.</summary>
    [Fact]
    public void A_double_click_on_next_turns_one_page()
    {
        using var game = new NewcomersGame(day: 1, SceneNames.Meta);
        // This turns the first page, so the clicks start on the second. One turned page leads to
        // "start the next day"; a second click that counted would show another text or open the
        // window of the skip button.
        game.ReadOn();
        game.Run(1);
        game.Point(game.Manager.UIElements.NextButton);
        for (var clicks = 2; clicks > 0; clicks--) game.Tap(Key.MouseLeft);
        Assert.Equal((true, false), (game.Told.Contains("start the next day"), game.Find<StartSetWindow>().Object.Active));
    }

    [Fact]
    public void A_newcomer_hires_his_first_pig()
    {
        using var game = new NewcomersGame(day: 2, SceneNames.Meta);
        var (tabs, army) = (game.Find<MetaInterfaceView>().buttons, game.Find<MetaArmyView>());
        var pigs = game.User.GetMapData("map-1")!.units;
        // Read before buying, because the test checks for exactly one more pig and not for a fixed
        // number.
        var before = pigs.unitsCount;
        Assert.Contains("hire pigs", game.Told);
        // The army page is the last tab but one and the map is the last. The click is posted as a
        // task, so it takes effect during the Run that follows.
        game.World.Tasks.Post(tabs[^2].onClick.Invoke);
        game.Run(0.5f);
        Assert.Contains("no tools", game.Told);
        game.World.Tasks.Post(army.buyButton.onClick.Invoke);
        game.Run(1);
        Assert.Contains("Coins or gems", game.Told);
        game.World.Tasks.Post(army.currentBuyModal!.buyCoins.onClick.Invoke);
        game.Run(1);
        Assert.Equal((before + 1, true), (pigs.unitsCount, game.Told.Contains("Back to the map")));
        game.World.Tasks.Post(tabs[^1].onClick.Invoke);
        game.Run(0.5f);
        Assert.Equal(("", true), (game.Told, game.Lessons.MetaCheckIfComplete(2)));
    }

    /// <summary>The player has to press the buttons for the army and for hiring, but he need not buy anything.</summary>
    [Theory]
    [InlineData(Key.MouseLeft, Key.MouseLeft, 100, true)]
    [InlineData(Key.MouseLeft, Key.MouseLeft, 0, true)]
    [InlineData(Key.MouseLeft, Key.MouseLeft, 100, false)]
    [InlineData(Key.Enter, Key.Escape, 100, true)]
    [InlineData(Key.Enter, Key.Escape, 0, true)]
    [InlineData(Key.Enter, Key.Escape, 100, false)]
    [InlineData(Key.GamepadSouth, Key.GamepadEast, 0, true)]
    public void The_lesson_about_hiring_cannot_be_skipped_and_always_ends(Key press, Key leave, int coins, bool hasRoom)
    {
        // In the gamepad row there are no coins, so the branch with Key.Down is not reached there.
        using var game = new NewcomersGame(day: 2, SceneNames.Meta);
        var (village, purse) = (game.User.GetMapData("map-1")!.units, game.User.resources);
        (purse.getResource(DataStrings.Resources.coins)!.value, purse.getResource(DataStrings.Resources.gems)!.value) = (coins, 0);
        while (!hasRoom && village.FreeBeds > 0) village.initNewUnitStateData(DataStrings.Units.woodcutter, 0, invokeRecruitChange: true);
        // Counted after the beds have been filled, so that the pigs added for a full village do
        // not look like purchases.
        var (tabs, army, pigs) = (game.Find<MetaInterfaceView>(), game.Find<MetaArmyView>(), village.unitsCount);
        HashSet<string> texts = [];
        // Fifteen presses are the upper limit. A lesson that gets stuck therefore fails at the
        // assertion below instead of looping forever.
        for (var presses = 15; presses > 0 && !IsBackOnMap(); presses--)
        {
            // The text is noted before the press that may replace it; the set is searched at the
            // end for the page about hiring.
            texts.Add(game.Told);
            game.Run(1);
            // A click beside the text must not take the keys from the button that is wanted.
            if (game.Told.Length > 0 && !game.Manager.UIElements.NextButton.IsActiveAndEnabled)
            {
                game.World.Input.MovePointer(new(10, 10));
                game.Tap(Key.MouseLeft);
            }
            if (press == Key.MouseLeft) game.Point(FindWay());
            else if (game.Told == "" && game.World.Scenes.Active.Find<ScrollModal>() is not null)
            {
                // Without coins or a free bed nothing can be bought, so the window is left with
                // the other key, and continue keeps the normal press from following.
                if (coins == 0 || !hasRoom)
                {
                    game.Tap(leave);
                    continue;
                }
                game.Tap(Key.Down);
            }
            game.Tap(press);
        }
        Assert.True(IsBackOnMap());
        Assert.Contains(texts, static text => text.StartsWith("Have another one come"));
        // With 100 coins and room exactly one pig must be added; with 0 coins or a full village
        // none.
        Assert.Equal(coins > 0 && hasRoom ? 1 : 0, village.unitsCount - pigs);

        // A missing text is not enough, because it is also missing while the window for buying is
        // open. The lesson must be saved as complete, the map tab current and the window gone.
        bool IsBackOnMap() => game.Told == "" && game.Lessons.MetaCheckIfComplete(2) && tabs.currentButton == tabs.buttons.Count - 1
            && game.World.Scenes.Active.Find<ScrollModal>() is null;

        Button FindWay()
        {
            var window = game.World.Scenes.Active.Find<ScrollModal>();
            // The order is the priority: reading on comes first, then buying, closing, and
            // returning to the map. The army tab is last, so it is pressed only while none of the
            // others can be.
            Button?[] ways =
            [
                game.Manager.UIElements.NextButton, window?.Object.Get<ArmyBuyView>()?.buyCoins, window?.closeButton,
                tabs.buttons[^1], army.buyButton, tabs.buttons[^2],
            ];
            return Array.Find(ways, IsOpen)!;
        }

        // Being active is not enough, since something may cover the button. Reaches asks whether
        // the pointer gets through to it.
        bool IsOpen(Button? way) => way is { Interactable: true, IsActiveAndEnabled: true } && game.World.Interface.Reaches(way);
    }
}
