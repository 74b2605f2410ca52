using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>What slides up from the lower edge of the screen at some buildings: the tools of a workplace, and the way down for archers.</summary>
public sealed class TownPanels
{
    /// <summary>From the lower edge, for the panels wait below it, however high the screen is.</summary>
    static readonly Vector2 s_place = new(-530, Canvas.SharedHeight / 2);

    readonly SceneObject _screen = Screen("TownPanels", ScreenOrder.Level);

    public TownPanels(IEnumerable<Building> buildings)
    {
        var posts = new List<DropArcherFromTowerBut>();
        foreach (var building in buildings)
        {
            var near = building.Require<BuildingInitializer>().buildingActsPanel!.dynamicAppear;
            if (building is ProductionBase { productsThatBuildingCanMake.Count: > 0 } workplace) Tools(workplace, near);
            else if (building.archerDefencePos is { } post)
                posts.Add(new() { archerDefencePost = post, activateUponGetCloseModule = near, enableToActivate = true });
        }
        var down = Slide(Area(new UIRect { Size = new(420, 96) },
            Button(new UIRect { Size = new(400, 96) }, Phrase.Of("town.come-down"), () => posts.ForEach(static post => post.DropArcher())), Key(new(200, 40))));
        foreach (var post in posts)
        {
            post.ButPanelController = down;
            down.Object.Add(post);
        }
    }

    public IEnumerable<SceneObject> Roots => [_screen];

    void Tools(ProductionBase workplace, ActivateUponGetCloseModule near)
    {
        if (workplace is DualProductionBase dual)
        {
            var (left, right) = (Variant(dual.MainType, -80, chosen: true), Variant(dual.AlternateType, 80, chosen: true));
            var panel = Slide(Area(
                new UIRect { Size = new(400, 130) },
                left.buttonRect.Object,
                right.buttonRect.Object,
                Key(new(0, 56)),
                Words(Phrase.Of("workplace.choose"), 102)));
            workplace.productCounter = new ChooseVariant
            {
                workplace = workplace, near = near, botPanelController = panel, leftVariant = left, rightVariant = right,
                colors = (Color.White, Color.Hex("#8d7f88")),
            };
        }
        else
        {
            var variant = Variant(workplace.productsThatBuildingCanMake[0].Type, 0, chosen: false);
            workplace.productCounter = new SingleChoiceVariant
            {
                workplace = workplace,
                near = near,
                botPanelController = Slide(Area(new UIRect { Size = new(400, 130) }, variant.buttonRect.Object, Words(Phrase.Of("workplace.store"), 84))),
                variant = variant,
            };
        }
        workplace.productCounter.botPanelController.Object.Add(workplace.productCounter);
    }

    BottomPanelController Slide(SceneObject content)
    {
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

    /// <summary>A tool with its number in store, and a ring that closes while the next one is made.</summary>
    static UIInstrumentVariant Variant(InstrumentForUnit tool, float x, bool chosen)
    {
        var place = new UIRect { AnchoredPosition = new(x, 0), Size = new(128, 128) };
        var icon = Picture(new UIRect { Size = new(62, 62) }, WorkplaceTemplate.Picture(tool));
        var count = Caption(new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(6, -6), Size = new(56, 44) }, "0", Look.Large);
        var ring = Ring(new UIRect { Fills = true }, Look.Gold, out var fill);
        var slot = chosen ? Pressable(place, "interface/round-button/disabled", null, ring, icon, count) : Area(place, ring, icon, count);
        return new()
        {
            instType = tool, buttonRect = place, countText = count.Require<Label>(), progressBar = fill, frame = ring.Require<Image>(),
            button = slot.Get<Button>(),
        };
    }

    /// <summary>Does what the panel offers.</summary>
    static SceneObject Key(Vector2 place) => KeyCap.Build(new UIRect { AnchoredPosition = place, Size = new(52, 52) }, "X", "LB");

    static SceneObject Words(Phrase words, float y) => Caption(new UIRect { AnchoredPosition = new(0, y), Size = new(380, 40) }, words, Look.Small);
}
