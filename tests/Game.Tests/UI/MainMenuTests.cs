using Fenholt.Engine;

namespace Fenholt.Tests.UI;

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
}
