namespace Fenholt.Tests;

public class MapTests
{
    const string Level = "SceneForDemo_NewGraphic";

    [Theory]
    [InlineData(false, "Are you sure you want to start day 1?")]
    [InlineData(true, "Are you sure you want to start of full moon day 1?")]
    public void A_day_starts_in_the_morning_or_at_sunset_as_the_player_confirms(bool atNight, string question)
    {
        using var page = new OpenPage("map");
        page.Click(atNight ? "icons/moon" : "Start day 1");
        Assert.Equal(question, page.Find<StartSetWindow>().areYouSureQuestionText.Text);
        Assert.Equal("", page.Loader.sceneToLoad);

        page.Tap(Key.Enter);
        Assert.Equal((Level, atNight), (page.Loader.sceneToLoad, page.Try.skip_day));
    }

    [Theory]
    [InlineData(0.1f, Level)]
    [InlineData(0.4f, "")]
    public void A_tap_on_the_next_place_starts_its_day_and_a_long_press_only_looks_at_it(float seconds, string scene)
    {
        using var page = new OpenPage("map");
        var picture = page.Find<MapZone>().zoneImages[0];
        var color = picture.Color;
        page.Point("1");
        page.World.Input.Press(Key.MouseLeft);
        page.Run(seconds);
        Assert.Equal(Color.White, picture.Color);
        page.World.Input.Release(Key.MouseLeft);
        page.Run(0.1f);
        Assert.Equal((scene, color), (page.Loader.sceneToLoad, picture.Color));
    }

    [Fact]
    public void A_set_begins_anew_only_if_the_player_means_it()
    {
        using var page = new OpenPage("map-days");
        page.Run(1);
        page.Click("Begin anew");
        page.Tap(Key.Enter);
        Assert.Equal(3, page.Try.day_num);

        page.Click("Begin anew");
        page.Tap(Key.Left);
        page.Tap(Key.Enter);
        Assert.Equal(0, page.Try.day_num);
        page.Click("Start day 1");
        Assert.True(page.Find<StartSetWindow>().IsActiveAndEnabled);
    }

    [Fact]
    public void A_click_beside_the_outline_of_a_place_misses_it()
    {
        using var page = new OpenPage("map");
        var place = page.Find<CustomButton>();
        foreach (var (x, y, scene) in ((float, float, string)[])[(-100, 150, ""), (0, 100, Level)])
        {
            page.World.Input.MovePointer(PixelAt(page.World, place.Position + new System.Numerics.Vector3(x, y, 0)));
            page.Tap(Key.MouseLeft);
            Assert.Equal(scene, page.Loader.sceneToLoad);
        }
    }

    static System.Numerics.Vector2 PixelAt(World world, System.Numerics.Vector3 place) =>
        world.Drawing.ScreenSize / 2 + new System.Numerics.Vector2(place.X, place.Y) * world.Drawing.ScreenSize.Y / Canvas.SharedHeight;

    [Theory]
    [InlineData(false, 0, false, true)]
    [InlineData(true, 0, false, false)]
    [InlineData(true, 0, true, true)]
    [InlineData(true, 90, false, false)]
    public void A_new_map_begins_at_sunset_and_a_day_that_was_left_where_it_was(bool visited, int secondsPlayed, bool skipped, bool skips)
    {
        using var page = new OpenPage("menu");
        var map = page.User.GetMapData("map-1")!;
        if (visited) map.SetInitializedTrue();
        map.sets["set-1"].progress.curren_set_try = new SetTryProgressData { day_num = 3, day_time = secondsPlayed, skip_day = skipped };

        var setTry = page.User.PrepareSetTry("map-1", "set-1");
        Assert.Same(page.Try, setTry);
        Assert.Equal((3, skips, visited ? 0 : 1), (setTry.day_num, setTry.skip_day, setTry.difficultyMultiplier));
        Assert.Equal(visited ? 0 : 3, map.structures.accessors.Count);
    }
}
