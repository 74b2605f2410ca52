/*
 * Builds the scene of the older main menu: a form with the large buttons, three question windows,
 * a black curtain, and one object that holds the menu's logic. The components do the work at run
 * time; the code here creates them, hands each the objects it works on, and puts everything into
 * the scene as roots. The question windows come from the Question overloads, which end in the one
 * that builds the screen and leaves it inactive, so a component has to open them. Act joins a
 * button and its action component and returns the component, so that the menu view can be given
 * the same instance.
 */
using Fenholt.Practice;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The older main menu. It leads to the practice field instead of the map, and asks whether the player wants a tutorial.</summary>
public static class OldMenuScene
{
    const float SecondsOfCurtain = 0.8f;

    public static SceneDefinition Scene { get; } = new(SceneNames.OldMenu, static scene =>
    {
        // The area for the buttons is still empty here. The start button and both controllers need
        // a reference to it, so its children are added later, in two steps.
        var (buttons, lessons) = (Area(new UIRect { Fills = true }), Lessons(out var play, out var skip));
        // Act returns the StartGameButton and not the scene object, so start serves as the
        // component below, and start.Object as the thing to place.
        var start = Act(Large(-1, Phrase.Of("menu.play")), new StartGameButton { _tutorialForm = lessons, _allButtonsForm = buttons });
        start.Object.Add(new SelectOnStart());
        lessons.Add(new TutorialFormController { _tutorialForm = lessons, _allButtonsForm = buttons });
        // Three exit actions, because each one sits on its own button. The menu view gets all
        // three, and only the one for an unhappy player has opensFeedback set.
        var (exit, happy, unhappy) = (new ExitGameButton(), new ExitGameButton(), new ExitGameButton { opensFeedback = true });
        // The third argument is a bare phrase, which picks the overload whose second answer only
        // closes the window.
        var farewell = Question(Phrase.Of("old-menu.leave"), (Phrase.Of("old-menu.leave-yes"), exit), Phrase.Of("old-menu.leave-no"));
        farewell.Add(new ExitPanelController { _allButtonsForm = buttons });
        // Both answers here are exit actions, so isClosable adds the only way to dismiss the
        // window without one.
        var quiz = Question(Phrase.Of("old-menu.liked"), (Phrase.Of("old-menu.liked-yes"), happy), (Phrase.Of("old-menu.liked-no"), unhappy), isClosable: true);
        var leave = Large(1, Phrase.Of("old-menu.exit"));
        leave.Add(new FirstExitGameButton { _quizPanel = quiz, _exitPanel = farewell });
        buttons.Children.Add([start.Object, leave]);

        // The curtain starts opaque and has a single entry, which uses the same time for fading in
        // and out.
        var splash = new ScreenTransition { StartsClear = false, Entries = { new() { FadeInTime = SecondsOfCurtain, FadeOutTime = SecondsOfCurtain } } };
        var curtain = new StartFadeView();
        var menu = new MainMenuView
        {
            _startButton = start, _exitButton = exit, _quizExitButton = happy, _quizFeedbackExitButton = unhappy,
            _playTutorialButton = play, _skipTutorialButton = skip, _fadeView = curtain,
        };
        var player = new AmbientAudioPlayer { _clip = Sounds.MenuMusic, _mixer = SoundGroups.Music };
        var (music, resolutions) = (new MainMenuAmbientAudio(), new ScreenResolutionHandler());
        var context = new MainMenuContext
        {
            _ambientAudioPlayer = player, _ambientAudio = music, _mainMenu = menu, _splash = splash, _resHandler = resolutions,
        };
        // The button calls a SceneMaster that sits on way. Both must therefore reach the scene:
        // the button among the others, way as a root.
        var (way, other) = Other();
        // Uses the same StartGameButton instance as the large start button, with its forms already
        // set, but calls another of its methods.
        var village = Button(
            new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-28, -112), Size = new(300, 84) }, Phrase.Of("old-menu.village"),
            start.StartGameWithoutFirstScene);
        // The buttons for the screen size work on the handler that the context also holds, so
        // there is one instance for both.
        buttons.Children.Add([other, village, .. ScreenSize(resolutions)]);
        // The curtain's canvas lies on the top layer, and its image ignores the pointer, so that
        // it doesn't take clicks meant for the buttons below. The splash and the fade view share
        // its object. The logic sits on the separate context object, where GameContext is given
        // the MainMenuContext next to it.
        SceneObject[] roots =
        [
            MenuPicture.Build(),
            Screen("Menu", ScreenOrder.Level, GameTitle.Build(), buttons),
            lessons, farewell, quiz, way,
            new("Curtain")
            {
                Components =
                {
                    new Canvas { Layer = SortingLayer.Top },
                    new UIRect(),
                    new Image { Color = Color.Black, TakesPointer = false },
                    splash,
                    curtain,
                },
            },
            new("Context")
            {
                Components =
                {
                    new AudioSource { Everywhere = true, Priority = 0 },
                    player,
                    music,
                    resolutions,
                    menu,
                    context,
                    new GameContext { _mainMenu = context },
                },
            },
        ];
        foreach (var root in roots) scene.Add(root);
    });

    /// <summary>A button that leads to the current main menu.</summary>
    static (SceneObject Way, SceneObject Button) Other()
    {
        var bar = Bar(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 80), Size = new(700, 56) }, Look.Gold, out var fill);
        // Starts inactive, so that the black picture and the bar in it don't cover the menu.
        var picture = new SceneObject("Picture")
        {
            Active = false, Components = { new UIRect { Fills = true }, new Image { Color = Color.Black } }, Children = { bar },
        };
        var master = new SceneMaster { backGround = picture.Require<Image>(), slider = fill };
        var way = Screen("Way", ScreenOrder.Menu, picture);
        way.Add(master);
        var place = new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-28, -24), Size = new(300, 84) };
        return (way, Button(place, Phrase.Of("pause.to-menu"), () => master.SwitchScene(SceneNames.Menu)));
    }

    /// <summary>A switch for full screen, and a button for the previous resolution.</summary>
    static IEnumerable<SceneObject> ScreenSize(ScreenResolutionHandler resolutions)
    {
        // The toggle passes its new value straight to the handler. ShowsFullscreen does the
        // reverse once, setting the toggle from the display.
        var isFull = Toggle(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(28, -24), Size = new(130, 72) }, resolutions.SetFullscreen);
        isFull.Add(new ShowsFullscreen());
        return
        [
            isFull,
            Caption(
                new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(174, -24), Size = new(260, 72) }, Phrase.Of("settings.full-screen"),
                align: TextAlign.Left),
            Button(
                new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(28, -112), Size = new(300, 84) }, Phrase.Of("old-menu.former-size"),
                resolutions.RevertToPrevious),
        ];
    }

    /// <summary>
    /// The two actions go out as well as onto the buttons, because the menu view needs the same
    /// instances.
    /// </summary>
    static SceneObject Lessons(out PlayTutorialButton play, out SkipTutorialButton skip)
    {
        (play, skip) = (new(), new());
        return Question(Phrase.Of("old-menu.lessons"), (Phrase.Of("old-menu.lessons-play"), play), (Phrase.Of("old-menu.lessons-skip"), skip));
    }

    /// <param name="isClosable">Adds a button that closes the question without an answer.</param>
    static SceneObject Question(
        Phrase question, (Phrase Text, UIButton Action) yes, (Phrase Text, UIButton Action) no, bool isClosable = false)
    {
        var (one, other) = (Act(Answer(-1, yes.Text), yes.Action).Object, Act(Answer(1, no.Text), no.Action).Object);
        if (!isClosable) return Question(question, one, other);
        // The handler is added after the window is built, since it has to capture the window that
        // contains its own button.
        var close = CloseButton();
        var window = Question(question, one, other, close);
        close.Require<Button>().onClick.Add(() => window.SetActive(false));
        return window;
    }

    /// <param name="stay">The answer that only closes the window.</param>
    static SceneObject Question(Phrase question, (Phrase Text, UIButton Action) yes, Phrase stay)
    {
        // This button gets no UIButton action. Its click handler hides the window and does nothing
        // else.
        var back = Answer(1, stay, leaves: true);
        var window = Question(question, Act(Answer(-1, yes.Text), yes.Action).Object, back);
        back.Require<Button>().onClick.Add(() => window.SetActive(false));
        return window;
    }

    /// <summary>
    /// Every overload ends here. The screen is inactive when returned, so a question is hidden
    /// until something activates it.
    /// </summary>
    static SceneObject Question(Phrase question, params SceneObject[] answers)
    {
        var screen = Screen("Question", ScreenOrder.Menu, Backdrop(), Window(new UIRect { Size = new(860, 290) }, question, answers));
        screen.Active = false;
        return screen;
    }

    /// <summary>
    /// The side is -1 for left and 1 for right. The buttons are then 380 apart and 340 wide, which
    /// leaves a gap of 40.
    /// </summary>
    static SceneObject Answer(int side, Phrase text, bool leaves = false) =>
        Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(side * 190, 70), Size = new(340, 96) }, text, leaves: leaves);

    /// <summary>
    /// Works like Answer: the sides -1 and 1 put the buttons 420 apart, and a width of 380 leaves
    /// 40 between them.
    /// </summary>
    static SceneObject Large(int side, Phrase text) =>
        Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(side * 210, 36), Size = new(380, 108) }, text);

    static T Act<T>(SceneObject button, T action) where T : UIButton => button.Add(action);

    sealed class ShowsFullscreen : Component
    {
        /// <summary>
        /// Null until Construct has been called by injection, so nothing may read it before.
        /// </summary>
        Display _display = null!;

        [Inject]
        void Construct(AppHost host) => _display = host.Display;

        protected override void OnFirstRun() => Require<Toggle>().Show(_display.Fullscreen);
    }
}
