/*
 * Builds the frame, labels and marks around a slot component and connects them with it. Callers
 * create the slot, Add fills in its references and returns it with its own type. Slots made by one
 * instance share one Ghost, which the caller must place in the scene.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Creates the slots of an inventory screen.</summary>
sealed class ItemSlots
{
    public static readonly Vector2 Size = new(102, 97);

    static readonly Color s_hint = Color.White.WithAlpha(0.18f);

    /// <summary>The picture of an item while it is dragged.</summary>
    public SceneObject Ghost { get; } = new("Ghost")
    {
        Active = false,
        Components = { new UIRect { Size = new(92, 92) }, new Image { Picture = "white", KeepsAspect = true, TakesPointer = false } },
    };

    /// <param name="hint">Name of the icon that shows what the slot is for.</param>
    public T Add<T>(Vector2 place, T slot, string hint = "") where T : Slot
    {
        var icon = Picture(new UIRect { Size = new(66, 66) }, "white");
        var count = Caption(new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-16, -8), Size = new(60, 34) }, "", Look.Small, TextAlign.Right);
        var worn = Icon(new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-6, 8), Size = new(36, 36) }, "check");
        var focus = Framed("Focus", "interface/focus", new UIRect { Fills = true, Size = new(14, 14) });
        focus.Require<Image>().TakesPointer = false;
        // Hidden until needed: highlighting the button switches the focus frame, and the slot
        // receives the mark for worn items.
        worn.Active = focus.Active = false;
        (slot.iconImage, slot.CountText, slot.wornMark) = (icon.Require<Image>(), count.Require<Label>(), worn);

        // The slot gets a default event, so its click handler cannot rely on pointer data.
        var button = new Button { onClick = { () => slot.OnPointerClick(default) }, onHighlight = { focus.SetActive } };
        var frame = Slot(new UIRect { AnchoredPosition = place, Size = Size }, icon, count, worn, focus);
        frame.Components.Add([button, slot, new ItemDrag { ghost = Ghost.Require<Image>() }, new OnButtonDownSoundPlayer { _soundProvider = Sounds.Button }]);
        // Available only now, as Slot creates the image along with the frame.
        slot.slotImage = frame.Require<Image>();
        if (hint.Length == 0) return slot;
        var outline = Icon(new UIRect { Size = new(58, 58) }, hint);
        outline.Require<Image>().Color = s_hint;
        frame.Children.Add(outline);
        // Added last but moved to the front of the children, so the hint lies behind the item's
        // icon.
        outline.Transform.SetFirstSibling();
        return slot;
    }
}
