/*
 * Builds the whole inventory in the constructor and wires it around one SlotManager. The slots
 * come first, because the panels later take over their objects; then come the hero, the two
 * scrolls and the panel of actions that fills them. At the end everything is laid under Root,
 * which also carries the managers as components. Drops on the panels and on the quick slots go to
 * methods of the SlotManager.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The inventory: the hero's equipment, his quick bar and all items of the player, side by side.</summary>
public sealed class InventoryScreen
{
    /// <summary>
    /// Gives 20 slots, while InventoryItems.All has 18 entries: 14 pieces of gear and 4 supplies.
    /// Check the space when adding items.
    /// </summary>
    const int Columns = 5, Rows = 4;
    /// <summary>
    /// Distances from slot to slot, not gaps. Five columns take 4 * 114 + 102 = 558 of the panel's
    /// width of 700.
    /// </summary>
    const float Pitch = 114, RowPitch = 124, PanelHeight = 730;

    /// <summary>The positions and widths of the three columns. They also fit less wide screens.</summary>
    const float HeroX = -555, HeroWidth = 580, ItemsX = 95, ItemsWidth = 700, ScrollX = 650;

    /// <summary>
    /// One factory serves all kinds of slots, so they share a single Ghost for dragging.
    /// </summary>
    readonly ItemSlots _slots = new();

    public InventoryScreen(float y)
    {
        // These names must match the slotId of the quick slots, so both come from PlaceAtHand.
        Equipment = new EquipmentManager { quickPlaces = [.. Enumerable.Range(0, 3).Select(PlaceAtHand)] };
        Slots._equipMag = Equipment;
        Slots.quickBarEquipmentPanel.quickBarSlots = [.. Enumerable.Range(0, 3).Select(QuickSlot)];
        Slots.inventorySlotsPanel.inventorySlots = [.. Enumerable.Range(0, Columns * Rows).Select(InventorySlot)];
        // Places are relative to the middle of the hero's panel, and the last argument is the
        // faint icon that tells what belongs there.
        Slots.heroEquipmentPanel.slotsForEquipment =
        [
            HeroSlot(EquipmentType.HeadGear, new(-166, 226), "helmet"), HeroSlot(EquipmentType.Armor, new(-166, 100), "breastplate"),
            HeroSlot(EquipmentType.Weapon, new(166, 226), "sword"), HeroSlot(EquipmentType.Bracers, new(166, 100), "bracer"),
        ];

        var hero = Hero();
        // The order of the titles sets the index of each label in Values, and Actions reads the
        // labels by index. Moving a title here means changing the indexes there too.
        var (weapon, armour) = (
            new ItemScroll(
                new(ScrollX, PanelHeight / 2), Phrase.Of("bag.damage"), Phrase.Of("bag.kind"), Phrase.Of("bag.critical-damage"),
                Phrase.Of("bag.critical-chance"), Phrase.Of("bag.seconds-a-blow"), Phrase.Of("bag.reach")),
            new ItemScroll(new(ScrollX, PanelHeight / 2), Phrase.Of("bag.armour"), Phrase.Of("bag.weight")));
        var actions = Actions(weapon, armour);
        Slots.actionsWithItemPanel = actions;
        var place = Caption(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 41), Size = new(500, 32) },
            Phrase.Of("bag.choose-place"),
            Look.Small);
        // Hidden at first. The SlotManager holds it as undoSelectionText.
        place.Active = false;
        Slots.undoSelectionText = place;

        var heroPanel = Panel(new UIRect { AnchoredPosition = new(HeroX, 0), Size = new(HeroWidth, PanelHeight) });
        // The slots were created without a parent, and get their place in the scene only here.
        heroPanel.Children.Add([Stage(hero), .. Slots.heroEquipmentPanel.slotsForEquipment.Select(static slot => slot.Object), Stats(), place]);
        heroPanel.Children.Add([.. Slots.quickBarEquipmentPanel.quickBarSlots.Select(static slot => slot.Object)]);
        // The whole panel accepts drops, so the player need not hit the exact slot. Dropping on
        // the items panel does the reverse and takes the piece off.
        heroPanel.Add(new ItemDrop { onDrop = Slots.PutOn });
        var items = Panel(
            new UIRect { AnchoredPosition = new(ItemsX, 0), Size = new(ItemsWidth, PanelHeight) },
            Phrase.Of("bag.title"),
            [.. Slots.inventorySlotsPanel.inventorySlots.Select(static slot => slot.Object)]);
        items.Add(new ItemDrop { onDrop = Slots.TakeOff });

        // The panel and the setup below must share this SlotManager, since it is the one that
        // knows the slots created above.
        var inventory = new InventoryPanel { itemsStore = { items = InventoryItems.All }, slotManager = Slots };
        var heroes = new HeroVisualsSwitcher { heroes = [hero.Require<HeroVisual>()] };
        Setup = new() { inventory = inventory, slotManager = Slots, heroUiVisuals = heroes };
        // The ghost goes in as the last child, after the panels it is dragged across.
        Root = Area(new UIRect { AnchoredPosition = new(0, y), Size = Vector2.Zero }, heroPanel, items, actions.Object, _slots.Ghost);
        // Mirror listens to the same EquipmentManager that the slots use, otherwise it would not
        // hear of changes.
        Root.Components.Add([Slots, Equipment, inventory, heroes, Setup, new Mirror { equipment = Equipment, heroes = heroes }]);
    }

    public SceneObject Root { get; }
    /// <summary>
    /// Created by its initialiser, before the constructor's body runs, so the constructor can fill
    /// it from its first lines on.
    /// </summary>
    public SlotManager Slots { get; } = new();
    public EquipmentManager Equipment { get; }
    public InventorySetup Setup { get; }

    static string PlaceAtHand(int index) => $"quick_{index}";

    /// <summary>
    /// Counts along the rows from the top left. Index 7 is column 2 and row 1, so x = (2 - 2) * 114
    /// = 0 and y = 168 - 1 * 124 = 44. The division by Columns must stay one of whole numbers, or
    /// the slots would slide down within a row.
    /// </summary>
    Slot InventorySlot(int index) => _slots.Add(
        new((index % Columns - (Columns - 1) / 2f) * Pitch, 168 - index / Columns * RowPitch), new Slot { slotId = $"inv_{index}" });

    ExpendableSlot QuickSlot(int index)
    {
        // Indexes start at 0 but key names at 1: index 0 shows the key of "item-1".
        var key = KeyCap.Build(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, -16), Size = new(44, 44) }, $"item-{index + 1}");
        var slot = _slots.Add(new((index - 1) * Pitch, -216), new ExpendableSlot { slotId = PlaceAtHand(index), keyText = key.GetBelow<Label>()! });
        // Added after the slot exists, because the handler passes this very slot on. A drop here
        // therefore picks the place, unlike a drop on the panel around it.
        slot.Object.Add(new ItemDrop { onDrop = item => Slots.PutOnQuickBar(item, slot) });
        slot.Object.Children.Add(key);
        return slot;
    }

    /// <summary>
    /// Sets no slotId; the type of equipment tells these slots apart.
    /// </summary>
    HeroEquipmentSlot HeroSlot(EquipmentType type, Vector2 place, string hint) => _slots.Add(place, new HeroEquipmentSlot { equipmentType = type }, hint);

    /// <summary>The hero with his current equipment.</summary>
    static SceneObject Hero()
    {
        // Build puts the SpriteChanger on the figure itself, which is why Require finds it there.
        // The figure is scaled by 79 to fit among interface sizes.
        var figure = HeroFigure.Build(79, hasTorch: false);
        figure.Transform.LocalPosition = new(-4, -130, 0);
        return new SceneObject("Hero")
        {
            Components =
            {
                new UIRect { AnchoredPosition = new(0, 158), Size = new(240, 270) },
                new HeroVisual { Visual = figure.Require<SpriteChanger>(), _objectToEnable = figure },
            },
            Children = { figure },
        };
    }

    /// <summary>
    /// The hero is a sibling of the framed light and comes after it, not a child of the frame.
    /// </summary>
    static SceneObject Stage(SceneObject hero) => Area(new UIRect { Size = Vector2.Zero },
        Slot(new UIRect { AnchoredPosition = new(0, 158), Size = new(224, 290) },
            new SceneObject("Light")
            {
                Components =
                {
                    new UIRect { Size = new(330, 330) },
                    new Image { Picture = "effects/glow", Color = Color.Hex("#ffb45a").WithAlpha(0.55f), TakesPointer = false },
                },
            }),
        hero);

    SceneObject Stats()
    {
        // Both backgrounds cover the same area. The second one, tinted gold, goes to
        // StatChangeWindow as its backGround.
        var (plate, compares) = (
            Plate(new UIRect { Fills = true, Size = new(40, 34) }),
            Framed("Compares", "interface/plate", new UIRect { Fills = true, Size = new(40, 34) }));
        compares.Require<Image>().Color = Look.Gold.WithAlpha(0.2f);
        // The order counts twice: it matches the row numbers, and the window below takes the bars
        // by index.
        StatChangeBar[] bars =
        [
            Stat(0, "heart", InventoryItems.Health, Color.Hex("#dc4a4c")), Stat(1, "sword", InventoryItems.AttackPower, Look.Gold, "/s"),
            Stat(2, "shield", InventoryItems.Defence, Color.Hex("#6f9ccb")),
        ];
        var stats = Area(new UIRect { AnchoredPosition = new(0, -74), Size = new(400, 150) }, [plate, compares, .. bars.Select(static bar => bar.Object)]);
        stats.Add(new HeroStatStores
        {
            health = InventoryItems.Health, attackPower = InventoryItems.AttackPower, defence = InventoryItems.Defence,
            items = InventoryItems.Gear,
        });
        stats.Add(new StatChangeWindow { slotManager = Slots, healthBar = bars[0], attackPowerBar = bars[1], defenseBar = bars[2], backGround = compares });
        return stats;
    }

    /// <summary>
    /// Rows are 50 high and counted from the top, so row 2 lies at -100 and three rows fill the
    /// area's height of 150.
    /// </summary>
    static StatChangeBar Stat(int row, string icon, PlayerStatStore stat, Color color, string unit = "")
    {
        var number = Caption(new UIRect { Anchor = Anchors.Right, Size = new(110, 44) }, "", Look.Small, TextAlign.Left);
        // All three fills cover the whole track, so their order as children below decides which
        // one lies over the others.
        var (loss, gain, now) = (Fill(Color.Hex("#8a2c4a")), Fill(Color.Hex("#93d45a")), Fill(color));
        var bar = Area(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -row * 50), Size = new(400, 50) },
            Framed(
                "Track",
                "interface/bar/track",
                new UIRect { Fills = true, AnchoredPosition = new(-30, 0), Size = new(-160, -4) },
                loss.Object,
                gain.Object,
                now.Object),
            Icon(new UIRect { Anchor = Anchors.Left, Size = new(52, 52) }, icon), number);
        return bar.Add(new StatChangeBar
        {
            stat = stat, mainFill = now, positiveFill = gain, negativeFill = loss, number = number.Require<Label>(), unit = unit,
        });

        static Image Fill(Color color) => new SceneObject("Fill") { Components = { new UIRect { Fills = true } } }
            .Add(new Image { Picture = "interface/bar/fill", Color = color, Fill = FillKind.Across, TakesPointer = false });
    }

    /// <summary>
    /// Connects the labels of both scrolls with the panel that writes into them.
    /// </summary>
    static ActionsWithInventoryItemPanel Actions(ItemScroll weapon, ItemScroll armour)
    {
        var numbers = weapon.Values;
        // Words need a smaller font than numbers to look the same size.
        foreach (var word in (ReadOnlySpan<Label>)[numbers[1], armour.Values[1]]) word.FontSize = Look.Small;
        // The titles come from modalWindow.Label, which ItemScroll sets in its constructor. The
        // weapon's description starts at the first row and so shares its space with the numbers;
        // the panel gets both objects. The armour's warning starts below its two rows.
        var actions = new ActionsWithInventoryItemPanel
        {
            weaponModalButtons = weapon.Buttons, armourModalButtons = armour.Buttons,
            numbers = new()
            {
                textWeapon = new()
                {
                    Name = weapon.Buttons.modalWindow.Label!, image = weapon.Icon, numbers = weapon.Numbers, about = weapon.AddText(),
                    damage = numbers[0], damageType = numbers[1], criticalDamage = numbers[2], criticalChance = numbers[3],
                    attackSpeed = numbers[4], attackRange = numbers[5],
                },
                textArmour = new()
                {
                    Name = armour.Buttons.modalWindow.Label!, image = armour.Icon, armour = armour.Values[0], armourType = armour.Values[1],
                    warning = armour.AddText(below: 2),
                },
                armourIcon = armour.AddIcon("icons/vest"),
            },
        };
        // The panel becomes a component of this area, so actions.Object is the parent of both
        // scrolls. The constructor puts that object under Root.
        Area(new UIRect { Size = Vector2.Zero }, weapon.Root, armour.Root).Add(actions);
        return actions;
    }
}
