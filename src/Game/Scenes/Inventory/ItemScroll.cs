/*
 * Lays out one scroll: icon, name, rows of title and value, and two buttons. The constructor makes
 * a row for each title and hands out the value labels in the same order through Values. AddText
 * and AddIcon can be called afterwards to add to the same sheet. Root starts inactive.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>A scroll with the details of an item, and a button to put it on or take it off.</summary>
sealed class ItemScroll
{
    const float Width = 390, Length = 510, RowHeight = 42;
    const float IconTop = -30, NameTop = -152, FirstRow = -212;

    readonly SceneObject _content;
    /// <summary>
    /// Number of rows so far, and so also the index of the next one.
    /// </summary>
    int _rows;

    /// <param name="place">The middle of the upper edge.</param>
    public ItemScroll(Vector2 place, params Phrase[] rows)
    {
        var icon = Picture(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, IconTop), Size = new(120, 120) }, "white");
        var name = Text(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, NameTop), Size = new(Width - 60, 56) }, "", Look.Large, TextAlign.Center);
        // Must exist before the next line, because AddRow puts its texts into it.
        Numbers = Area(new UIRect { Fills = true });
        (Icon, Values) = (icon.Require<Image>(), [.. rows.Select(AddRow)]);
        // Both buttons lie on the same spot, so only one should be visible at a time.
        var (equip, unequip) = (Choice(Phrase.Of("bag.equip")), Choice(Phrase.Of("bag.take-off")));
        Root = Area(new UIRect { Size = Vector2.Zero });
        // The rectangle is placed by its middle, so it moves down by half the rolled height to
        // keep its upper edge at the given place.
        var scroll = new ScrollSheet
        {
            // The key for leaving closes the whole inventory, not only this scroll.
            Place = new UIRect { AnchoredPosition = place - new Vector2(0, ScrollSheet.Rolled / 2), Size = new(Width, ScrollSheet.Rolled) },
            Length = Length,
            HangsDown = true,
            TakesKeys = false,
        }.LayOn(Root, icon, name, Numbers, equip, unequip);
        scroll.Label = name.Require<Label>();
        // Read only after LayOn, which gives the icon its parent. Later additions go to that same
        // parent.
        _content = icon.Transform.Parent!.Object;
        Buttons = new() { modalWindow = scroll, equip = equip.Require<Button>(), unequip = unequip.Require<Button>() };
        Root.Active = false;
    }

    public SceneObject Root { get; }
    public SceneObject Numbers { get; }
    public Image Icon { get; }
    public Label[] Values { get; }
    public ActionsWithInventoryItemPanel.EquipUnequipBut Buttons { get; }

    /// <param name="below">The number of rows above the text.</param>
    public Label AddText(int below = 0)
    {
        // The text shrinks as it moves down, so its lower end stays put: with 2 rows it starts at
        // -296 and is 116 high. From 5 rows on the height would be negative.
        var above = below * RowHeight;
        var place = new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, FirstRow - above), Size = new(Width - 90, 200 - above) };
        var text = Text(place, "", Look.Body, TextAlign.Center);
        _content.Children.Add(text);
        return text.Require<Label>();
    }

    /// <summary>An icon in the last row, between title and value.</summary>
    public Image AddIcon(string picture)
    {
        // Needs at least one row. With two rows the icon lies at -212 - 42 = -254.
        var place = new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, FirstRow - (_rows - 1) * RowHeight), Size = new(RowHeight, RowHeight) };
        var icon = Picture(place, picture);
        _content.Children.Add(icon);
        return icon.Require<Image>();
    }

    Label AddRow(Phrase title)
    {
        // Uses the count before raising it, so the first row lies exactly at FirstRow.
        var y = FirstRow - _rows++ * RowHeight;
        var value = Text(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, y), Size = new(Width - 112, RowHeight) }, "", Look.Body, TextAlign.Right);
        value.Require<Label>().Color = Look.Crimson;
        // The title is 86 narrower than the value and moved left by about half of that, so both
        // begin at the same left edge.
        Numbers.Children.Add(
            [Text(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(-40, y), Size = new(Width - 192, RowHeight) }, title, Look.Small), value]);
        return value.Require<Label>();
    }

    /// <summary>
    /// Leaves room for six rows above the button, however many the scroll has, so its place is -212
    /// - 252 - 10 = -474.
    /// </summary>
    static SceneObject Choice(Phrase text) =>
        Button(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, FirstRow - 6 * RowHeight - 10), Size = new(280, 88) }, text);
}
