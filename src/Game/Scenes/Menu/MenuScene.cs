/*
 * Builds the main menu from the picture of the village, the screen with its buttons, a black
 * curtain and the objects that control them. Build creates the parts first and then hands the same
 * instances to the controllers: the curtain goes to CloseGame and MenuOpening, and the looks,
 * which hold plants and mist, to the settings button and MenuOpening. The scene and the test pages
 * both use Build, and each call gives a new set of objects.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The main menu, with the game's title above a village at night.</summary>
public static class MenuScene
{
    const float SecondsOfCurtain = 0.8f;

    public static SceneDefinition Scene { get; } = new(SceneNames.Menu, static scene =>
    {
        foreach (var root in Build()) scene.Add(root);
    });

    public static IEnumerable<SceneObject> Build()
    {
        var curtain = Curtain();
        var play = Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 26), Size = new(380, 116) }, Phrase.Of("menu.play"));
        // Relies on the button's text being its first child.
        play.Transform.Children[0].Object.Require<Label>().FontSize = Look.Title;
        play.Add(new SelectOnStart());
        var settings = RoundButton(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(290, 46), Size = new(100, 100) },
            "settings",
            name: Phrase.Of("settings.title"));
        var exit = RoundButton(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-290, 46), Size = new(100, 100) },
            "exit",
            name: Phrase.Of("leave.yes"));
        // Leaving uses the same curtain as the opening. The component also sits on the exit
        // button, whose click it handles.
        var close = new CloseGame { startButton = play.Require<Button>(), fadeView = curtain.Require<StartFadeView>() };
        exit.Add(close);
        exit.Require<Button>().onClick.Add(close.ExitGame);
        var (plants, mist) = (Plants(), Mist());
        // The plants are the look of the main menu and the mist that of the settings. Both must
        // carry a ScreenTransition.
        var looks = new MenuFunctional { splash = plants.Require<ScreenTransition>(), optionsplash = mist.Require<ScreenTransition>() };
        var sideButtons = Area(new UIRect { Fills = true }, settings, exit, OtherLanguage());
        settings.Require<Button>().onClick.Add(looks.Options);
        // Hides the exit and language buttons, and the settings button itself, while the settings
        // are open. The play button is not in this area. The menu's view receives the area too.
        settings.Require<Button>().onClick.Add(() => sideButtons.SetActive(false));
        var menu = new MainMenuVeiw { play = play.Require<Button>(), settings = settings.Require<Button>(), sideButtons = sideButtons };
        // The two cards are given to the reminders as buttons, in the order of their rows, and are
        // also placed on the screen below.
        SceneObject[] cards = [Card(0), Card(1)];
        var reminders = new ReminderCards { _cards = [.. cards.Select(static card => card.Require<Button>())], _menu = menu };
        return
        [
            MenuPicture.Build(),
            Screen("Menu", ScreenOrder.Level, [mist, plants, GameTitle.Build(), play, sideButtons, .. cards]),
            curtain,
            new SceneObject("Main menu") { Components = { menu, looks, reminders } },
            Opening(curtain.Require<StartFadeView>(), looks),
            BenchmarkPage.FirstTest(),
        ];
    }

    /// <summary>A reminder at the side of the menu.</summary>
    static SceneObject Card(int row)
    {
        // Row 0 is 130 below the top and row 1 is 300 below. At a height of 150, this leaves a gap
        // of 20 between the cards.
        var place = new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-40, -130 - row * 170), Size = new(520, 150) };
        var card = Pressable(place, "interface/plate", null,
            Caption(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -18), Size = new(460, 50) }, "", Look.Body),
            Caption(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 24), Size = new(460, 44) }, "", Look.Small));
        // A card starts hidden and with empty captions, so it shows nothing until it is filled and
        // switched on.
        card.Active = false;
        return card;
    }

    /// <summary>A button that changes the language. Its text is in the new language.</summary>
    static SceneObject OtherLanguage()
    {
        // Created before the button, which needs its method for the click, and then added to it,
        // so that the handler is a component of the scene.
        var changer = new LocaleChanger();
        var button = Quiet(Button(
            new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-28, -24), Size = new(220, 84) },
            Phrase.Of("menu.other-language"),
            changer.ChangeLocale));
        button.Add(changer);
        return button;
    }

    /// <summary>Plants that frame the menu. They appear soon after it opens.</summary>
    static SceneObject Plants()
    {
        var (left, right) = (Plant(Anchors.BottomLeft), Plant(Anchors.BottomRight));
        // One transition fades both plants in together, over 1.5 seconds. The object itself starts
        // inactive, so nothing is seen before it is switched on.
        var effect = new ScreenTransition { Entries = [new() { Graphic = left, FadeInTime = 1.5f }, new() { Graphic = right, FadeInTime = 1.5f }] };
        return new SceneObject("Plants") { Active = false, Components = { new UIRect { Fills = true }, effect }, Children = { left.Object, right.Object } };
    }

    static Image Plant(Vector2 corner)
    {
        // The left plant is moved 330 outwards to the left and the right one 330 to the right,
        // both 56 down, so that only part of each reaches into the screen.
        var plant = Picture(
            new UIRect { Anchor = corner, AnchoredPosition = new(corner.X == 0 ? -330 : 330, -56), Size = new(960, 360) },
            "nature/foreground-1");
        var image = plant.Require<Image>();
        // Mirrors the right plant, so that one picture serves for both corners.
        image.FlipX = corner.X > 0;
        image.Color = Color.Hex("#0c0a1c");
        return image;
    }

    /// <summary>Fog that covers the village while the settings are open.</summary>
    static SceneObject Mist() => new("Mist")
    {
        Components =
        {
            new UIRect { Fills = true }, new Image { Picture = "effects/fog", Color = Color.Hex("#9db6e6"), TakesPointer = false },
            new ScreenTransition { Entries = [new() { FadeInTime = 0.8f, FadeOutTime = 0.8f }] },
        },
    };

    /// <summary>Fades out when the menu opens, and in when the player leaves the game.</summary>
    static SceneObject Curtain()
    {
        // StartsClear is off, so the menu begins in black until MenuOpening fades the curtain out.
        // The image takes no pointer, because the curtain lies on the top layer and would
        // otherwise catch the clicks meant for the buttons.
        var effect = new ScreenTransition { StartsClear = false, Entries = { new() { FadeInTime = SecondsOfCurtain, FadeOutTime = SecondsOfCurtain } } };
        var view = new StartFadeView();
        return new SceneObject("Curtain")
        {
            Components = { new Canvas { Layer = SortingLayer.Top }, new UIRect(), new Image { Color = Color.Black, TakesPointer = false }, effect, view },
        };
    }

    /// <summary>
    /// Player and music are components of this object and also fields of MenuOpening, which starts
    /// them. They have to be the same instances, or it would start a player that is not in the
    /// scene.
    /// </summary>
    static SceneObject Opening(StartFadeView curtain, MenuFunctional looks)
    {
        var player = new AmbientAudioPlayer { _clip = Sounds.MenuMusic, _mixer = SoundGroups.Music };
        var music = new MainMenuAmbientAudio();
        return new SceneObject("Opening")
        {
            Components =
            {
                new TimeScaleSetter(),
                new AudioSource { Everywhere = true, Priority = 0 },
                player,
                music,
                new MenuOpening { curtain = curtain, looks = looks, player = player, music = music },
            },
        };
    }
}
