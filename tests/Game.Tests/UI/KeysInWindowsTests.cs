/*
 * Drives windows by keys and the mouse wheel and checks where the selection goes. The large theory
 * walks over a window's controls like a graph: from the control selected at first it presses the
 * four arrow keys on each control it reaches, and compares what it found with what the pointer
 * could press. The other tests play short scenes through OpenPage and compare the text of the
 * selected control. Game time passes only through Run, Tap and Click of the page, so the seconds
 * given there decide what a window has had time to do.
 */
namespace Fenholt.Tests;

/// <summary>Uses windows without a pointer.</summary>
public class KeysInWindowsTests
{
    static readonly Key[] s_ways = [Key.Up, Key.Down, Key.Left, Key.Right];

    /// <summary>
    /// A breadth-first search over the controls of the page. It fails if an arrow key selects
    /// nothing or leads out of the window, or if a control within the pointer's reach is not found
    /// from the first selection. A new window is covered by adding the name of its page here.
    /// </summary>
    [Theory]
    [InlineData("window-settings")]
    [InlineData("window-pause")]
    [InlineData("window-win")]
    [InlineData("window-talents")]
    [InlineData("window-fallen")]
    [InlineData("window-fallen-again")]
    [InlineData("window-lost")]
    [InlineData("window-question")]
    [InlineData("window-gifts")]
    [InlineData("window-gifts-2")]
    [InlineData("window-gifts-3")]
    [InlineData("window-tower")]
    [InlineData("window-bath-house")]
    [InlineData("window-start-failed")]
    [InlineData("window-choose-save")]
    [InlineData("window-save-trouble")]
    [InlineData("window-old-save")]
    [InlineData("window-no-internet")]
    [InlineData("window-age")]
    [InlineData("window-age-numbers")]
    [InlineData("window-privacy")]
    [InlineData("window-consent")]
    [InlineData("window-notes")]
    [InlineData("window-inventory")]
    [InlineData("window-perks")]
    [InlineData("menu")]
    [InlineData("menu-settings")]
    [InlineData("map")]
    [InlineData("map-start")]
    [InlineData("map-days")]
    [InlineData("map-later")]
    [InlineData("map-rewards")]
    [InlineData("hero")]
    [InlineData("hero-numbers")]
    [InlineData("bag")]
    [InlineData("shop")]
    [InlineData("shop-below")]
    [InlineData("shop-box")]
    [InlineData("army")]
    [InlineData("army-buy")]
    public void Keys_reach_every_control_of_a_window_and_none_outside_it(string name)
    {
        using var page = new OpenPage(name);
        var selection = page.World.Interface.Selection;
        // Runs about two seconds in any case, while the wait falls from 8 to 6, so that windows
        // can finish opening. After that it goes on only while nothing is selected, for at most
        // about eight seconds altogether.
        for (var wait = 8f; wait > 0 && (wait > 6 || selection.Now is null); wait -= 0.1f) page.Run(0.1f);
        // Collected before the first key press, because selecting a control may scroll a list and
        // so change what the pointer can reach.
        var all = page.World.Scenes.Open.SelectMany(static scene => scene.FindAll<Selectable>()).Where(IsWithinReach).ToList();
        var reached = new HashSet<Selectable>();
        var next = new Queue<Selectable>([selection.Now!]);
        while (next.TryDequeue(out var control))
        {
            // A control may be queued by several neighbours before its turn comes. Skipping the
            // repeats lets the search end, since keys often lead in circles.
            if (!reached.Add(control)) continue;
            foreach (var way in s_ways)
            {
                // The key pressed before may have moved the selection, so it is put back before
                // the next direction is tried.
                selection.Now = control;
                page.World.Input.Press(way);
                page.Run(0.02f);
                page.World.Input.Release(way);
                // A step with the key up is needed, so that the next press counts as a new one.
                page.Run(0.02f);
                var there = selection.Now ?? throw new InvalidOperationException($"{way} of {OpenPage.TextOf(control)} selects nothing");
                // Staying on the control is allowed, as at the edge of a window. So is a control
                // that the pointer cannot reach at the moment, if it lies in the same scroll view
                // as the one left.
                Assert.True(
                    there == control || IsWithinReach(there) || IsScrolledAway(there, control),
                    $"{way} of {OpenPage.TextOf(control)} leaves the window for {OpenPage.TextOf(there)}");
                next.Enqueue(there);
            }
        }
        // Compares texts instead of a count, so a failure names the controls that the keys missed.
        Assert.Empty(all.Except(reached).Select(OpenPage.TextOf));

        // True if the pointer could press it.
        bool IsWithinReach(Selectable control) => control is { IsActiveAndEnabled: true, IsUsable: true } && page.World.Interface.Reaches(control);
        // Without a scroll view above the new control the pattern does not match, so two controls
        // outside of lists do not count as sharing one.
        static bool IsScrolledAway(Selectable there, Selectable control) =>
            there.Object.GetAbove<ScrollView>() is { } list && list == control.Object.GetAbove<ScrollView>();
    }

    /// <summary>
    /// Left has to find the button Next anew for each of the three lines, as Enter moves the lesson
    /// on. One more Enter then ends with Hero selected.
    /// </summary>
    [Fact]
    public void After_the_map_lesson_the_recommended_button_is_selected()
    {
        using var page = new OpenPage("lesson-road");
        page.Run(2);
        for (var lines = 0; lines < 3; lines++)
        {
            page.Tap(Key.Left);
            Assert.Equal("Next", page.Selected);
            page.Tap(Key.Enter);
            page.Run(1);
        }
        page.Tap(Key.Enter);
        Assert.Equal("Hero", page.Selected);
    }

    [Fact]
    public void The_first_control_of_the_settings_is_highlighted()
    {
        using var page = new OpenPage("menu");
        page.Tap(Key.Right);
        page.Tap(Key.Enter);
        page.Run(1);
        // The field is compared instead of a text, and the focus picture is looked for below it,
        // so both the state and its visible mark are checked.
        var first = page.Find<SettingsUI>()._mainMusic;
        Assert.True(first.IsSelected);
        Assert.Contains(first.Object.GetAllBelow<Image>(), static image => image.Picture == "interface/focus");
    }

    [Fact]
    public void Up_leads_from_the_hero_button_to_his_talents()
    {
        using var page = new OpenPage("hero-numbers");
        page.Run(1);
        Assert.Equal("Hero", page.Selected);
        page.Tap(Key.Up);
        Assert.Equal("Talents", page.Selected);
    }

    /// <summary>
    /// The pointer rests on the bar and not on the goods. The list starts at position 1, and one
    /// turn of -1 must bring it below that.
    /// </summary>
    [Fact]
    public void The_mouse_wheel_scrolls_the_market_over_its_scroll_bar_too()
    {
        using var page = new OpenPage("shop");
        var bar = page.Find<CustomScrollbarController>();
        page.Game.Point(bar);
        page.World.Input.TurnWheel(new(0, -1));
        page.Run(0.1f);
        Assert.True(bar._scrollRect.NormalizedPosition < 1);
    }

    /// <summary>
    /// Right is already down when the question appears and stays down for two seconds, yet the
    /// first answer must remain selected. After a release a fresh tap moves to the second answer,
    /// which shows that the key itself works there.
    /// </summary>
    [Fact]
    public void A_key_held_for_walking_does_not_select_an_answer()
    {
        using var page = new OpenPage("window-play");
        page.World.Input.Press(Key.Right);
        page.Run(1);
        page.Find<RevardedVideoBarricadeRestoreMechanic>().BarricadeDestroyed("left", new BuildingBarricade());
        page.Run(2);
        Assert.Equal("Restore it", page.Selected);
        page.World.Input.Release(Key.Right);
        page.Run(0.1f);
        page.Tap(Key.Right);
        Assert.Equal("Leave it", page.Selected);
    }

    /// <summary>
    /// The key comes one second after the question has appeared. The question must stay open with
    /// its first answer selected, and the pause menu must not open in its place.
    /// </summary>
    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.GamepadEast)]
    public void A_key_press_that_was_meant_to_pause_the_game_does_not_refuse_a_free_wall(Key key)
    {
        using var page = new OpenPage("window-play");
        page.Run(1);
        page.Find<RevardedVideoBarricadeRestoreMechanic>().BarricadeDestroyed("left", new BuildingBarricade());
        page.Run(1);
        page.Tap(key);
        page.Run(1);
        Assert.Equal((true, false, "Restore it"), (page.Find<TwoOptionsModal>().Object.Active, page.Find<PauseMenu>().MenuWindowActive, page.Selected));
    }

    [Fact]
    public void A_click_on_a_panel_behind_the_victory_does_not_take_the_keys_from_it()
    {
        using var page = new OpenPage("town-1");
        var down = page.World.Scenes.Active.FindAll<DropArcherFromTowerBut>().First().ButPanelController!;
        down.ActivateBottomPanel();
        page.Find<LevelProgressStateHandler>().invokeWin();
        page.Run(3);
        // Read before the click, so that the last line can check both that the victory had the
        // selection and that the click left it there.
        var selected = page.Selected;
        page.Click("Come down!");
        Assert.Equal(("Coins x 2", selected), (selected, page.Selected));
    }

    [Fact]
    public void Down_goes_through_the_settings_row_by_row()
    {
        using var page = new OpenPage("window-settings");
        var settings = page.Find<SettingsUI>();
        var resolution = page.Find<ResolutionSetting>();
        settings._mainMusic.Select();
        Selectable[] rows =
        [
            settings._mainSounds, settings._locale, settings._qualities, page.Find<FullscreenSetting>()._toggle,
            resolution._resolutionSlider, resolution._applyResolutionButton, settings._exit.but,
        ];
        // Rows that cannot be used on this machine or in this state are left out, so Down is
        // expected to pass over them to the next usable one.
        foreach (var row in rows.Where(static row => row.IsUsable))
        {
            page.Tap(Key.Down);
            Assert.Same(row, page.World.Interface.Selection.Now);
        }
    }
}
