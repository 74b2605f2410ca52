/*
 * Builds the hidden screen on which a bought box opens and shows its contents. Weapon rows, armour
 * rows and a description are laid over the same part of one scroll sheet, and ModalBoxViewNew
 * receives them as separate groups to choose from. Rows makes the lines of numbers, Centred places
 * things by their distance from the upper edge, and Backing makes the plate behind the rows. Build
 * returns the view, whose screen the caller must still add to its scene.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The window in which a box opens.</summary>
static class BoxWindow
{
    const float Width = 620, Length = 500, RowHeight = 46, FirstRow = -296;

    /// <summary>Height of the box, relative to the upper edge.</summary>
    const float BoxTop = -290;

    public static ModalBoxViewNew Build(AudioSource source)
    {
        var (box, icon) = (Picture(Centred(BoxTop, 240, 240), "white"), Picture(new UIRect { Size = new(104, 104) }, "white"));
        var frame = Slot(new UIRect { Size = new(164, 156) }, icon);
        var name = Text(new UIRect { AnchoredPosition = new(112, 24), Size = new(250, 60) }, "", Look.Large, TextAlign.Center);
        var state = Text(new UIRect { AnchoredPosition = new(112, -28), Size = new(250, 44) }, "", Look.Small, TextAlign.Center);
        (name.Require<Label>().Wraps, state.Require<Label>().Color) = (false, Look.Green);
        var shade = Framed("Shade", "interface/plate", new UIRect { Size = new(520, 190) });
        var place = Centred(BoxTop, 520, 190);
        var item = Area(place, shade, frame, name, state);

        // The order of the titles decides the index of each value below: the fifth title, seconds
        // a blow, becomes weapon[4] and so attackSpeed. Change the titles and the indices
        // together.
        var (weapon, weaponRows) = Rows(
            Phrase.Of("bag.damage"), Phrase.Of("bag.kind"), Phrase.Of("bag.critical-damage"), Phrase.Of("bag.critical-chance"),
            Phrase.Of("bag.seconds-a-blow"), Phrase.Of("bag.reach"));
        var (armour, armourRows) = Rows(Phrase.Of("bag.armour"), Phrase.Of("bag.weight"));
        var about = Text(Centred(FirstRow - 20, 460, 180), "", Look.Body, TextAlign.Center);
        // One row below the first, at -296 - 46 = -342, which is the height of the second armour
        // row, the weight.
        var weight = Picture(Centred(FirstRow - RowHeight, RowHeight, RowHeight), "icons/vest");
        var (behindWeapon, behindArmour) = (Backing(), Backing());
        // The weapon rows get a common parent, so that TextWeapon can address them as one object
        // beside the description.
        var numbers = Area(new UIRect { Fills = true }, [.. weaponRows.Select(static row => row.Object)]);
        // The view keeps this particle system for its openings, so it must outlast the first
        // burst.
        var sparks = Sparks.Build(removesItself: false);
        sparks.Require<UIRect>().AnchoredPosition = new(0, 20);

        var screen = Screen("Box", ScreenOrder.Outcome, Backdrop());
        // The list runs from back to front: plates, then texts, then the item and the box, with
        // the sparks over everything.
        var scroll = new ScrollSheet { Place = new UIRect { Size = new(Width, ScrollSheet.Rolled) }, Length = Length }
            .LayOn(screen, [behindWeapon, behindArmour, numbers, about, .. armourRows.Select(static row => row.Object), weight, item, box, sparks]);
        // The name label and the icon image are handed to _iconInfo, TextWeapon and TextArmour
        // alike. They are the same objects, so what one group writes there replaces what another
        // wrote.
        var window = new ModalBoxViewNew
        {
            _scrollModal = scroll, _openParticle = sparks.Require<ParticleSystem>(), _audioSource = source,
            _boxViewClip = Sounds.Card, _boxOpeningClip = Sounds.Key, _boxOpenedClip = Sounds.Prize,
            _iconInfo = new()
            {
                ItemIconContainer = place, ItemIconBackground = shade.Require<Image>(), IconBackground = frame.Require<Image>(),
                Icon = icon.Require<Image>(), BoxIcon = box.Require<Image>(),
                ItemName = name.Require<Label>(), ItemRarity = state.Require<Label>(),
            },
            _weaponInfo = new()
            {
                WeaponInfos = [.. weaponRows, about.Require<UIRect>()], Background = behindWeapon.Require<Image>(),
                TextWeapon = new()
                {
                    Name = name.Require<Label>(), image = icon.Require<Image>(), numbers = numbers, about = about.Require<Label>(),
                    damage = weapon[0], damageType = weapon[1], criticalDamage = weapon[2], criticalChance = weapon[3],
                    attackSpeed = weapon[4], attackRange = weapon[5],
                },
            },
            _armourInfo = new()
            {
                ArmourInfos = [.. armourRows, weight.Require<UIRect>()], Background = behindArmour.Require<Image>(),
                TextArmour = new() { Name = name.Require<Label>(), image = icon.Require<Image>(), armour = armour[0], armourType = armour[1] },
            },
            armourIcon = weight.Require<Image>(),
        };
        screen.Add(window);
        // The screen starts hidden, and stays so until something activates it.
        screen.Active = false;
        return window;
    }

    static UIRect Centred(float y, float width, float height) =>
        new() { AnchorMin = Anchors.Top, AnchorMax = Anchors.Top, AnchoredPosition = new(0, y), Size = new(width, height) };

    /// <summary>
    /// Covers six rows with half a row to spare at both ends. The centre is -296 - 2.5 * 46 = -411
    /// and the height 322, so it reaches from -250 to -572, while the rows reach from -273 to -549.
    /// </summary>
    static SceneObject Backing() => Framed("Backing", "interface/plate", Centred(FirstRow - 2.5f * RowHeight, 500, 7 * RowHeight));

    /// <summary>
    /// Returns value labels and row rectangles in the order of the titles, so the same index means
    /// the same line in both arrays. Without titles both are empty.
    /// </summary>
    static (Label[] Values, UIRect[] Rows) Rows(params Phrase[] titles)
    {
        var (values, rows) = (new List<Label>(), new List<UIRect>());
        foreach (var title in titles)
        {
            var value = Text(new UIRect { Fills = true }, "", Look.Body, TextAlign.Right);
            value.Require<Label>().Color = Look.Crimson;
            values.Add(value.Require<Label>());
            // rows.Count is read before the new row is added, so the first row lies at -296, the
            // second at -342 and the sixth at -526.
            rows.Add(Area(Centred(FirstRow - rows.Count * RowHeight, 420, RowHeight), Text(new UIRect { Fills = true }, title), value).Require<UIRect>());
        }
        return ([.. values], [.. rows]);
    }
}
