namespace Fenholt.Tests;

public class MainMenuTests
{
    [Fact]
    public void The_first_play_prepares_the_map_and_goes_straight_into_a_level()
    {
        using var page = new OpenPage("menu");
        var map = page.User.GetMapData("map-1")!;
        Assert.False(map.initialized);

        page.Click("Play");
        Assert.Equal("SceneForDemo_NewGraphic", page.Loader.sceneToLoad);
        Assert.True(map.initialized);
        Assert.Contains("townhall-1", map.structures.accessors.Keys);
        Assert.Equal((0, true, 1), (page.Try.day_num, page.Try.skip_day, page.Try.difficultyMultiplier));
        Assert.True(page.User.dataAccessor.initialized);

        // A reminder's card leads the same way, and may be clicked twice.
        page.Find<MainMenuVeiw>().PlayButtonClicked();
        Assert.Equal("SceneForDemo_NewGraphic", page.Loader.sceneToLoad);
    }

    [Fact]
    public void Who_has_played_before_comes_to_the_map_and_keeps_his_day()
    {
        using var page = new OpenPage("menu");
        var user = page.User;
        user.dataAccessor.SetInitTrue();

        page.Tap(Key.Enter);
        Assert.Equal("MetaScene", page.Loader.sceneToLoad);
        Assert.False(user.GetMapData("map-1")!.initialized);
    }

    [Fact]
    public void The_settings_open_over_the_menu_and_give_it_back()
    {
        using var page = new OpenPage("menu");
        var (menu, settings) = (page.Find<MainMenuVeiw>(), page.Find<SettingsUI>());
        page.Tap(Key.Right);
        page.Tap(Key.Enter);
        Assert.Equal((true, false), (settings.settingsObject.Active, menu.sideButtons.Active));

        page.Tap(Key.Escape);
        Assert.Equal((false, true), (settings.settingsObject.Active, menu.sideButtons.Active));
        Assert.Same(menu.settings, page.World.Interface.Selection.Now);
    }

    [Fact]
    public void Who_leaves_sees_the_curtain_fall_first()
    {
        using var page = new OpenPage("menu");
        page.Click("Exit");
        Assert.False(page.Host.WantsToQuit);
        page.Tap(Key.Enter);
        page.Run(1);
        Assert.Equal((true, ""), (page.Host.WantsToQuit, page.Loader.sceneToLoad));
    }
}
