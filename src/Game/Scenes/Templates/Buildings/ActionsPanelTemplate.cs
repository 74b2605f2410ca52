/*
 * Assembles the panel over a building as a tree of scene objects, with one group of controls for
 * each situation: empty plot, normal use, repair, upgrade, reconstruction and ruin. Build makes
 * the groups through Button, Paid, Timer and Lessons, hands them to BuildingActionsPanel, then
 * puts their elements under the panel's object. These factories store the parts they create on the
 * component that uses them, and add the same instances to the tree. Paid depends on what Button
 * has filled in, so that order must stay. The key hints are built separately and are not part of
 * the panel.
 */
using static Fenholt.Buildings.PayedActionButton;

namespace Fenholt.Scenes;

/// <summary>The row of buttons and timers above a building.</summary>
static class ActionsPanelTemplate
{
    /// <summary>
    /// Room and TimerRoom are stored as uiWidth and are not scaled, while ButtonSize is the scale
    /// of a button's root. A width used inside a button must therefore be divided by ButtonSize
    /// first.
    /// </summary>
    const float ButtonSize = 1.4f, Room = 2.65f, TimerRoom = 2.1f, Letters = 0.32f, LessonsSize = 1.45f;
    /// <summary>
    /// Heights inside the scaled button. A plate with a price has its text lower, at -0.88 instead
    /// of -0.55, and gets PriceRoom as extra height so that the price at -0.66 still lies on it.
    /// </summary>
    const float BelowButton = -0.55f, BelowPrice = -0.88f, BelowFrame = -0.66f, PriceRoom = 0.45f;
    const float KeySize = 0.55f;
    /// <summary>
    /// Base sorting order of the panel. Picture and Icon add an offset to it, from -1 for plates to
    /// 3 for icons; texts use up to 3 and key hints 5, so a hint is drawn over the panel.
    /// </summary>
    const int Order = 2;

    /// <summary>Over an empty plot, the panel is just above the heads of the hero and the pigs.</summary>
    const float HeightOverPlot = 5.3f;

    /// <summary>
    /// Links the id of a currency to its picture. A price in another currency needs an entry here
    /// to have a picture of its own.
    /// </summary>
    static readonly CurrencyDisp.PriceCurrencyIcon.IconWithID[] s_currencies =
        [new(DataStrings.Resources.coins, "icons/coin"), new(DataStrings.Resources.gems, "icons/gem")];

    /// <summary>
    /// Reads workplace.RecruitChanger once, to decide whether the lessons are shown, so whatever
    /// sets it must run before this call. A workplace gets lessons and a button to call the worker
    /// out where other buildings have the repair button.
    /// </summary>
    public static BuildingActionsPanel Build(Building building, BuildingKind kind)
    {
        // The panel refers to this instance and its object carries it as a component. With two
        // instances, the panel would refer to one that is not in the scene.
        var near = new ActivateUponGetCloseModule { initFromOutside = true };
        // The height over a plot is capped by PanelHeight: 7 gives 5.3, but a low building with 4
        // also gets 4 over its plot.
        var panel = new BuildingActionsPanel
        {
            building = building,
            buildingName = kind.Name,
            purpose = kind.About,
            dynamicAppear = near,
            height = kind.PanelHeight,
            heightOverPlot = MathF.Min(HeightOverPlot, kind.PanelHeight),
            buildBuildingGroup = Group("Build", Button(new BuildBut(), "build", Phrase.Of("build.build"), hasPrice: true)),
            mainGroup = building is ProductionBase workplace
                ? Group("Work", [
                    .. workplace.RecruitChanger is null ? [] : (Pseudo3DUIObject[])[Lessons(kind)],
                    Upgrade(),
                    Button(new ReleaseWorkerBut(), "exit", Phrase.Of("build.call-out")),
                    Info(),
                ])
                : Group("Main", Upgrade(), Button(new RepairBut(), "repair", Phrase.Of("build.repair")), Info()),
            repairInProcessGroup = Group(
                "Repair",
                Timer(new RepairTimer(), Phrase.Of("build.nobody-mends")),
                Paid(ActionType.InstantRepair, "repair", Phrase.Of("build.repair-now")),
                Info()),
            upgradeInProcessGroup = Group("Construction", Timer(new UpgradeTimer(), Phrase.Of("build.nobody-builds")), Hurry(), Finish()),
            reconstructionInProcessBuildingGroup = Group("Reconstruction", Timer(new UpgradeTimer(), Phrase.Of("build.nobody-builds")), Hurry(), Finish()),
            restoreDestroyedBuildingGroup =
                Group(
                    "Ruin",
                    Button(new RestoreDestroyedBuildBut(), "repair", Phrase.Of("build.rebuild"), hasPrice: true),
                    Paid(ActionType.InstantRestore, "repair", Phrase.Of("build.rebuild-now"))),
        };
        // A group only refers to its elements. A group left out of this list would have buttons
        // that never enter the scene.
        BuildingActButManager[] groups =
        [
            panel.buildBuildingGroup, panel.mainGroup, panel.repairInProcessGroup, panel.upgradeInProcessGroup,
            panel.reconstructionInProcessBuildingGroup, panel.restoreDestroyedBuildingGroup,
        ];
        // Groups have no scene object, so their elements become direct children of the panel. The
        // caller reaches the whole tree through the Object of the returned component.
        return new SceneObject("ActionsPanel")
        {
            Components = { panel, near, new UIGlobalPos { globalScaleEnabled = true } },
            Children = { groups.SelectMany(static group => group.buttons).Select(static element => element.Object) },
        }.Require<BuildingActionsPanel>();
    }

    /// <param name="isSpare">True for a use that only gets the key when nothing else nearby needs it.</param>
    /// <param name="sign">The area of the sign around the key, relative to the key's centre. Clicking it counts as pressing the key.</param>
    public static SceneObject KeyHint(bool isSpare = false, Rect? sign = null)
    {
        var canvas = new Canvas { InWorld = true, Order = Order + 5 };
        var cap = KeyPicture("use");
        var hint = new UseKeyHint { canvas = canvas, isSpare = isSpare, cap = cap.Require<Image>(), underPointer = Look.Gold };
        // Without a sign, the click area is the key itself, centred and 0.55 wide and high.
        var place = new UIRect { AnchoredPosition = sign?.Center ?? default, Size = sign?.Size ?? new(KeySize, KeySize) };
        // Returned inactive, so it stays hidden until other code activates it.
        return new("Key")
        {
            Active = false,
            Components = { new UIRect { Size = new(KeySize, KeySize) }, canvas, hint },
            Children = { cap, new SceneObject("Sign") { Components = { place, new HitArea() } } },
        };
    }

    /// <summary>Shows the key that selects the next button on the given side.</summary>
    public static SceneObject WayBeside(SceneObject hint, int side)
    {
        // A side of -1 puts the left key at x -0.52, and 1 puts the right key at 0.52. Zero would
        // lay the right key over the main one.
        var way = new SceneObject("Way")
        {
            Components = { new UIRect { AnchoredPosition = new(side * 0.52f, 0), Size = new(0.42f, 0.42f) } },
            Children = { KeyPicture(side < 0 ? "left" : "right") },
        };
        // As a child it moves, scales and disappears with the hint. It is returned so that the
        // caller can also switch it separately.
        hint.Children.Add(way);
        return way;
    }

    /// <summary>
    /// Fills its parent, so the parent sets the size: 0.55 in KeyHint and 0.42 in WayBeside. The
    /// picture does not take the pointer, which leaves clicks to the sign's hit area.
    /// </summary>
    static SceneObject KeyPicture(string action) => new("Cap")
    {
        Components = { new UIRect { Fills = true }, new Image { Picture = "interface/key/normal", EdgeScale = 0.005f, TakesPointer = false } },
        Children =
        {
            new SceneObject("Letter")
            {
                Components =
                {
                    new UIRect { Fills = true, AnchoredPosition = new(0, 0.04f) },
                    new Label { Phrase = KeyCap.Letter(action), FontSize = 0.34f, Color = Look.Brown },
                },
            },
        },
    };

    /// <summary>A large key above a place where the hero can press it.</summary>
    /// <param name="words">Text that says what the key does.</param>
    /// <param name="below">Height of other parts of the sign below the key. They can be clicked too.</param>
    public static SceneObject KeyHint(float height, Phrase? words = null, float below = 0)
    {
        // The top edge stays at 0.9 and the area grows only downwards. With below at 0 it spans
        // -0.3 to 0.9, and with below at 1 it spans -1.3 to 0.9. Without words, below has no
        // effect.
        var hint = words is null ? KeyHint() : KeyHint(sign: Rect.Around(new(0, 0.3f - below / 2), new(2.4f, 1.2f + below)));
        if (words is not null)
            hint.Children.Add(new SceneObject("Words")
            {
                Position = new(0, 0.62f, 0),
                Components = { new WorldText { Phrase = words, Style = new() { Size = 0.36f }, Order = Order + 5 } },
            });
        (hint.Transform.LocalPosition, hint.Transform.LocalScale) = (new(0, height, 0), new(1.4f, 1.4f, 1));
        // The scale of 1.4 also enlarges the words and the click area, so a sign 2.4 wide covers
        // 3.36 in the parent's units.
        return hint;
    }

    static BuildingActButManager Group(string name, params Pseudo3DUIObject[] elements) => new() { _groupName = name, buttons = elements };

    /// <summary>
    /// These helpers make a new button at each call, because an element has a single place in the
    /// tree. Info, Hurry and Finish appear in more than one group.
    /// </summary>
    static Pseudo3DButton Info() => Button(new InfoButton(), "info", Phrase.Of("build.about"));
    static Pseudo3DButton Upgrade() => Button(new UpgradeBut(), "upgrade", Phrase.Of("build.upgrade"), hasPrice: true);
    static Pseudo3DButton Hurry() => Paid(ActionType.ConstructionSpeedUp, "hourglass", Phrase.Of("build.half-the-wait"));
    static Pseudo3DButton Finish() => Paid(ActionType.InstantBuild, "check", Phrase.Of("build.finish"));

    /// <summary>
    /// Prepares both ways to pay: the price display for BuyForMoneyVisual and the play icon for
    /// BuyWithAdVisual.
    /// </summary>
    static Pseudo3DButton Paid(ActionType action, string icon, Phrase words)
    {
        var button = new PayedActionButton { actionType = action, payType = PayType.Resources, randomizePayAction = true, chankeOfAdPrice = 0.4f };
        // Must come first and with hasPrice, because the lines below use the button's object and
        // displays[0]. The result is the same instance, so it can be ignored.
        Button(button, icon, words, hasPrice: true);
        // Lies at the same height as the price, so only one of them can be visible at a time. The
        // price is the one shown at first.
        var video = new SceneObject("Video") { Active = false, Position = new(0, -0.66f, 0), Components = { Icon("play", 0.4f, 3) } };
        button.Object.Children.Add(video);
        button.BuyForMoneyVisual.visualObjects = [button.displays[0].Object];
        (button.BuyWithAdVisual.visualObjects, button.BuyWithAdVisual.ButtonParentTransform) = ([video], button.Transform);
        return button;
    }

    /// <summary>
    /// Fills the given button, builds its object and returns the same instance. The icon's name
    /// also becomes uiName and the name of the object, so another picture changes these too.
    /// </summary>
    static Pseudo3DButton Button(Pseudo3DButton button, string icon, Phrase words, bool hasPrice = false)
    {
        (button.uiName, button.uiWidth, button.clickSound, button.refusalSound) = (icon, Room, Sounds.Button, Sounds.Refused);
        button.litLook = new SceneObject("Light") { Active = false, Components = { Picture("interface/round-button/hover", 1) } };
        // The text wraps at 2.65 / 1.4 - 0.3, about 1.59 in the button's own units, which keeps it
        // clear of the neighbours.
        var (plate, parts) = OnPlate(words, hasPrice ? BelowPrice : BelowButton, hasPrice ? PriceRoom : 0, width: Room / ButtonSize - 0.3f);
        var root = new SceneObject(icon)
        {
            Scale = new(ButtonSize, ButtonSize, 1),
            Components =
            {
                button,
                plate,
                Picture("interface/round-button/normal", 0),
                new BoxCollider { IsTrigger = true },
                new WorldTarget { onClick = { button.ButtonClick } },
            },
            Children =
            {
                button.litLook,
                new SceneObject("Icon") { Components = { Icon(icon, 0.58f, 2) } },
                parts,
            },
        };
        // The amount is a function because the price may still be null while the panel is built.
        // It must be set before the first call, and later values are picked up.
        if (button is PricedBut priced)
            priced.payment = plate.words.Object.Add(new Price
            {
                amount = () => priced.price!.value, excuse = plate.words.Object.Add(new Excuse { words = plate.words }), onRefused = { priced.Refuse },
            });
        button.clickHandleCollider = root.Require<Collider>();
        if (hasPrice)
        {
            var price = Price();
            root.Children.Add(price);
            button.displays = [price.Require<CurrencyDisp>()];
        }
        return button;
    }

    /// <param name="above">Extra height for other content on the plate.</param>
    /// <param name="width">Maximum width before the text wraps. 0: a single line.</param>
    static (WordPlate Plate, SceneObject[] Parts) OnPlate(Phrase words, float top, float above = 0, float width = 0)
    {
        // The caller must add the WordPlate to an object and both returned parts below it.
        // Otherwise the plate would arrange a text and a picture that are not in the scene.
        var plate = new WordPlate
        {
            words = new WorldText { Phrase = words, Style = new() { Size = Letters, Width = width, LineSpacing = 0.85f }, Order = Order + 3 },
            plate = Picture("interface/plate", -1), top = top, roomAbove = above,
        };
        return (plate, [new("Words") { Components = { plate.words } }, new("Plate") { Components = { plate.plate } }]);
    }

    /// <summary>Shows the tool and the price with which a woodcutter learns a trade.</summary>
    static UnitConvertionPricePanel Lessons(BuildingKind kind)
    {
        // Products without a unit are dropped, as nobody learns a trade from them. The rest must
        // name different units, because ToDictionary below throws on a duplicate key.
        string[] results = [.. kind.Products.Select(static product => product.unitID).Where(static unit => unit.Length > 0)];
        var (price, tool) = (Price(), Icon("bow", 0.62f, 3));
        // All results stand at the same spot, opposite the woodcutter. The ObjectDisplay gets them
        // by unit id to select between them.
        var figures = results.Select(static unit => Figure(unit, 0.95f)).ToArray();
        var frame = Picture("interface/plate", 0);
        // Set before the panel is created, because its collider copies this size.
        frame.Size = new(3.1f, 1.25f);
        var (plate, parts) = OnPlate(Phrase.Of("build.teaches"), BelowFrame);
        // The reported width is 3.3 * 1.45, about 4.79, while the frame covers about 4.5. The rest
        // is a gap to the next element.
        var panel = new UnitConvertionPricePanel
        {
            uiName = "lessons", uiWidth = 3.3f * LessonsSize, words = plate.words,
            clickHandleCollider = new BoxCollider { IsTrigger = true, Size = new(frame.Size.X, frame.Size.Y, 1) },
        };
        // Replaces the position set by Price, which suits a round button, with one inside the
        // frame and under the tool.
        price.Transform.LocalPosition = new(-0.2f, -0.32f, 0);
        // The order matters: the first two displays are added to the Lessons object by index,
        // while the third already sits on the price's object. The ids come from the panel, so it
        // has to exist first.
        panel.displays =
        [
            new IconDisplay
            {
                id = panel.priceInstrumentDispId,
                iconRenderer = tool,
                awailableIcons = [.. Trades.Learned.Select(static trade => new IconDisplay.Icon($"{trade.Tool}", Trades.Picture(trade.Tool)))],
            },
            new ObjectDisplay { id = panel.resultUnitDispId, objects = results.Zip(figures).ToDictionary() },
            price.Require<CurrencyDisp>(),
        ];
        return new SceneObject("Lessons")
        {
            Scale = new(LessonsSize, LessonsSize, 1),
            Components =
            {
                panel, frame, panel.displays[0], panel.displays[1], plate,
                panel.clickHandleCollider, new WorldTarget { onClick = { panel.SendIn } },
            },
            Children =
            {
                Figure(DataStrings.Units.woodcutter, -1.05f),
                parts,
                new SceneObject("Tool") { Position = new(-0.1f, 0.18f, 0), Components = { tool } },
                price, figures,
            },
        }.Require<UnitConvertionPricePanel>();
    }

    static SceneObject Figure(string unit, float x) => new(unit)
    {
        Position = new(x, -0.5f, 0),
        Scale = new(0.32f, 0.32f, 1),
        Components = { new Rig { Figure = Trades.Of(unit).Figure, Layer = SortingLayer.UI, Order = Order + 2 } },
    };

    /// <summary>
    /// The coin is just the starting picture. CurrencyDisp holds the same renderer and text that
    /// are placed below, so it can change both.
    /// </summary>
    static SceneObject Price()
    {
        var (text, coin) = (new WorldText { Style = new() { Size = 0.46f }, Order = Order + 3 }, Icon("coin", 0.36f, 3));
        return new SceneObject("Price")
        {
            Position = new(0, -0.66f, 0),
            Components = { new CurrencyDisp { id = "price", display = text, currencyIcon = new() { icon = coin, currencyIcons = s_currencies } } },
            Children =
            {
                new SceneObject("Currency") { Position = new(-0.32f, 0, 0), Components = { coin } },
                new SceneObject("Number") { Position = new(0.22f, 0, 0), Components = { text } },
            },
        };
    }

    /// <param name="idle">Text shown while the timer is paused.</param>
    static ProgressTimer Timer(ProgressTimer timer, Phrase idle)
    {
        // Fills the timer it is given and returns that instance, so the caller chooses the kind of
        // timer.
        timer.uiWidth = TimerRoom;
        timer.progressCircle = Picture("interface/ring/fill", 1);
        timer.progressCircle.Color = Color.Hex("#8fd05a");
        timer.timeDisp = new WorldText { Style = new() { Size = 0.4f }, Order = Order + 2 };
        var (plate, parts) = OnPlate(idle, BelowPrice, PriceRoom, width: TimerRoom / ButtonSize - 0.06f);
        // Text and pig share one object, so the timer can switch them together. It has its own
        // scale because, unlike a button, the timer's root has none.
        timer.waitsForHands = new SceneObject("Waits")
        {
            Scale = new(ButtonSize, ButtonSize, 1),
            Components = { plate },
            Children = { parts, new SceneObject("Pig") { Position = new(0, -0.66f, 0), Components = { Icon("pig", 0.46f, 3) } } },
        };
        return new SceneObject("Timer")
        {
            Components = { timer, Picture("interface/ring/track", 0) },
            Children =
            {
                new SceneObject("Ring") { Components = { timer.progressCircle } },
                new SceneObject("Time") { Components = { timer.timeDisp } },
                timer.waitsForHands,
            },
        }.Require<ProgressTimer>();
    }

    /// <summary>
    /// Forces a square of the given size, whatever the proportions of the drawing.
    /// </summary>
    static SpriteRenderer Icon(string icon, float size, int above)
    {
        var picture = Picture($"icons/{icon}", above);
        picture.Size = new(size, size);
        return picture;
    }

    static SpriteRenderer Picture(string picture, int above) => new() { Picture = picture, Layer = SortingLayer.UI, Order = Order + above };
}
