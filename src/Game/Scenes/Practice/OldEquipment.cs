/*
 * Builds the window in which the player tries on gear, improves three stats, turns between two
 * figures and reads two counters, and hands it out as Root. The constructor does all the wiring in
 * one pass, and the later methods mostly build one panel section each. Pressing a grid slot calls
 * its UseItem, while the OnUse and OnUnUse handlers bound in With apply or undo the item's
 * functions on the hero. The stat stores are shared by those functions, the stat rows and
 * PlayerStats, so they must stay the same instances. Several objects refer to one another, so
 * creation order matters in the constructor, Place and Tab.
 */
using System.Globalization;
using Fenholt.Practice;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The hero's equipment on the practice field: old gear to try on, and points to improve his abilities.</summary>
sealed class OldEquipment
{
    /// <summary>
    /// Pitch is the distance between slot centres on both axes; with slots 116 wide it leaves a gap
    /// of 12. BeltPlace is the common height of the grenade and pig counters, which keeps them on
    /// one row.
    /// </summary>
    const float Pitch = 128, BeltPlace = -292;
    const int Columns = 4;
    /// <summary>
    /// Ties the feather made in AddPlume to the knight_helmet entry in Gear, which finds it by this
    /// name. Both must use the same constant.
    /// </summary>
    const string Plume = "Plume";

    /// <summary>
    /// No item in Gear changes health; only its stat row and PlayerStats receive this store. The
    /// other two stores also go to item functions.
    /// </summary>
    readonly PlayerStatStore _health = new() { LevelUpValue = 25, MaxValue = 700 };
    readonly PlayerStatStore _attackPower = new() { LevelUpValue = 2, MaxValue = 40 };
    readonly PlayerStatStore _defence = new() { LevelUpValue = 1, MaxValue = 12 };
    /// <summary>
    /// Goes only to the iron_bracers function. The number shown by Belt comes from
    /// InventoryItems.Grenade, not from here.
    /// </summary>
    readonly ExpendableStoreObject _belt = new();
    /// <summary>
    /// Read by the handlers from With when an item is used or taken off, not when Gear builds the
    /// items.
    /// </summary>
    readonly PlayerChangeHandler _hero;

    /// <summary>
    /// Expects a hero who has a PlayerChangeHandler and whose animator has a Rig, as both are
    /// required at the start.
    /// </summary>
    public OldEquipment(Player hero, GameManager village, InventorySetup bag)
    {
        _hero = hero.Require<PlayerChangeHandler>();
        var figure = HeroFigure.Newcomer();
        // The same dress goes to the shelf, to EquippedItems and to the hero's visual, so they all
        // work on one SpriteChanger.
        var (dress, gleam) = HeroFigure.Dress(figure, hero.animator.Require<Rig>());
        var sockets = new EquipSlots();
        // Created without slots because each slot needs a reference to the shelf; the slots are
        // filled in below, once the items and the label exist.
        var shelf = new InventorySlots { equipSlots = sockets, spriteChanger = dress };
        var gear = Gear();
        var about = Text(new UIRect { AnchoredPosition = new(-6, -226), Size = new(620, 50) }, "", align: TextAlign.Center);
        // The index in Gear becomes the grid position, so reordering Gear also moves the items on
        // screen.
        shelf.slots = [.. gear.Select((item, place) => Place(shelf, item, place, about.Require<Label>()))];
        // Slot 0 holds club-1, the same weapon EquippedItems is given below. Putting another item
        // first in Gear would break that match.
        shelf.slots[0].UseOnStart = true;
        var tab = Tab();
        var (heroes, carousel) = Heroes(figure, dress, gleam, bag);
        var panel = Panel(new UIRect { Size = new(1620, 760) }, Phrase.Of("practice.gear"),
            Hero(heroes, sockets),
            Area(new UIRect { AnchoredPosition = new(-6, -20), Size = Vector2.Zero }, [.. shelf.slots.Select(static slot => slot.Object)]),
            about,
            tab.Object, Belt(), Pigs(village));
        var screen = Screen("Old equipment", ScreenOrder.Inventory, Backdrop(), panel);
        var window = new InventoryAppear { mainPanel = panel.Require<Image>(), screen = screen };
        // Added after the panel is built, since the button needs the window and the window needs
        // the panel's Image.
        panel.Children.Add(CloseButton(window.SwitchInventory));
        panel.Components.Add(
        [
            shelf,
            new EquippedItems
            {
                changer = dress, weapon = Worn("club-1", EquipmentType.Weapon), headGear = Flying(), armor = Worn("None", EquipmentType.Armor),
                bracers = Worn("None", EquipmentType.Bracers),
            },
            carousel, new InventoryWraper { defaultSlots = shelf.slots }, new WindowEntrance { springs = false },
        ]);
        // The feather is hung on the hero's animator object in the field, so it is not part of
        // Root. It starts with its renderer disabled.
        AddPlume(hero);
        // The window component sits on Root, above the screen it refers to. The items are
        // components as well and get an object of their own, apart from the slots that show them.
        Root = new("Old equipment")
        {
            Components =
            {
                window, new PlayerStats { hero = hero, defence = _defence, health = _health, attackPower = _attackPower, level = new() },
            },
            Children = { screen, new SceneObject("Gear") { Components = { gear } } },
        };
    }

    public SceneObject Root { get; }

    /// <summary>
    /// Place builds the phrase keys "item." and "practice.gear." from ItemName, so a new entry
    /// needs both phrases. The eleven items fill two rows of four and a third row of three.
    /// </summary>
    InventoryItem[] Gear() =>
    [
        With(new InventoryItem { ItemName = "club-1", image = "icons/club", itemType = ItemType.Weapon }),
        With(new AxeItem { ItemName = "axe-1", image = "icons/axe", itemType = ItemType.Weapon }, Adds(_attackPower, 3)),
        With(new SwordItem { ItemName = "knight_sword", image = "icons/sword", itemType = ItemType.Weapon }, Adds(_attackPower, 8)),
        With(new InventoryItem { ItemName = "Spear-1", image = "icons/spear", itemType = ItemType.Weapon }, Adds(_attackPower, 5),
            new ChangeAnimation { clipName = PigClips.Run.Name, clip = PigClips.TiredWalk }),
        With(new InventoryItem { ItemName = "leather_cap", image = "icons/cap", itemType = ItemType.Helmet }, new EquipTorchFunction()),
        With(new InventoryItem { ItemName = "knight_helmet", image = "icons/helmet", itemType = ItemType.Helmet }, Adds(_defence, 2),
            new EnableSpritesFunction { spriteNames = [Plume] }),
        With(
            new InventoryItem { ItemName = "leather_vest", image = "icons/vest", itemType = ItemType.Body },
            new ChangeMoveSpeed { moveSpeedMultiplier = 1.4f }),
        With(new InventoryItem { ItemName = "chain_mail", image = "icons/mail", itemType = ItemType.Body }, Adds(_defence, 4),
            new ChangeMoveSpeed { moveSpeedMultiplier = 0.8f }),
        With(new InventoryItem { ItemName = "leather_bracers", image = "icons/bracer", itemType = ItemType.Arms },
            new ChangeMultipleAnimations { _originalClips = [PigClips.Idle, PigClips.LookAround], _newClips = [HeroClips.Pant, PigClips.Scratch] }),
        With(new InventoryItem { ItemName = "iron_bracers", image = "icons/iron-bracer", itemType = ItemType.Arms }, Adds(_defence, 1),
            new AddUsesToCountStore { storeObject = _belt, item = InventoryItems.Grenade }),
        With(new InventoryItem { ItemName = "grenade", image = "icons/grenade", itemType = ItemType.Consumable }),
    ];

    /// <summary>Applies the functions to the hero while he wears the item.</summary>
    InventoryItem With(InventoryItem item, params ItemFunction[] functions)
    {
        // Both handlers capture the same array, so undoing receives the very instances that were
        // applied. An item without functions, such as the club, passes an empty array.
        item.OnUse.Bind(() => _hero.DoChange(functions));
        item.OnUnUse.Bind(() => _hero.UndoChange(functions));
        return item;
    }

    /// <summary>
    /// Makes a new change per call but keeps the given store, so the axe's 3 and the sword's 8 both
    /// act on _attackPower.
    /// </summary>
    static PlayerStatChange Adds(PlayerStatStore stat, float value) => new() { stat = stat, value = value };

    static EquippableItem Worn(string look, EquipmentType type) => new() { itemID = look, itemName = look, equipType = type };

    /// <summary>
    /// Separate from Worn because the head gear is a PlayerToFlyItem rather than a plain
    /// EquippableItem.
    /// </summary>
    static PlayerToFlyItem Flying() => new() { itemID = "None", itemName = "None", equipType = EquipmentType.HeadGear };

    /// <param name="about">Shows the name and the effect of the selected item.</param>
    static InventorySlot Place(InventorySlots shelf, InventoryItem item, int place, Label about)
    {
        var icon = Icon(new UIRect { Size = new(86, 86) }, "club");
        var cross = Icon(new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(2, 2), Size = new(52, 52) }, "check");
        // Starts hidden; the slot receives it as greenCross, although its picture is a check mark.
        cross.Active = false;
        var slot = new InventorySlot { image = icon.Require<Image>(), greenCross = cross, item = item, invSlots = shelf };
        // Columns are centred on x = 0 and rows go down from y = 150. Place 5 is column 1 of row
        // 1: x = (1 - 1.5) * 128 = -64 and y = 150 - 128 = 22. The row relies on integer division.
        var spot = new Vector2((place % Columns - (Columns - 1) / 2f) * Pitch, 150 - place / Columns * Pitch);
        var button = Pressable(new UIRect { AnchoredPosition = spot, Size = new(116, 116) }, "interface/slot", slot.UseItem, icon, cross);
        var words = Phrase.Of($"item.{item.ItemName}") + ": " + Phrase.Of($"practice.gear.{item.ItemName}");
        // Writes only when the highlight comes on, so the label keeps the last item's text after
        // the pointer leaves.
        button.Require<Button>().onHighlight.Bind(isLit => { if (isLit) about.Phrase = words; });
        // Add returns the slot, and the slot's Object is then this button, which is what the
        // constructor places in the grid.
        return button.Add(slot);
    }

    static SceneObject Hero(SceneObject heroes, EquipSlots sockets)
    {
        // Two columns at x = -170 and 170, left before right, upper row first. This is also the
        // child order under the area that carries EquipSlots.
        Vector2[] places = [new(-170, 90), new(170, 90), new(-170, -50), new(170, -50)];
        var around = Area(new UIRect { Size = Vector2.Zero }, Array.ConvertAll(places, static place =>
        {
            var icon = Icon(new UIRect { Size = new(82, 82) }, "club");
            var socket = Slot(new UIRect { AnchoredPosition = place, Size = new(110, 110) }, icon);
            // Unlike the slots from Place, this one gets no item and no shelf, only an image.
            socket.Add(new InventorySlot { image = icon.Require<Image>() });
            return socket;
        }));
        // Must be the instance the shelf holds as equipSlots, or the shelf would refer to sockets
        // that are not on screen.
        around.Add(sockets);
        return Area(new UIRect { AnchoredPosition = new(-500, 0), Size = Vector2.Zero }, heroes, around);
    }

    /// <summary>The hero and his former self, a woodcutter. The arrows switch between them.</summary>
    static (SceneObject Heroes, InventoryPlayerSwitcher Carousel) Heroes(Rig figure, SpriteChanger dress, SceneObject gleam, InventorySetup bag)
    {
        var hero = Visual(new Vector2(-4, -145), figure, dress, gleam);
        // Has no dress, so its HeroVisual gets a null Visual and the gear's SpriteChanger is not
        // tied to this figure.
        var before = Visual(new Vector2(-4, -120), new Rig { Figure = "figures/pig+figures/woodcutter" });
        var (left, right) = (Arrow(-1), Arrow(1));
        var carousel = new InventoryPlayerSwitcher
        {
            LeftPointer = left.Require<Button>(), RightPointer = right.Require<Button>(), inventorySetup = bag,
            heroes = [hero.Require<HeroVisual>(), before.Require<HeroVisual>()], heroesCoordinates = [new(16, 0), new(-52, 30)],
        };
        // Child order is drawing order: the two figures take indexes 0 and 1 and the arrows 2 and
        // 3. Turns counts on this when it moves a figure to index 1.
        var heroes = Area(new UIRect { Size = Vector2.Zero }, before, hero, left, right);
        heroes.Add(new Turns { carousel = carousel, hero = hero });
        return (heroes, carousel);

        // The side, -1 or 1, sets the position and also mirrors the picture through the x scale.
        // No press action is given because the carousel receives the buttons themselves. The
        // picture ignores the pointer so that it does not cover its button.
        static SceneObject Arrow(int side) =>
            Pressable(new UIRect { AnchoredPosition = new(side * 64, -216), Size = new(110, 110) }, "interface/slot", null, new SceneObject("Arrow")
            {
                Scale = new(side, 1, 1),
                Components =
                {
                    new UIRect { Size = new(56, 56) }, new Image { Picture = "interface/guide-arrow", KeepsAspect = true, TakesPointer = false },
                },
            });
    }

    static SceneObject Visual(Vector2 feet, Rig figure, SpriteChanger? dress = null, SceneObject? gleam = null)
    {
        // The scale of 70 brings the figure from world units to the size of the interface.
        // Unscaled time keeps it moving when game time is slowed or stopped.
        var body = new SceneObject("Figure")
        {
            Position = new(feet, 0), Scale = new(70, 70, 1),
            Components = { figure, new Animator { Controller = Stage.Idler, TimeBase = TimeBase.Unscaled } },
        };
        if (dress is not null) body.Add(dress);
        if (gleam is not null) body.Children.Add(gleam);
        var visual = Area(new UIRect { Size = Vector2.Zero }, body);
        // Sits on the outer area, not on the body it enables, so switching the body off leaves
        // this component's own object alone. The area is also what Turns reorders.
        visual.Add(new HeroVisual { Visual = dress, _objectToEnable = body });
        return visual;
    }

    CharacterTab Tab()
    {
        var (level, points) = (Number(new(130, 190)), Number(new(130, 130)));
        var tab = new CharacterTab { levelText = level.Require<Label>(), pointsSpentText = points.Require<Label>() };
        // The rows need the tab for their press action and the tab needs the rows, so the tab is
        // created first and its stat array is set afterwards.
        tab.stat = [Stat(0, "shield", _defence, tab), Stat(1, "heart", _health, tab), Stat(2, "sword", _attackPower, tab)];
        return Area(new UIRect { AnchoredPosition = new(520, -20), Size = Vector2.Zero },
        [
            Text(new UIRect { AnchoredPosition = new(-40, 190), Size = new(300, 50) }, Phrase.Of("practice.level")), level,
            Text(new UIRect { AnchoredPosition = new(-40, 130), Size = new(300, 50) }, Phrase.Of("practice.points")), points,
            .. tab.stat.Select(static stat => stat.Object),
        ]).Add(tab);
    }

    static PlayerStatUI Stat(int row, string icon, PlayerStatStore stat, CharacterTab tab)
    {
        var number = Caption(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-14, 2), Size = new(50, 50) }, "1");
        var bar = Bar(new UIRect { AnchoredPosition = new(12, 0), Size = new(250, 50) }, Look.Gold, out var fill);
        // Rows are 100 apart going down: defence at y = 40, health at -60 and attack power at
        // -160.
        var place = new UIRect { AnchoredPosition = new(0, 40 - row * 100), Size = new(420, 84) };
        var line = new PlayerStatUI { stat = stat, levelValueText = number.Require<Label>(), fillBar = fill };
        return Pressable(
            place,
            "interface/plate",
            Press,
            Icon(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(12, 0), Size = new(60, 60) }, icon),
            bar,
            number).Add(line);

        // UseSlot takes no argument, so the row must be chosen before it is called; otherwise the
        // press could act on a row chosen earlier.
        void Press()
        {
            tab.Choose(line);
            tab.UseSlot();
        }
    }

    /// <summary>
    /// Right-aligned, so longer numbers grow to the left and the last digit stays in place.
    /// </summary>
    static SceneObject Number(Vector2 place) => Text(new UIRect { AnchoredPosition = place, Size = new(80, 50) }, "0", Look.Large, TextAlign.Right);

    /// <summary>Shows how many grenades the hero has.</summary>
    static SceneObject Belt()
    {
        var number = Number(new(60, 0));
        var area = Area(
            new UIRect { AnchoredPosition = new(-140, BeltPlace), Size = Vector2.Zero }, Icon(new UIRect { Size = new(64, 64) }, "grenade"), number);
        // Clamps the count at zero, so -1 is shown as 0. The text is refreshed on enabling only,
        // not while the counter stays visible.
        area.Add(new ShowsAtOnce
        {
            show = () => number.Require<Label>().Text = Math.Max(InventoryItems.Grenade.Count, 0).ToString(CultureInfo.InvariantCulture),
        });
        return area;
    }

    static SceneObject Pigs(GameManager village)
    {
        var (now, most) = (Number(new(46, 0)), Number(new(130, 0)));
        var count = new RecruitCountUIController
        {
            currentRecruitCount = village.Pigs.RecruitCount, maxRecruitCount = village.Pigs.maxRecruitCount, currentCountText = now.Require<Label>(),
            maxCountText = most.Require<Label>(),
        };
        var area = Area(new UIRect { AnchoredPosition = new(60, BeltPlace), Size = Vector2.Zero },
            Icon(new UIRect { Size = new(64, 64) }, "pig"), now, Text(
                new UIRect { AnchoredPosition = new(104, 0), Size = new(20, 50) }, "/", Look.Large), most);
        area.Add(count);
        // Calls SyncUI whenever the area is enabled, after the controller has been given its
        // counts and labels above.
        area.Add(new ShowsAtOnce { show = count.SyncUI });
        return area;
    }

    /// <summary>A feather for the knight's helmet.</summary>
    static void AddPlume(Player hero) => hero.animator.Object.Children.Add(new SceneObject(Plume)
    {
        Components =
        {
            new PartLink { Part = "headgear", Point = new(-0.3f, 1.1f) },
            new SpriteRenderer
            {
                Picture = "effects/particles/feather", Layer = SortingLayer.Units, Order = 3, Enabled = false, HasRim = true, Color = Look.Crimson,
            },
        },
    });

    /// <summary>Draws the selected figure in front of the other one.</summary>
    sealed class Turns : Component
    {
        public required InventoryPlayerSwitcher carousel;
        public required SceneObject hero;

        /// <summary>
        /// Last figure brought forward. It is null at first, so the first non-null choice also gets
        /// its place set.
        /// </summary>
        HeroVisual? _front;

        /// <summary>
        /// Starts the carousel on the dressed hero, using the HeroID of his visual.
        /// </summary>
        protected override void OnFirstRun() => carousel.Init(hero.Require<HeroVisual>().HeroID);

        protected override void OnFrame()
        {
            // Compares on each frame instead of waiting for an event, and reorders the children
            // only when the choice has changed.
            if (carousel.choosedHeroVisual == _front) return;
            _front = carousel.choosedHeroVisual;
            // Draw the figure below the arrows and above the other figure.
            _front?.Transform.SiblingIndex = 1;
        }
    }

    sealed class ShowsAtOnce : Component
    {
        public required Action show;

        /// <summary>
        /// Runs again on each enabling, so show must be repeatable; the counters here simply
        /// overwrite their text.
        /// </summary>
        protected override void OnEnabled() => show();
    }
}
