/*
 * Follows the buttons of the main menu to the scene they ask for, the window they open or the end
 * of the program. Loader keeps the name of the requested scene, and the saved user data show what
 * was prepared on the way. Which scene Play asks for depends on whether the user data have been
 * initialized before.
 */
namespace Fenholt.Tests;

public class MainMenuTests
{
    [Fact]
    public void The_first_play_prepares_the_map_and_starts_a_level()
    {
        using var page = new OpenPage("menu");
        var map = page.User.GetMapData("map-1")!;
        Assert.False(map.initialized);

        page.Click("Play");
        Assert.Equal("SceneForDemo_NewGraphic", page.Loader.sceneToLoad);
        Assert.True(map.initialized);
        Assert.Contains("townhall-1", map.structures.accessors.Keys);
        // A new try starts on day 0 with the plain difficulty of 1.
        Assert.Equal((0, true, 1), (page.Try.day_num, page.Try.skip_day, page.Try.difficultyMultiplier));
        Assert.True(page.User.dataAccessor.initialized);

        // A reminder's card leads the same way, and may be clicked twice.
        page.Find<MainMenuVeiw>().PlayButtonClicked();
        Assert.Equal("SceneForDemo_NewGraphic", page.Loader.sceneToLoad);
    }

    [Fact]
    public void Play_opens_the_map_for_a_returning_player_and_keeps_his_day()
    {
        using var page = new OpenPage("menu");
        var user = page.User;
        // Marks the player as returning. Play must then lead to the map scene and leave the level
        // data of map-1 untouched.
        user.dataAccessor.SetInitTrue();

        page.Tap(Key.Enter);
        Assert.Equal("MetaScene", page.Loader.sceneToLoad);
        Assert.False(user.GetMapData("map-1")!.initialized);
    }

    [Fact]
    public void The_menu_returns_when_the_settings_are_closed()
    {
        using var page = new OpenPage("menu");
        var (menu, settings) = (page.Find<MainMenuVeiw>(), page.Find<SettingsUI>());
        page.Tap(Key.Right);
        page.Tap(Key.Enter);
        Assert.Equal((true, false), (settings.settingsObject.Active, menu.sideButtons.Active));

        page.Tap(Key.Escape);
        Assert.Equal((false, true), (settings.settingsObject.Active, menu.sideButtons.Active));
        // The selection returns to the button that opened the settings, so the keys continue where
        // they left off.
        Assert.Same(menu.settings, page.World.Interface.Selection.Now);
    }

    [Fact]
    public void The_screen_fades_out_before_the_game_exits()
    {
        using var page = new OpenPage("menu");
        page.Click("Exit");
        // The click alone must not quit. Enter answers first, and the wish to quit is checked a
        // second later, after the fade.
        Assert.False(page.Host.WantsToQuit);
        page.Tap(Key.Enter);
        page.Run(1);
        Assert.Equal((true, ""), (page.Host.WantsToQuit, page.Loader.sceneToLoad));
    }
}
