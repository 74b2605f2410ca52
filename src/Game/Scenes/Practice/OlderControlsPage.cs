using System.Globalization;
using Fenholt.Practice;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The older controls, to be pressed: `./play --scene older-controls`.</summary>
static class OlderControlsPage
{
    static readonly string[] s_icons = ["club", "axe", "sword", "spear", "halberd"];
    static readonly Phrase[] s_tips = ["Whoever digs finds.", "Wolves are only dogs without a job.", "A wall is half a friend."];

    public static SceneDefinition Scene { get; } = new("older-controls", static scene =>
    {
        var camera = new Camera { Background = Color.Hex("#9dbb8f") };
        var canvases = new CanvasesManager { globalCamera = camera };
        var options = new GameOptionsContext
        {
            _optionsConfig = [.. Enum.GetValues<ConfigType>().Select(static kind => new GameOptionConfig { GetConfigType = kind })],
        };
        scene.Add(new PageUser().Root);
        scene.Add(new("Camera") { Position = new(0, 0, -Camera.UsualDistance), Components = { camera, new AudioListener() } });
        scene.Add(new("Managers")
        {
            Components =
            {
                canvases, new CanvasesManagerInstaller { manager = canvases }, options, new GameOptionsInstaller { context = options },
                new MouseInteractionDisabler(),
            },
        });
        var screen = Screen("Controls", ScreenOrder.Level, [Tips(), .. Carousel(), .. Choice(), .. Counters(), Options(options), Devices(), Links()]);
        screen.Add(new ManagableCanvas());
        canvases.canvases.Add(screen.Require<Canvas>());
        scene.Add(screen);
        scene.Add(Blow());
    });

    static SceneObject Tips()
    {
        var line = Caption(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -20), Size = new(1200, 60) }, s_tips[0], Look.Large);
        var holder = new TopToolTipsHolder { _toolTips = [.. s_tips.Select(static tip => Caption(new UIRect(), tip).Require<Label>())] };
        var view = new TopTooltipView { _textMesh = line.Require<Label>(), _yOffset = 60 };
        line.Components.Add([view, holder]);
        var next = Button(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(60, -90), Size = new(300, 84) }, "Next tip", () =>
        {
            view.SetText(holder.CurrentToolTip);
            view.Appear();
            holder.IncreaseToolTipIndex();
        });
        var away = Button(
            new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(380, -90), Size = new(300, 84) }, "No more", () => view.Disappear(null));
        return Area(new UIRect { Fills = true }, line, next, away);
    }

    static IEnumerable<SceneObject> Carousel()
    {
        var (left, middle, right) = (Mark(-260, 250), Mark(0, 250), Mark(260, 250));
        var icons = Array.ConvertAll(s_icons, static icon => Icon(new UIRect { Size = new(140, 140) }, icon));
        var panel = new VariantChoosePanel
        {
            leftPoint = left.Transform, selectedPoint = middle.Transform, rightPoint = right.Transform,
            availableImages = Array.ConvertAll(icons, static icon => icon.Require<Image>()),
        };
        var all = Area(new UIRect { AnchoredPosition = new(0, 250), Size = new(760, 170) }, icons);
        all.Components.Add([new ClipArea(), panel]);
        return [left, middle, right, all, Growing(-440, "minus", panel.SelectPrevious), Growing(440, "plus", panel.SelectNext)];

        static SceneObject Growing(float x, string icon, Action act)
        {
            var (button, growth) = (
                RoundButton(new UIRect { AnchoredPosition = new(x, 250), Size = new(96, 96) }, icon, act), new HighlightButtonChoice());
            button.Add(growth);
            button.Require<Button>().onHighlight.Bind(isLit => { if (isLit) growth.HighlightButton(); else growth.UnDoHighlight(); });
            return button;
        }
    }

    /// <summary>Keys 1 to 3 choose, and a hand points at what was pressed.</summary>
    static IEnumerable<SceneObject> Choice()
    {
        var hand = Icon(new UIRect { AnchoredPosition = new(-500, 20), Size = new(70, 70) }, "pointer");
        var (across, up) = (new SetXPosition(), new SetYPosition());
        hand.Components.Add([across, up]);
        var copy = Framed("Frame", "interface/slot", new UIRect { Size = new(70, 70) });
        copy.Active = false;
        var follow = new CopyRectTransform { targetRectTransform = hand.Require<UIRect>() };
        copy.Add(follow);
        Key[] keys = [Key.Digit1, Key.Digit2, Key.Digit3];
        for (var i = 0; i < keys.Length; i++)
        {
            var place = Mark(-500 + i * 340, 10 + i % 2 * 30);
            var button = Button(new UIRect { AnchoredPosition = new(-500 + i * 340, 90), Size = new(300, 84) }, $"Key {i + 1}", () =>
            {
                across.SetPosition(place.Transform);
                up.SetPosition(place.Transform);
                copy.SetActive(!copy.Active);
            });
            button.Add(new ButtonThroughKeySelection { buttonKey = keys[i] });
            yield return place;
            yield return button;
        }
        yield return hand;
        yield return copy;
    }

    static IEnumerable<SceneObject> Counters()
    {
        var words = Text(new UIRect { Fills = true }, "As wide as its words", Look.Body, TextAlign.Center);
        words.Require<Label>().Wraps = false;
        var plate = Plate(new UIRect { AnchoredPosition = new(-560, -110), Size = new(100, 80) }, words);
        words.Require<Label>().Color = Look.Cream;
        plate.Add(new AutoResizePanel { textLabel = words.Require<Label>(), _offset = new(60, 30) });
        yield return plate;

        var (coins, gems) = (
            Caption(new UIRect { AnchoredPosition = new(0, -110), Size = new(160, 60) }, "0", Look.Large),
            Caption(new UIRect { AnchoredPosition = new(200, -110), Size = new(160, 60) }, "0", Look.Large));
        var purse = Area(
            new UIRect { Size = Vector2.Zero }, Icon(new UIRect { AnchoredPosition = new(-80, -110), Size = new(64, 64) }, "coin"), coins,
            Icon(new UIRect { AnchoredPosition = new(130, -110), Size = new(64, 64) }, "gem"), gems);
        var display = new CurrencyDisplay
        {
            currencyDisplays =
            [
                new() { currencyId = DataStrings.Resources.coins, currencyValueDisp = coins.Require<Label>() },
                new() { currencyId = DataStrings.Resources.gems, currencyValueDisp = gems.Require<Label>() },
            ],
        };
        purse.Components.Add([display, new Filling { display = display }]);
        yield return purse;

        var star = Icon(new UIRect { AnchoredPosition = new(480, -110), Size = new(90, 90) }, "star");
        star.Add(new ColorBlink { _blinkTime = 1 });
        yield return star;
        var bell = Icon(new UIRect { AnchoredPosition = new(640, -110), Size = new(90, 90) }, "bell");
        bell.Add(new DoMoveUpDown());
        yield return bell;
    }

    static SceneObject Options(GameOptionsContext options)
    {
        var value = Caption(new UIRect { AnchoredPosition = new(-330, -230), Size = new(100, 60) }, "0", Look.Large);
        var music = options.GetOptionConfig(ConfigType.Music)!;
        var more = Button(new UIRect { AnchoredPosition = new(-560, -230), Size = new(300, 84) }, "Louder", () =>
        {
            music._currentValueIndex++;
            value.Require<Label>().Text = music._currentValueIndex.ToString(CultureInfo.InvariantCulture);
        });
        return Area(new UIRect { Size = Vector2.Zero }, more, value);
    }

    /// <summary>The player's own device, as a picture, as one of three objects, and as a word below them.</summary>
    static SceneObject Devices()
    {
        var picture = Icon(new UIRect { AnchoredPosition = new(0, -230), Size = new(90, 90) }, "gamepad");
        picture.Add(new InputImageAdapter { _qwertyImage = "icons/hammer", _azertyImage = "icons/axe", _joystickImage = "icons/gamepad" });
        SceneObject[] names = [Name("QWERTY"), Name("AZERTY"), Name("Gamepad")];
        var word = Caption(new UIRect { AnchoredPosition = new(180, -290), Size = new(240, 60) }, "Press a key", Look.Small);
        word.Add(new InputTextAdapter { _keyboardText = "Keyboard", _AZERTYKeyboardText = "Clavier", _joystickText = "Joystick" });
        var area = Area(new UIRect { Size = Vector2.Zero }, [picture, word, .. names]);
        area.Add(new InputSceneObjectAdapter { _qwertyGO = names[0], _azertyGO = names[1], _joystickGO = names[2] });
        return area;

        static SceneObject Name(string name) => Caption(new UIRect { AnchoredPosition = new(180, -230), Size = new(240, 60) }, name);
    }

    static SceneObject Links()
    {
        var links = new HyperlinksManager { privatePolicy = "https://example.org" };
        var button = Button(new UIRect { AnchoredPosition = new(560, -230), Size = new(340, 84) }, "Somewhere else", links.OpenPrivatePolicy);
        button.Add(links);
        return button;
    }

    /// <summary>A number where somebody was hit.</summary>
    static SceneObject Blow()
    {
        var number = Caption(new UIRect { Size = new(160, 60) }, "", Look.Huge);
        var damage = new DamageText();
        number.Add(damage);
        var hit = Button(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 40), Size = new(300, 84) }, "Hit", () => damage.Show(7, new(0, -5, 0)));
        var screen = Screen("Blow", ScreenOrder.Level + 1, hit, number);
        screen.Add(new CanvasCameraInitiazier());
        return screen;
    }

    static SceneObject Mark(float x, float y) => Area(new UIRect { AnchoredPosition = new(x, y), Size = Vector2.Zero });

    sealed class Filling : Component
    {
        public required CurrencyDisplay display;

        UserDataAccessService _data = null!;

        [Inject]
        void Construct(UserDataAccessService data) => _data = data;

        protected override void OnFirstRun()
        {
            foreach (var currency in display.currencyDisplays) currency.InitCurrencyDataSource(_data);
        }
    }
}
