/*
 * Opens pages of the game and fails if ScreenLayout finds texts that are cut off or covered.
 * AssertReadable repeats the check for every available language in both screen shapes and gathers
 * the faults before it fails, so one run reports them together. The two tests in the town set the
 * screen size themselves and move the hero instead, because the camera view and the signs in it
 * depend on where the hero stands.
 */
using Vector2 = System.Numerics.Vector2;

namespace Fenholt.Tests;

/// <summary>Checks wide and square screens in every language.</summary>
public class ScreenLayoutTests
{
    /// <summary>
    /// Both have the same height, so only the width differs: 16:9 and 4:3.
    /// </summary>
    static readonly Vector2[] s_shapes = [new(1280, 720), new(960, 720)];

    /// <summary>Only those pages of the town that have texts of their own.</summary>
    static readonly string[] s_town =
    [
        "town", "town-left", "town-1-right", "town-1-far-left", "town-3", "town-3-left", "town-damaged-3", "town-fallen", "town-growing", "town-falling",
        "window-tower", "window-bath-house", "harvest-grove", "harvest-mound", "town-at-work",
    ];

    public static TheoryData<string> Pages => new(
    [
        .. new[] { WindowPages.All, MenuPages.All, StoryPages.All, LessonPages.All, BootPages.All }
            .SelectMany(static pages => pages).Select(static page => page.Name),
        .. s_town,
    ]);

    [Theory]
    [MemberData(nameof(Pages))]
    public void No_text_is_cut_off_or_overlaps_another_text_or_a_button(string name)
    {
        using var page = new OpenPage(name);
        // The items from the box get their texts when they have landed.
        page.Run(name == "shop-box" ? 6 : 3);
        AssertReadable(page);
    }

    [Fact]
    public void The_description_of_each_item_in_the_bag_is_readable()
    {
        using var page = new OpenPage("bag");
        page.Run(1);
        // Empty slots are skipped, since only an item has a description. The whole check of
        // languages and shapes runs again after each click.
        foreach (var slot in page.Find<SlotManager>().inventorySlotsPanel.inventorySlots.Where(static slot => slot.Item is not null))
        {
            page.Click(slot);
            page.Run(0.5f);
            AssertReadable(page);
        }
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(960, 720)]
    public void Alerts_and_remarks_do_not_cover_the_signs_of_buildings(int width, int height)
    {
        using var page = new OpenPage("town-1");
        page.World.Drawing.ScreenSize = new(width, height);
        var (hero, alerts) = (page.Find<Player>().movement, page.Find<AlertsQueueHolder>());
        // Visits 13 places, from -24 to 24 in steps of 4. The alert and the remark are issued anew
        // at each, so both can meet the signs that are in view there.
        for (var x = -24; x <= 24; x += 4)
        {
            alerts.QueueAlert([new("A caravan rests before our right gate")]);
            page.Find<Aside>().Say(Phrase.Of("hero.none-fit"));
            hero.Position = hero.Position with { X = x };
            page.Run(1.5f);
            // Without a visible alert the check below would prove nothing.
            Assert.True(alerts.IsShowing);
            var faults = new ScreenLayout(page.World).Faults().ToArray();
            Assert.True(faults.Length == 0, $"at {x}: {string.Join("\n", faults)}");
            // With the 1.5 seconds above, 5 seconds pass at each place before the next alert is
            // queued.
            page.Run(3.5f);
        }
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(960, 720)]
    public void The_speech_box_does_not_cover_the_signs_of_the_tallest_buildings(int width, int height)
    {
        using var page = new OpenPage("town-3");
        page.World.Drawing.ScreenSize = new(width, height);
        page.Find<StoryTeller>().Tell([new(Phrase.Of("errand.restore-wall-asked"))]);
        var (hero, box) = (page.Find<Player>().movement, page.Find<MajorDialogueBox>().DialogueAppearer);
        foreach (var building in page.World.Scenes.Active.FindAll<Building>())
        {
            hero.Position = hero.Position with { X = building.Position.X };
            page.Run(1.5f);
            // The box has to be open still, or its free place would say nothing about the signs.
            Assert.True(box.panelOpened);
            var place = box._dialogueBox.Require<UIRect>();
            // The rectangle of the box is local to its own transform, so two opposite corners are
            // turned into world coordinates before they form the area to test.
            var (from, to) = (place.Transform.PointToWorld(new(place.Rect.Min, 0)), place.Transform.PointToWorld(new(place.Rect.Max, 0)));
            Assert.False(
                OverlapGuard.IsTaken(place.Object.GetAbove<Canvas>()!, Rect.Between(new(from.X, from.Y), new(to.X, to.Y))), $"at {building.buildingID}");
        }
    }

    static void AssertReadable(OpenPage page)
    {
        // Kept because the loop replaces the language. Its device is handed to every language that
        // is tried, and the language itself is set again at the end.
        var (language, found) = (page.World.Language, new List<string>());
        foreach (var spoken in page.World.Container.Resolve<LocalizationSettings>().AvailableLocales)
            foreach (var shape in s_shapes)
            {
                (page.World.Language, page.World.Drawing.ScreenSize) = (spoken.Language.On(language.Device), shape);
                // Texts and layout get a moment to follow the new language and size before they
                // are measured.
                page.Run(0.1f);
                found.AddRange(new ScreenLayout(page.World).Faults().Select(fault => $"{spoken.Name}, {shape.X} x {shape.Y}: {fault}"));
            }
        page.World.Language = language;
        Assert.True(found.Count == 0, string.Join("\n", found));
    }
}
