/*
 * Opens the pause menu and the settings by keys and checks that they give back control in the
 * right order. The time scale shows whether the game is paused, and the selected control shows
 * where the keys are. The last test compares the choices of the pause menu by day and at night.
 */
namespace Fenholt.Tests;

public class PauseTests
{
    /// <summary>
    /// Enter opens the list at the current choice, and Up with Enter takes the one above, which
    /// must reach the drawing as well. Opened again, the list is closed by Escape while the
    /// settings behind it stay open.
    /// </summary>
    [Fact]
    public void An_option_can_be_chosen_by_keys()
    {
        using var page = new OpenPage("window-settings");
        var quality = page.Find<SettingsUI>()._qualities;
        quality.Select();
        page.Tap(Key.Enter);
        Assert.Equal("Very high", page.Selected);
        page.Tap(Key.Up);
        page.Tap(Key.Enter);
        Assert.Equal((3, 3, false), (quality.Value, page.World.Drawing.Quality, quality.IsOpen));
        Assert.True(quality.IsSelected);
        page.Tap(Key.Enter);
        page.Tap(Key.Escape);
        Assert.Equal((false, true), (quality.IsOpen, page.Find<SettingsUI>().settingsObject.Active));
    }

    [Fact]
    public void The_game_stays_paused_while_the_settings_are_open()
    {
        using var page = new OpenPage("window-play");
        var time = page.World.Time;
        var menu = page.Find<PauseMenu>();

        page.Tap(Key.Escape);
        Assert.True(menu.MenuWindowActive);
        Assert.Equal((0, "Continue"), (time.Scale, page.Selected));

        page.Tap(Key.Down);
        page.Tap(Key.Enter);
        Assert.True(page.Find<SettingsUI>().settingsObject.Active);
        Assert.False(menu.MenuWindowActive);

        // Escape goes back one level at a time, first to the pause menu with time still at 0, then
        // to the game.
        page.Tap(Key.Escape);
        Assert.False(page.Find<SettingsUI>().settingsObject.Active);
        Assert.Equal((true, 0), (menu.MenuWindowActive, time.Scale));

        page.Tap(Key.Escape);
        Assert.Equal((false, 1), (menu.MenuWindowActive, time.Scale));

        // Walking shows that the keys move the hero again and that time really passes.
        var before = page.Find<Player>().Position.X;
        page.World.Input.Press(Key.D);
        page.Run(0.5f);
        Assert.True(page.Find<Player>().Position.X > before + 1);
    }

    [Fact]
    public void At_night_the_pause_menu_has_no_buttons_to_leave_the_level()
    {
        using var game = new PlayedGame(day: 1);
        game.Run(1);
        game.GoToHour(16);
        Assert.Equal(["Continue", "Settings", "Back to the map", "Main menu"], Choices());
        // Night may fall while another window is open.
        game.Scene.Find<GameUIController>()!.gameplayCanvas.SetActive(false);
        game.GoToHour(18.1f);
        game.Run(1);
        Assert.Equal(["Continue", "Settings"], Choices());

        var exit = game.World.Scenes.Find<SettingsUI>()!._exit;
        // At night leaving has to be confirmed first, so the question must appear.
        exit.tryExitApp();
        Assert.True(exit.areYouSureWantToExitModal.Active);

        string[] Choices()
        {
            var menu = game.Scene.Find<PauseMenu>()!;
            // Opens the menu anew for each reading and closes it afterwards, so that the game can
            // run on to the next hour. Inactive buttons are not listed.
            menu.OpenMenu();
            var choices = menu.window!.GetAllBelow<Button>().Select(static button => button.Object.GetBelow<Label>()!.Text).ToArray();
            menu.CloseMenu();
            return choices;
        }
    }
}
