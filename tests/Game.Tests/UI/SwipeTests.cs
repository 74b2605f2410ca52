/*
 * Drags elements on the map page, where a swipe can switch between views. Each entry of s_drags
 * opens the place of an element and returns it; the theory drags it both ways and expects the same
 * view button as before. The last test swipes over the background and expects a switch, which
 * shows that Drag really produces a swipe and the other tests do not pass for lack of one.
 */
namespace Fenholt.Tests;

/// <summary>Dragging an element between the days does not switch to another view.</summary>
public sealed class SwipeTests : IDisposable
{
    readonly OpenPage _page = new("map");

    /// <summary>
    /// A property is evaluated when it is read, so it may stand above the dictionary, which is
    /// filled during static initialization. Only the names are handed to the test, which looks up
    /// the function itself.
    /// </summary>
    public static TheoryData<string> Draggable => new(s_drags.Keys);

    /// <summary>Opens the element that is dragged, and returns it.</summary>
    static readonly Dictionary<string, Func<OpenPage, Component>> s_drags = new()
    {
        ["an item"] = static page => Open(page, "Bag", static page => page.Find<SlotManager>().inventorySlotsPanel.inventorySlots[4]),
        ["a talent"] = static page => Open(page, "Hero", static page => page.World.Scenes.Active.FindAll<MetaAvailableSkill>()[5]),
        ["a unit"] = static page => Open(page, "Army", static page => page.Find<MetaArmyView>().variants[2].button),
        ["a shelf"] = static page => Open(page, "Market", static page => page.Find<BuyInstrumentItem>()._icon),
        ["a slider"] = static page => Open(page, "Settings", static page => page.Find<ResolutionSetting>()._resolutionSlider),
        ["a question"] = static page => Open(page, "Start day 1", static page => page.Find<StartSetWindow>().areYouSureQuestionText),
        ["the set overview"] = static page =>
        {
            page.Find<SetsListView>().OnPointerClick(default);
            page.Run(0.8f);
            return page.Find<SetOverview>().Require<ScrollModal>().scroll;
        },
        ["the gifts"] = static page => Open(page, "Gifts", static page => page.Find<DailyRewardsManager>()._rewardItems[5]),
    };

    public void Dispose() => _page.Dispose();

    [Theory]
    [MemberData(nameof(Draggable))]
    public void Dragging_an_element_does_not_change_the_view(string what)
    {
        var target = s_drags[what](_page);
        var view = _page.Find<MetaInterfaceView>();
        // Read after the element was opened, because opening may itself change the view.
        var before = view.currentButton;
        foreach (var way in (float[])[-900, 900])
        {
            // The position is read anew for each way, since the first drag may have moved the
            // element.
            Drag(target.Position, way);
            Assert.Equal(before, view.currentButton);
        }
    }

    [Fact]
    public void A_swipe_on_the_background_changes_the_view()
    {
        _page.Click("Army");
        _page.Run(0.3f);
        // Goes from x = 900 to x = 200 in interface units, less far than the drags of the
        // elements.
        Drag(new(900, 100, 0), -700);
        Assert.True(_page.Find<MetaInterfaceView>().interfaces[^1].Active);
    }

    static Component Open(OpenPage page, string button, Func<OpenPage, Component> find)
    {
        page.Click(button);
        page.Run(0.8f);
        return find(page);
    }

    void Drag(Vector3 from, float way)
    {
        var (input, face) = (_page.World.Input, _page.World.Interface);
        input.MovePointer(face.ToPixels(new(from.X, from.Y)));
        input.Press(Key.MouseLeft);
        // The pointer moves in five equal parts with time between them, so the game sees a
        // movement and not a jump. For a way of -900 each part is -180, and the last one ends
        // exactly at the full distance.
        for (var step = 1; step <= 5; step++)
        {
            _page.Run(0.02f);
            input.MovePointer(face.ToPixels(new(from.X + way * step / 5, from.Y)));
        }
        input.Release(Key.MouseLeft);
        // Leaves time for a switch of the view to happen before the caller checks it.
        _page.Run(0.4f);
    }
}
