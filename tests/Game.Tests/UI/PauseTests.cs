namespace Fenholt.Tests;

public class PauseTests
{
    [Fact]
    public void An_option_is_chosen_by_keys_alone()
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
    public void Settings_over_the_pause_menu_never_start_the_game_again()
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

        page.Tap(Key.Escape);
        Assert.False(page.Find<SettingsUI>().settingsObject.Active);
        Assert.Equal((true, 0), (menu.MenuWindowActive, time.Scale));

        page.Tap(Key.Escape);
        Assert.Equal((false, 1), (menu.MenuWindowActive, time.Scale));

        var before = page.Find<Player>().Position.X;
        page.World.Input.Press(Key.D);
        page.Run(0.5f);
        Assert.True(page.Find<Player>().Position.X > before + 1);
    }
}
