/*
 * Checks the map page up to the choice of a level: starting a day or its night, the confirmations,
 * the pictures of places, moons and hero, and how a try is prepared. Most tests act through
 * buttons, keys or the pointer, then read which scene the loader is to load and the state of
 * page.Try, whose skip_day tells a start at night from one in the morning.
 */
namespace Fenholt.Tests;

public class MapTests
{
    const string Level = "SceneForDemo_NewGraphic";

    [Fact]
    public void A_day_starts_at_once_but_skipping_to_its_night_has_to_be_confirmed()
    {
        using (var morning = new OpenPage("map"))
        {
            // A player who presses on through his rewards has not seen the map yet.
            morning.Tap(Key.Enter);
            Assert.Equal("", morning.Loader.sceneToLoad);
            // Enter counts only after the page has run for a while; the same key then starts the
            // day, not the night.
            morning.Run(1);
            morning.Tap(Key.Enter);
            Assert.Equal((Level, false), (morning.Loader.sceneToLoad, morning.Try.skip_day));
        }
        using var page = new OpenPage("map");
        page.Run(1);
        page.Click("Night");
        Assert.Equal("Skip the daylight and start with the night of day 1?", page.Find<StartSetWindow>().areYouSureQuestionText.Text);
        Assert.Equal("", page.Loader.sceneToLoad);

        page.Tap(Key.Enter);
        Assert.Equal((Level, true), (page.Loader.sceneToLoad, page.Try.skip_day));
    }

    /// <summary>
    /// The limit between a tap and a long press lies between 0.1 and 0.4 seconds. In both cases the
    /// place is white while pressed and gets its colour back on release, so the duration decides
    /// only about the start.
    /// </summary>
    [Theory]
    [InlineData(0.1f, Level)]
    [InlineData(0.4f, "")]
    public void A_tap_on_the_next_place_starts_its_day_and_a_long_press_only_highlights_it(float seconds, string scene)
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
    public void Declining_the_night_starts_the_next_day_in_the_morning()
    {
        using var page = new OpenPage("map");
        // This acts as a choice left over from before; it must be cleared by the time the place is
        // clicked, or the day would start at night.
        page.Try.skip_day = true;
        page.Click("Night");
        page.Click("Not yet");
        page.Click("1");
        Assert.Equal((Level, false), (page.Loader.sceneToLoad, page.Try.skip_day));
    }

    [Fact]
    public void Only_the_moon_of_the_current_day_is_shown()
    {
        using var page = new OpenPage("map-later");
        var moon = page.Find<MetaRedMoon>();
        page.Run(1.5f);
        // The posted SetDay is carried out during the next Run. A moon that was shown before then
        // has to be hidden again.
        page.World.Tasks.Post(() => moon.SetDay(0));
        page.Run(1.5f);
        Assert.Equal([0], Enumerable.Range(0, moon.smallMoonByDay.Length).Where(day => moon.smallMoonByDay[day].Object.Active));
    }

    [Fact]
    public void The_hero_looks_the_same_wherever_he_is_shown()
    {
        using var page = new OpenPage("map");
        page.User.progress.inventory.FindItemData("iron_helmet")!.count = 1;
        page.User.progress.getHero("warrior")!.equipment.addEquipment(new() { item_id = "iron_helmet", item_type = "HeadGear", slot = "inv_11" });
        foreach (var tab in (string[])["Hero", "Bag", "Map"])
        {
            page.Click(tab);
            page.Run(0.3f);
            if (tab == "Hero") page.Click("Numbers");
            var heroes = page.World.Scenes.Active.FindAll<SpriteChanger>();
            // The list with one entry checks the count too: a tab must show exactly one hero,
            // wearing the gear just put on.
            Assert.Equal(
                [("club-1", "iron_helmet", "None")],
                heroes.Select(static hero => (hero.figure.LookOf("Weapon"), hero.figure.LookOf("HeadGear"), hero.figure.LookOf("Armor"))));
        }
    }

    [Fact]
    public void A_set_starts_again_only_after_a_confirmation()
    {
        using var page = new OpenPage("map-days");
        page.Run(1);
        page.Click("Begin anew");
        // Enter alone takes the refusal, which is selected at first; after a step to the left it
        // confirms.
        page.Tap(Key.Enter);
        Assert.Equal(3, page.Try.day_num);

        page.Click("Begin anew");
        page.Tap(Key.Left);
        page.Tap(Key.Enter);
        Assert.Equal(0, page.Try.day_num);
        // day_num counts from 0, so its value 0 is offered as day 1.
        page.Click("Start day 1");
        Assert.Equal(Level, page.Loader.sceneToLoad);
    }

    [Fact]
    public void A_click_outside_the_outline_of_a_place_is_ignored()
    {
        using var page = new OpenPage("map");
        var place = page.Find<CustomButton>();
        // The point outside comes first, because a chosen scene stays in the loader and would hide
        // a wrong reaction afterwards.
        foreach (var (x, y, scene) in ((float, float, string)[])[(-100, 150, ""), (0, 100, Level)])
        {
            page.World.Input.MovePointer(PixelAt(page.World, place.Position + new System.Numerics.Vector3(x, y, 0)));
            page.Tap(Key.MouseLeft);
            Assert.Equal(scene, page.Loader.sceneToLoad);
        }
    }

    [Fact]
    public void The_entry_of_the_next_day_asks_before_it_starts()
    {
        using var page = new OpenPage("map");
        page.Click("Days");
        page.Run(1);
        page.Click("Day 1");
        page.Run(0.5f);
        Assert.Equal("Are you sure you want to start day 1?", page.Find<StartSetWindow>().areYouSureQuestionText.Text);
        page.Click("Start");
        Assert.Equal((Level, false), (page.Loader.sceneToLoad, page.Try.skip_day));
    }

    [Fact]
    public void A_set_that_starts_again_has_its_full_room_for_pigs_at_once()
    {
        using var page = new OpenPage("map");
        var units = page.User.GetMapData("map-1")!.units;
        Assert.Equal(12, units.maxUnitsCount);
        page.Click("Days");
        page.Run(1);
        page.Click("Begin anew");
        page.Run(1);
        page.Tap(Key.Left);
        page.Tap(Key.Enter);
        page.Run(1);
        // The map data is fetched again instead of reading units, so the check holds even if the
        // restart creates new objects.
        Assert.Equal(("2/12", 12), (page.Find<UserInterface>().Pigs.CountDisp.Text, page.User.GetMapData("map-1")!.units.maxUnitsCount));
    }

    /// <summary>
    /// Canvas positions start at the middle of the screen, and both axes are scaled by the height:
    /// on a screen twice as high as SharedHeight, x = 100 lies 200 pixels right of the middle.
    /// </summary>
    static System.Numerics.Vector2 PixelAt(World world, System.Numerics.Vector3 place) =>
        world.Drawing.ScreenSize / 2 + new System.Numerics.Vector2(place.X, place.Y) * world.Drawing.ScreenSize.Y / Canvas.SharedHeight;

    /// <summary>
    /// A map on its first visit skips the day although skip_day is false. On a visited one the
    /// stored choice is kept, with or without seconds played.
    /// </summary>
    [Theory]
    [InlineData(false, 0, false, true)]
    [InlineData(true, 0, false, false)]
    [InlineData(true, 0, true, true)]
    [InlineData(true, 90, false, false)]
    public void A_new_map_starts_at_sunset_and_other_days_are_not_skipped(bool visited, int secondsPlayed, bool skipped, bool skips)
    {
        using var page = new OpenPage("menu");
        var map = page.User.GetMapData("map-1")!;
        if (visited) map.SetInitializedTrue();
        map.sets["set-1"].progress.curren_set_try = new SetTryProgressData { day_num = 3, day_time = secondsPlayed, skip_day = skipped };

        var setTry = page.User.PrepareSetTry("map-1", "set-1");
        Assert.Same(page.Try, setTry);
        // A new map also gets a multiplier of 1 and three structures, while a visited one keeps 0
        // and gets no structures here.
        Assert.Equal((3, skips, visited ? 0 : 1), (setTry.day_num, setTry.skip_day, setTry.difficultyMultiplier));
        Assert.Equal(visited ? 0 : 3, map.structures.accessors.Count);
    }
}
