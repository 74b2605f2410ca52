/*
 * Builds one screen with a sliding panel for the building sign, one for each workplace with
 * products, and a single one shared by the archer posts. The constructor goes through the finished
 * Town once, sends workplaces to Tools and collects the posts, whose common panel is made after
 * the loop. Slide puts every panel at the same spot and returns its controller. For workplaces and
 * posts this is linked with the building's dynamicAppear module, whose range Town.Keys has
 * limited. ShowWith is a separate call that ties the screen to the counters and a window.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>
/// The panels that slide up from the lower edge of the screen at some buildings. They show the purpose of the building, the tools of a
/// workplace, or a button that calls archers down.
/// </summary>
public sealed class TownPanels
{
    /// <summary>Relative to the lower edge. Hidden panels wait below it, on screens of any height.</summary>
    static readonly Vector2 s_place = new(-530, Canvas.SharedHeight / 2);

    readonly SceneObject _screen = Screen("TownPanels", ScreenOrder.Level);

    public TownPanels(Town town)
    {
        _screen.Require<Canvas>().LeavesKeysFree = true;
        // The label belongs to town.Sign and was created with the Town. It gets its place on the
        // screen here, and the sign receives the finished panel in return.
        var about = Plate(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, -16), Size = new(570, 172) },
            new SceneObject("Purpose") { Components = { new UIRect { Fills = true, Size = new(-56, -26) }, town.Sign.purpose } });
        about.Add(new GrowsWithText { text = town.Sign.purpose, margin = new(56, 66) });
        town.Sign.purposePanel = Slide(about);
        var posts = new List<DropArcherFromTowerBut>();
        foreach (var building in town.Buildings)
        {
            var near = building.Require<BuildingInitializer>().buildingActsPanel!.dynamicAppear;
            // Count is checked because Tools reads the first product. A workplace with an empty
            // list is treated like any other building, and one with products gets no archer button
            // even if it has an archerDefencePos.
            if (building is ProductionBase { productsThatBuildingCanMake.Count: > 0 } workplace) Tools(workplace, near);
            else if (building.archerDefencePos is { } post)
                posts.Add(new() { archerDefencePost = post, activateUponGetCloseModule = near, enableToActivate = true });
        }
        // The button calls DropArcher on each collected post, not just on the nearest one.
        var down = Slide(Area(new UIRect { Size = new(420, 96) },
            Button(new UIRect { Size = new(400, 96) }, Phrase.Of("town.come-down"), () => posts.ForEach(static post => post.DropArcher())),
            Key(new(200, 40), 52)));
        // Needs a second pass, as the shared panel did not exist while the posts were collected.
        foreach (var post in posts)
        {
            post.ButPanelController = down;
            down.Object.Add(post);
        }
    }

    public IEnumerable<SceneObject> Roots => [_screen];

    /// <param name="counters">The panels are only visible while this object is.</param>
    /// <param name="window">A window that hides the panels.</param>
    public void ShowWith(SceneObject counters, SceneObject window) =>
        _screen.Components.Add([new CanvasGroup(), new FadesWith { canvas = counters, windows = { window } }]);

    void Tools(ProductionBase workplace, ActivateUponGetCloseModule near)
    {
        // A dual workplace without alternateProgress gets the panel for a single tool.
        if (workplace is DualProductionBase { alternateProgress: not null } dual)
        {
            // Each of these slots is 104 wide, so they cover -248 to -144 and -122 to -18, which
            // leaves a gap of 22 between them.
            var (left, right) = (Variant(dual.MainType, -196, chosen: true), Variant(dual.AlternateType, -70, chosen: true));
            var (store, other) = (Words(new(134, 30), 250), Words(new(160, -26), 200));
            var panel = Slide(Plate(new UIRect { Size = new(570, 160) }, left.buttonRect.Object, right.buttonRect.Object, store, Key(new(32, -26), 42), other));
            workplace.productCounter = new ChooseVariant
            {
                workplace = workplace, near = near, botPanelController = panel, leftVariant = left, rightVariant = right,
                colors = (Color.White, Color.Hex("#8d7f88")),
                storeText = store.Require<Label>(), otherText = other.Require<Label>(),
            };
        }
        else
        {
            var variant = Variant(workplace.productsThatBuildingCanMake[0].Type, -136, chosen: false);
            var store = Words(new(60, 0), 250);
            store.Require<Label>().Phrase = variant.instType.InStore();
            workplace.productCounter = new SingleChoiceVariant
            {
                workplace = workplace,
                near = near,
                botPanelController = Slide(Plate(new UIRect { Size = new(430, 150) }, variant.buttonRect.Object, store)),
                variant = variant,
            };
        }
        // Both branches have set productCounter and its controller by now. The counter lives on
        // the object of its own panel.
        workplace.productCounter.botPanelController.Object.Add(workplace.productCounter);
    }

    BottomPanelController Slide(SceneObject content)
    {
        // The outer object fixes the spot at the lower edge, and this inner rect is the one the
        // controller gets as choosePanel, so moving it leaves s_place untouched.
        var place = new UIRect { Size = new(560, 140) };
        var panel = new SceneObject("Panel") { Components = { place }, Children = { content } };
        var shown = new SceneObject("Shown")
        {
            Components = { new UIRect { Anchor = Anchors.Bottom, Pivot = Anchors.Center, AnchoredPosition = s_place, Size = new(560, 140) } },
            Children = { panel },
        };
        var slide = new BottomPanelController { choosePanel = place, canvas = panel };
        _screen.Children.Add(shown);
        shown.Add(slide);
        return slide;
    }

    /// <summary>A tool with the number in stock, and a ring that shows the progress of the next one.</summary>
    static UIInstrumentVariant Variant(InstrumentForUnit tool, float x, bool chosen)
    {
        var place = new UIRect { AnchoredPosition = new(x, 0), Size = chosen ? new(104, 104) : new(116, 116) };
        var icon = Picture(new UIRect { AnchoredPosition = new(-12, 10), Size = new(56, 56) }, WorkplaceTemplate.Picture(tool));
        var count = Caption(new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-2, 0), Size = new(56, 44) }, "0", Look.Large);
        var ring = Ring(new UIRect { Fills = true }, Look.Gold, out var fill);
        var slot = chosen ? Pressable(place, "interface/round-button/disabled", null, ring, icon, count) : Area(place, ring, icon, count);
        // Only a chosen slot is made with Pressable, hence Get and not Require for the button.
        return new()
        {
            instType = tool, buttonRect = place, countText = count.Require<Label>(), progressBar = fill, frame = ring.Require<Image>(),
            button = slot.Get<Button>(),
        };
    }

    /// <summary>The key that presses the panel's button.</summary>
    static SceneObject Key(Vector2 place, float size) => KeyCap.Build(new UIRect { AnchoredPosition = place, Size = new(size, size) }, "panel");

    static SceneObject Words(Vector2 place, float width) =>
        Caption(new UIRect { AnchoredPosition = place, Size = new(width, 40) }, "", Look.Small, TextAlign.Left);
}
