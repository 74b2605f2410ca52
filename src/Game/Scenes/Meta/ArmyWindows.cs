/*
 * Builds the purchase window and two text windows, each through a Template that receives the way
 * to build it. BuildBuy and BuildText first make the content and then pass it to Scroll, which
 * lays it on a new screen and returns that screen with its scroll. The purchase view needs both,
 * so it is made after them. Counted makes the icons with a number beside them.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The windows that the army's tab opens.</summary>
static class ArmyWindows
{
    /// <summary>Distance of the columns from the middle. Coins are on the left, gems on the right.</summary>
    const float Column = 166;

    public static readonly Template Buy = new("Modal_BuyUnit", BuildBuy);
    /// <summary>
    /// Starts with an empty text. BuildText hands the label to the scroll as MainText, through
    /// which the words can be set.
    /// </summary>
    public static readonly Template Stats = new("Modal_UnitStats", () => BuildText(new(560, 270), "", onPlate: true));
    public static readonly Template NoRoom = new("Modal_NoRoom", () => BuildText(new(640, 200), Phrase.Of("army.no-room"), onPlate: false));

    static SceneObject BuildBuy()
    {
        var unit = Counted(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -96), Size = new(190, 130) }, new(96, 96), "white", "interface/slot");
        var (fewer, further) = (
            RoundButton(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(-156, -114), Size = new(88, 88) }, "minus"),
            RoundButton(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(156, -114), Size = new(88, 88) }, "plus"));
        var (forCoins, forGems) = (Line(-Column), Line(Column));
        // In one area, which is hidden for units that need neither.
        var woodcutters = Counted(
            new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(-Column - 68, -346), Size = new(120, 64) },
            new(56, 56),
            "icons/units/woodcutter");
        // Becomes a child of the woodcutter's area, so its X of 132 is measured from there.
        var tools = Caption(new UIRect { AnchoredPosition = new(132, 0), Size = new(130, 64) }, "", Look.Large);
        woodcutters.Object.Children.Add(tools);
        var (coins, gems) = (
            Quiet(Button(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(-Column, -424), Size = new(290, 92) }, "")),
            Quiet(Button(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(Column, -424), Size = new(290, 92) }, "")));
        var toPay = Text(
            new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -236), Size = new(640, 40) }, Phrase.Of("army.to-pay"), Look.Small, TextAlign.Center);
        // The plus button is passed twice: as the sheet's First control and as part of the
        // content.
        var (screen, scroll) = Scroll(
            760, 448, further.Require<Button>(), unit.Object, fewer, further, toPay, forCoins, forGems, woodcutters.Object, coins, gems);
        var view = screen.Add(new ArmyBuyView
        {
            ModalWindow = scroll, canvas = screen.Require<Canvas>(), buyClip = Sounds.Bought,
            buyCoins = coins.Require<Button>(), buyCoinsValue = coins.GetBelow<Label>()!,
            buyGems = gems.Require<Button>(), buyGemsValue = gems.GetBelow<Label>()!,
            selectUnitContainer = unit, woodcutterUnitContainer = woodcutters, resourcesText = tools.Require<Label>(),
            toPay = toPay.Require<UIRect>(), mainText = forCoins.Require<Label>(), coinDiamondText = forGems.Require<Label>(),
        });
        // Added after the view exists, because the handlers are its methods. The two purchase
        // buttons get no handler here; the view receives them as buyCoins and buyGems.
        fewer.Require<Button>().onClick.Add(view.SubtractMultipleBuy);
        further.Require<Button>().onClick.Add(view.AddMultipleBuy);
        return screen;
    }

    static SceneObject BuildText(Vector2 size, Phrase words, bool onPlate)
    {
        // A negative size is a margin on a rect that fills its parent. On a plate two margins add
        // up: in an area of 560 by 270 the plate keeps 450 by 230 and the text 390 by 200. Without
        // a plate, the text takes this place itself.
        var place = new UIRect { Fills = true, Size = new(-110, -40) };
        var text = onPlate
            ? Caption(new UIRect { Fills = true, Size = new(-60, -30) }, words, align: TextAlign.Left)
            : Text(place, words, align: TextAlign.Center);
        text.Require<Label>().Wraps = true;
        var (screen, scroll) = Scroll(size.X, size.Y, first: null, onPlate ? Plate(place, text) : text);
        scroll.MainText = text.Require<Label>();
        return screen;
    }

    /// <summary>
    /// The sheet is placed with its rolled height, and the full one goes in separately as Length.
    /// The text windows pass null for first, as they have no control to select.
    /// </summary>
    static (SceneObject Screen, ScrollModal Scroll) Scroll(float width, float length, Selectable? first, params SceneObject[] content)
    {
        var screen = Screen("", ScreenOrder.Outcome, Backdrop());
        return (screen, new ScrollSheet
        {
            Place = new UIRect { Size = new(width, ScrollSheet.Rolled) },
            Length = length,
            IsMadeAnew = true,
            First = first,
        }.LayOn(screen, content));
    }

    static SceneObject Line(float x) =>
        Text(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(x, -278), Size = new(320, 76) }, "", Look.Small, TextAlign.Center);

    /// <summary>
    /// With a frame, the icon and the count move inwards by 16 and 18 units; without one they sit
    /// at the ends of place.
    /// </summary>
    static UnitContainer Counted(UIRect place, Vector2 iconSize, string picture, string frame = "")
    {
        var (icon, count) = (
            Picture(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(frame.Length > 0 ? 16 : 0, 0), Size = iconSize }, picture),
            Caption(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(frame.Length > 0 ? -18 : 0, 0), Size = new(60, 60) }, "", Look.Large));
        var container = new UnitContainer { icon = icon.Require<Image>(), count = count.Require<Label>() };
        var root = frame.Length > 0 ? Framed("Unit", frame, place, icon, count) : Area(place, icon, count);
        // The container goes on the root, so that BuildBuy can lay out and extend the whole
        // through its Object.
        root.Add(container);
        return container;
    }
}
