/*
 * Builds a page on which each older control can be tried by hand. The scene first creates the
 * managers the controls rely on, then joins the controls of all sections into one screen; the
 * damage number gets a second screen above it. Each section method creates its components, wires
 * them to buttons made by Press, and returns the objects to place. The options and the day cycle
 * are created once in the scene and passed to their sections, so that the buttons act on the same
 * instances the managers hold. The sections share a layout of rows, set by the constants for the
 * height.
 */
using System.Globalization;
using Fenholt.Practice;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>A test page for the older controls, each above its name: `./play --scene older-controls`.</summary>
static class OlderControlsPage
{
    /// <summary>
    /// The heights of the rows, measured from the middle of the screen. Name puts its caption 66
    /// lower, so the names in the row at 70 are at 4.
    /// </summary>
    const float Tips = 420, Pictures = 250, Keys = 70, Counters = -90, Devices = -230, Bars = -400;

    /// <summary>
    /// The carousel starts with the entry at index 2, so this list needs at least three icons.
    /// </summary>
    static readonly string[] s_icons = ["club", "axe", "sword", "spear", "halberd"];
    static readonly Phrase[] s_tips = ["Whoever digs finds.", "Wolves are only dogs without a job.", "A wall is half a friend."];

    public static SceneDefinition Scene { get; } = new("older-controls", static scene =>
    {
        var camera = new Camera { Background = Color.Hex("#9dbb8f") };
        var canvases = new CanvasesManager { globalCamera = camera };
        // Makes one config for each value of ConfigType. Options relies on this when it asks for
        // the one for music and doesn't check for null.
        var options = new GameOptionsContext
        {
            _optionsConfig = [.. Enum.GetValues<ConfigType>().Select(static kind => new GameOptionConfig { GetConfigType = kind })],
        };
        var (init, day) = (new GlobalInitSystems(), new DayNightCycle());
        // This page sets the phase itself.
        day.StopCycle();
        scene.Add(new PageUser().Root);
        scene.Add(new("Camera") { Position = new(0, 0, -Camera.UsualDistance), Components = { camera, new AudioListener() } });
        // Four of the objects occur twice: as components of this object, and as the argument of
        // their installer. Both must be the same instance, or the controls would be given another
        // manager than the one that runs here.
        scene.Add(new("Managers")
        {
            Components =
            {
                canvases, new CanvasesManagerInstaller(canvases), options, new GameOptionsInstaller(options),
                new MouseInteractionDisabler(),
                new GlobalInitSysInstaller(init), new GameEventBusInstaller(), new DayCycleInstaller(day), init, day,
            },
        });
        // The spreads run each section now, in this order, and put its objects into one flat list
        // of children.
        var screen = Screen("Controls", ScreenOrder.Level,
            [.. Tip(), .. Carousel(), .. Choice(), .. Counted(), .. Moved(), .. Options(options), .. Device(), .. Links(), .. Clock(day)]);
        screen.Add(new ManagableCanvas());
        // The canvas is entered in the manager's list by hand, as the screen is built here in
        // code.
        canvases.canvases.Add(screen.Require<Canvas>());
        scene.Add(screen);
        scene.Add(Blow());
    });

    static IEnumerable<SceneObject> Tip()
    {
        var line = Caption(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -10), Size = new(1200, 60) }, s_tips[0], Look.Large);
        // These captions are never placed in the scene. They exist only to give the holder one
        // label for each tip; the visible line is the caption above.
        var holder = new TopToolTipsHolder { _toolTips = [.. s_tips.Select(static tip => Caption(new UIRect(), tip).Require<Label>())] };
        var view = new TopTooltipView { DefaultTextMesh = line.Require<Label>(), _yOffset = 60 };
        line.Components.Add([view, holder]);
        return
        [
            line, Name(-440, Tips, "TopTooltipView, TopToolTipsHolder"),
            Press(-570, Tips, "Next tip", () =>
            {
                // The text is set before the line appears, and the index moves on last. The first
                // press therefore shows the tip at which the holder starts, and not the one after
                // it.
                view.SetText(holder.CurrentToolTip);
                view.Appear();
                holder.IncreaseToolTipIndex();
            }),
            Press(-300, Tips, "No more", () => view.Disappear(null)),
        ];
    }

    /// <summary>A carousel with the selected picture in the middle, higher than the others.</summary>
    static IEnumerable<SceneObject> Carousel()
    {
        // Three empty places for the pictures. With the row at 250, the outer ones are at a height
        // of 230 and the middle one at 270, which lifts the selected picture by 40.
        var (left, middle, right) = (Mark(-200, Pictures - 20), Mark(0, Pictures + 20), Mark(200, Pictures - 20));
        var icons = Array.ConvertAll(s_icons, static icon => Icon(new UIRect { Size = new(130, 130) }, icon));
        // The selected image must be one of the available ones, so both are taken from the same
        // array of icons. Index 2 is the sword, the middle one of five.
        var panel = new VariantChoosePanel
        {
            leftPoint = left.Transform, selectedPoint = middle.Transform, rightPoint = right.Transform,
            availableImages = Array.ConvertAll(icons, static icon => icon.Require<Image>()), selectedImage = icons[2].Require<Image>(),
        };
        // The icons are children of an area 600 wide with a ClipArea, while the marks, buttons and
        // names stay outside it.
        var all = Area(new UIRect { AnchoredPosition = new(0, Pictures), Size = new(600, 190) }, icons);
        all.Components.Add([new ClipArea(), panel]);
        return
        [
            left, middle, right, all, Growing(-370, "minus", panel.SelectPrevious), Growing(370, "plus", panel.SelectNext),
            Name(0, Pictures - 46, "VariantChoosePanel"), Name(-370, Pictures - 46, "HighlightButtonChoice"),
            Press(-570, Pictures, "Show", () =>
            {
                // The same order as after a hide: the panels are enabled first and refreshed
                // afterwards. The object named Opens only enables them when the page starts.
                panel.EnablePanels();
                panel.Refresh();
            }),
            Press(570, Pictures, "Hide", panel.HidePanels),
            new("Opens") { Components = { new StartAction { act = panel.EnablePanels } } },
        ];

        // A round button that reacts to the highlight as well as to the click. It stays a local
        // function because only the two arrows of the carousel use it.
        static SceneObject Growing(float x, string icon, Action act)
        {
            var (button, growth) = (
                RoundButton(new UIRect { AnchoredPosition = new(x, Pictures), Size = new(96, 96) }, icon, act), new HighlightButtonChoice());
            button.Add(growth);
            // The button reports both the start and the end of the highlight through one event
            // with a flag, which is split here into the two calls of the component.
            button.Require<Button>().onHighlight.Bind(isLit => { if (isLit) growth.HighlightButton(); else growth.UnDoHighlight(); });
            return button;
        }
    }

    /// <summary>The keys 1 to 3 press these buttons. A hand points to the last one.</summary>
    static IEnumerable<SceneObject> Choice()
    {
        // An iterator: the body runs while the scene spreads the result. Going through it a second
        // time would build a second hand, frame and set of buttons.
        var hand = Icon(new UIRect { AnchoredPosition = new(-470, Keys - 10), Size = new(70, 70) }, "pointer");
        var (across, up) = (new SetXPosition(), new SetYPosition());
        hand.Components.Add([across, up]);
        // The frame takes its rectangle from the hand. It starts hidden, and each press of a
        // button flips it, so it shows after the first press and is gone after the second.
        var copy = Framed("Frame", "interface/slot", new UIRect { Size = new(70, 70) });
        copy.Active = false;
        copy.Add(new CopyRectTransform { targetRectTransform = hand.Require<UIRect>() });
        Key[] keys = [Key.Digit1, Key.Digit2, Key.Digit3];
        for (var i = 0; i < keys.Length; i++)
        {
            // For i = 0, 1, 2 the marks are at x = -470, -200, 70 and at heights of 60, 80, 60.
            // The step in height makes it visible that the hand follows on both axes. The mark is
            // declared inside the loop, so each button's handler keeps its own.
            var place = Mark(-470 + i * 270, Keys - 10 + i % 2 * 20);
            var button = Press(-570 + i * 270, Keys, $"Key {i + 1}", () =>
            {
                across.SetPosition(place.Transform);
                up.SetPosition(place.Transform);
                copy.SetActive(!copy.Active);
            });
            // Ties the button to the key with the same index, so the caption "Key 1" belongs to
            // Digit1.
            button.Add(new ButtonThroughKeySelection { buttonKey = keys[i] });
            yield return place;
            yield return button;
        }
        yield return hand;
        yield return copy;
        yield return Name(-200, Keys, "ButtonThroughKeySelection, SetXPosition, SetYPosition, CopyRectTransform");
    }

    /// <summary>A cloud that starts in a random direction, and a moon that fades in.</summary>
    static IEnumerable<SceneObject> Moved()
    {
        var cloud = Picture(new UIRect { AnchoredPosition = new(-20, Tips), Size = new(150, 60) }, "backdrop/cloud-1");
        // The movement is wrapped in a StartAction so that it begins when the component starts,
        // and not while the scene is still being built. The cloud is placed at x = -20, halfway
        // between the two points at -70 and 30.
        cloud.Add(new StartAction
        {
            act = () => RectMove.DOMoveMoveXRepeatWithRandomDirection(cloud.Require<UIRect>(), speed: 40, firstPoint: -70, secondPoint: 30, Ease.Linear),
        });
        var moon = Icon(new UIRect { AnchoredPosition = new(160, Tips), Size = new(80, 80) }, "moon");
        // Creating the fade doesn't start it. It runs from 0 to 1 only when the Rise button calls
        // DOFade, and can be started again by another press.
        var rise = new Fade(moon.Require<Image>(), 1, startedFade: 0, targetFade: 1, Ease.OutQuad);
        return [cloud, moon, Name(-20, Tips, "RectMove"), Name(240, Tips, "Fade"), Press(330, Tips, "Rise", rise.DOFade)];
    }

    static IEnumerable<SceneObject> Counted()
    {
        var words = Text(new UIRect { Fills = true }, "As wide as its words", Look.Body, TextAlign.Center);
        // The panel is to follow the width of its text. With wrapping on, the text would instead
        // break to fit the 100 units the plate has at first.
        words.Require<Label>().Wraps = false;
        var plate = Plate(new UIRect { AnchoredPosition = new(-520, Counters), Size = new(100, 80) }, words);
        words.Require<Label>().Color = Look.Cream;
        plate.Add(new AutoResizePanel { textLabel = words.Require<Label>(), _offset = new(60, 30) });

        var (coins, gems) = (
            Caption(new UIRect { AnchoredPosition = new(0, Counters), Size = new(160, 60) }, "0", Look.Large),
            Caption(new UIRect { AnchoredPosition = new(200, Counters), Size = new(160, 60) }, "0", Look.Large));
        // An area without size or offset, which only groups the icons and numbers, so that their
        // positions can be read like the others on the page.
        var purse = Area(
            new UIRect { Size = Vector2.Zero }, Icon(new UIRect { AnchoredPosition = new(-80, Counters), Size = new(64, 64) }, "coin"), coins,
            Icon(new UIRect { AnchoredPosition = new(130, Counters), Size = new(64, 64) }, "gem"), gems);
        // Links each currency id to the label that shows its amount. The labels say "0" until
        // Filling has connected them to the data.
        var display = new CurrencyDisplay
        {
            currencyDisplays =
            [
                new() { currencyId = DataStrings.Resources.coins, currencyValueDisp = coins.Require<Label>() },
                new() { currencyId = DataStrings.Resources.gems, currencyValueDisp = gems.Require<Label>() },
            ],
        };
        // Filling gets the very display that sits beside it, since the display's entries are what
        // it has to connect.
        purse.Components.Add([display, new Filling { display = display }]);

        var star = Icon(new UIRect { AnchoredPosition = new(420, Counters), Size = new(90, 90) }, "star");
        star.Add(new ColorBlink { _blinkTime = 1 });
        var bell = Icon(new UIRect { AnchoredPosition = new(610, Counters), Size = new(90, 90) }, "bell");
        bell.Add(new DoMoveUpDown());
        return
        [
            plate, purse, star, bell, Name(-520, Counters, "AutoResizePanel"), Name(60, Counters, "CurrencyDisplay"), Name(420, Counters, "ColorBlink"),
            Name(610, Counters, "DoMoveUpDown"),
        ];
    }

    static IEnumerable<SceneObject> Options(GameOptionsContext options)
    {
        // The label is written only by the handler below. Its "0" is a fixed starting text and
        // isn't read from the config.
        var value = Caption(new UIRect { AnchoredPosition = new(-400, Devices), Size = new(100, 60) }, "0", Look.Large);
        var music = options.GetOptionConfig(ConfigType.Music)!;
        return
        [
            value, Name(-530, Devices, "GameOptionsContext"), Press(-570, Devices, "Louder", () =>
            {
                music._currentValueIndex++;
                value.Require<Label>().Text = music._currentValueIndex.ToString(CultureInfo.InvariantCulture);
            }),
        ];
    }

    /// <summary>Shows the player's input device in three ways: as a picture, as one of three objects, and as text.</summary>
    static IEnumerable<SceneObject> Device()
    {
        var picture = Icon(new UIRect { AnchoredPosition = new(-20, Devices), Size = new(90, 90) }, "gamepad");
        picture.Add(new InputImageAdapter { _qwertyImage = "icons/hammer", _azertyImage = "icons/axe", _joystickImage = "icons/gamepad" });
        // All three lie at the same spot, since they are meant to take turns. The order matters:
        // the adapter below takes them by index as QWERTY, AZERTY and gamepad.
        SceneObject[] names = [Layout("QWERTY"), Layout("AZERTY"), Layout("Gamepad")];
        var word = Caption(new UIRect { AnchoredPosition = new(290, Devices), Size = new(200, 60) }, "Press a key");
        word.Add(new InputTextAdapter { _keyboardText = "Keyboard", _AZERTYKeyboardText = "Clavier", _joystickText = "Joystick" });
        var area = Area(new UIRect { Size = Vector2.Zero }, [picture, word, .. names]);
        // The adapter sits on the parent and not on one of the names, so hiding a name doesn't
        // make the adapter inactive with it.
        area.Add(new InputSceneObjectAdapter { _qwertyGO = names[0], _azertyGO = names[1], _joystickGO = names[2] });
        return [area, Name(90, Devices, "InputImageAdapter, -SceneObjectAdapter, -TextAdapter")];

        static SceneObject Layout(string name) => Caption(new UIRect { AnchoredPosition = new(110, Devices), Size = new(160, 60) }, name);
    }

    static IEnumerable<SceneObject> Links()
    {
        var links = new HyperlinksManager { privatePolicy = "https://example.org" };
        var button = Press(570, Devices, "Somewhere else", links.OpenPrivatePolicy);
        // The component goes onto the button it serves, so that it is part of the scene and needs
        // no object of its own.
        button.Add(links);
        return [button, Name(570, Devices, "HyperlinksManager")];
    }

    /// <summary>The progress of the day and of the night. The bar of the night also advances at each nightfall.</summary>
    static IEnumerable<SceneObject> Clock(DayNightCycle cycle)
    {
        var (hand, number) = (
            Picture(new UIRect { Fills = true }, "interface/clock/hand"),
            Caption(new UIRect { AnchoredPosition = new(-540, Bars), Size = new(60, 60) }, "1", Look.Large));
        var (day, night) = (
            Bar(new UIRect { AnchoredPosition = new(-390, Bars + 30), Size = new(240, 50) }, Look.Gold, out var ofDay),
            Bar(new UIRect { AnchoredPosition = new(-390, Bars - 30), Size = new(240, 50) }, Look.Crimson, out var ofNight));
        (ofDay.FillAmount, ofNight.FillAmount) = (0, 0);
        // The day and the night are each divided into quarters. Both fields of the watch get this
        // same array, so a change to one would also show in the other.
        float[] stops = [0.25f, 0.5f, 0.75f, 1];
        // The watch turns the hand through its transform and writes to the label and the two
        // fills. All of them must therefore exist before it, and the fills start at 0.
        var watch = new Watch
        {
            pointerPivot = hand.Transform, dayText = number.Require<Label>(), fullDay = ofDay, fullNight = ofNight,
            dayStopFillValues = stops, nightStopFillValues = stops, debugSectionEnabler = true,
        };
        var face = new SceneObject("Clock")
        {
            Components = { new UIRect { AnchoredPosition = new(-640, Bars), Size = new(130, 130) }, new Image { Picture = "interface/clock/face" }, watch },
            Children = { hand },
        };
        return
        [
            face, number, day, night, Name(-420, Bars - 16, "Watch"),
            Press(-130, Bars, "MoreDay", watch.MoreDay), Press(120, Bars, "MoreNight", watch.MoreNight),
            Press(365, Bars, "Next stop", watch.DayToNextSection), Press(610, Bars, "Nightfall", () =>
            {
                // The cycle is stopped on this page, so the phase changes only through these
                // calls. Entering the day first makes each press a real change from day to night,
                // even when it is already night.
                cycle.Enter(DayPhase.Day);
                cycle.Enter(DayPhase.Night);
            }),
        ];
    }

    /// <summary>The damage number of a hit.</summary>
    static SceneObject Blow()
    {
        // Empty until the first hit, so nothing shows at the start.
        var number = Caption(new UIRect { Size = new(160, 60) }, "", Look.Huge);
        var damage = new DamageText();
        number.Add(damage);
        var hit = Press(570, Tips, "Hit", () => damage.Show(7, new(5, 5, 0)));
        // One order above the screen with the controls, so that the number is drawn over them.
        var screen = Screen("Blow", ScreenOrder.Level + 1, hit, Name(570, Tips, "DamageText"), number);
        screen.Add(new CanvasCameraInitiazier());
        return screen;
    }

    static SceneObject Press(float x, float y, string text, Action onClick) =>
        Button(new UIRect { AnchoredPosition = new(x, y), Size = new(240, 80) }, text, onClick);

    /// <summary>The name below the control at this position.</summary>
    static SceneObject Name(float x, float y, string name) => Caption(new UIRect { AnchoredPosition = new(x, y - 66), Size = new(1000, 36) }, name, Look.Small);

    /// <summary>
    /// An empty object without size. Only its transform is used, as a target for the controls that
    /// move things.
    /// </summary>
    static SceneObject Mark(float x, float y) => Area(new UIRect { AnchoredPosition = new(x, y), Size = Vector2.Zero });

    /// <summary>
    /// Connects the entries of a currency display to the user's data. The service arrives by
    /// injection, so this can't be done while the page is being built.
    /// </summary>
    sealed class Filling : Component
    {
        public required CurrencyDisplay display;

        UserDataAccessService _data = null!;

        [Inject]
        void Construct(UserDataAccessService data) => _data = data;

        protected override void OnFirstRun()
        {
            // Needs Construct to have run before, because the service is null until then.
            foreach (var currency in display.currencyDisplays) currency.InitCurrencyDataSource(_data);
        }
    }
}
