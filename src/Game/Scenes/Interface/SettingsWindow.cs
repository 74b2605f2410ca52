/*
 * Builds the settings window and connects its controls to the components that apply them. The
 * constructor makes the controls, then the two questions, then the window, and finally SettingsUI
 * and Root. Root holds the working components and only its child, the window, is hidden, so
 * closing the window does not switch them off. Changes of the picture go through a PictureTrial,
 * which shares its settings, its OptionsController and its revert button with the other
 * components.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The settings. The window exists as long as the program and can open above menus and levels.</summary>
public sealed class SettingsWindow
{
    /// <summary>
    /// Each row lies 89 below the one before, so row 6 is at -112 - 6 * 89 = -646.
    /// </summary>
    const float RowHeight = 89, FirstRow = -112, LabelLeft = 90, ControlRight = -90;

    public SettingsWindow()
    {
        // The first argument of Right is the row. It has to match the number given to Name below,
        // since nothing else ties a control to its label.
        var (music, sounds) = (Toggle(Right(0, 150, 80)), Toggle(Right(1, 150, 80)));
        var fullscreen = Toggle(Right(4, 150, 80));
        // Both lists start without entries and are handed to SettingsUI as _locale and _qualities.
        var (language, quality) = (DropDown(Right(2, 360, 84), []), DropDown(Right(3, 360, 84), []));
        var resolution = Slider(Right(5, 360, 60), 25, 100, wholeNumbers: true);
        // The share ends at 90 + 290 + 110 = 490, just where the slider begins in a window 940
        // wide: 940 - 90 - 360 = 490. Widening either one makes them overlap.
        var (share, current) = (
            Text(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(LabelLeft + 290, FirstRow - 5 * RowHeight), Size = new(110, 60) }, "100%"),
            Note(6));
        var apply = Quiet(Button(Right(6, 200, 84), Phrase.Of("settings.apply")));
        var close = Quiet(CloseButton());
        var (privacy, exit) = (Quiet(Foot(-250, Phrase.Of("consent.notes"), 310)), Quiet(Foot(270, Phrase.Of("settings.exit"), 270)));
        var log = Foot(20, Phrase.Of("log.share"), 230);
        log.Add(new ShareLogsButton());
        // Only the button for yes is needed here, because Question handles no by itself.
        var (question, yes) = Question();
        // Both settings come before the trial, which takes them, and are added to Root at the end.
        var (fullscreenSetting, resolutionSetting) = (new FullscreenSetting { _toggle = fullscreen.Require<Toggle>() }, new ResolutionSetting
        {
            _resolutionSlider = resolution.Require<Slider>(), _sliderText = share.Require<Label>(),
            _applyResolutionButton = apply.Require<Button>(), _currentResolutionText = current.Require<Label>(),
        });
        // The window, the trial and the trial's popup must share this one instance.
        var options = new OptionsController { _backButton = close.Require<Button>() };
        var trial = Trial(fullscreenSetting, resolutionSetting, options);

        // Both questions are children of this screen, so hiding the settings hides them too.
        var window = Screen("Settings", ScreenOrder.Settings, Backdrop(),
            Window(new UIRect { AnchoredPosition = new(0, -20), Size = new(940, 950) }, Phrase.Of("settings.title"),
                Name(0, Phrase.Of("settings.music")), music, Name(1, Phrase.Of("settings.sounds")), sounds,
                Name(2, Phrase.Of("settings.language")), language, Name(3, Phrase.Of("settings.graphics")), quality,
                Name(4, Phrase.Of("settings.full-screen")), fullscreen, Name(5, Phrase.Of("settings.resolution")), share, resolution, current, apply,
                privacy, log, exit, FinePrint(new(-210, 60), new BuildVersion()), Account(), close),
            question, trial.question);
        window.Add(options);
        window.Active = false;

        // The three handlers are created here and listed again in Root through these fields, so
        // that the same instances are also components.
        Settings = new SettingsUI
        {
            settingsObject = window,
            _mainMusic = music.Require<Toggle>(),
            _mainSounds = sounds.Require<Toggle>(),
            _locale = language.Require<DropDown>(),
            _qualities = quality.Require<DropDown>(),
            _privatePolicity = privacy.Require<Button>(),
            _close = close.Require<Button>(),
            _clickSound = Sounds.Button,
            _languageChangeHandler = new LanguageChangeHandler(),
            _audioMixerHandler = new AudioMixerHandler(),
            _quality = new QualityController(),
            _exit = new SettingsUI.AppExitButton
            {
                but = exit.Require<Button>(), areYouSureWantToExitModal = question, AreYouSure_YesBut = yes,
            },
        };
        // Only the OptionsController is missing from these components: it sits on the window and
        // is inactive while the window is closed.
        Root = new SceneObject("Settings")
        {
            Components =
            {
                Settings, Settings._languageChangeHandler, Settings._audioMixerHandler, Settings._quality, new SettingsUIInstaller(Settings),
                fullscreenSetting, resolutionSetting, trial,
            },
            Children = { window },
        };
    }

    public SettingsUI Settings { get; }
    public SceneObject Root { get; }

    /// <summary>
    /// The pivot is the middle of the right edge, and the extra 30 is half the height of a name.
    /// Controls of different heights in a row therefore share one centre line: row 2 is at -112 -
    /// 178 - 30 = -320, whether the control is 60 or 84 high.
    /// </summary>
    static UIRect Right(int row, float width, float height) => new()
    {
        AnchorMin = Anchors.TopRight, AnchorMax = Anchors.TopRight, Pivot = Anchors.Right,
        AnchoredPosition = new(ControlRight, FirstRow - row * RowHeight - 30), Size = new(width, height),
    };

    /// <summary>
    /// Names begin at LabelLeft and controls end at ControlRight, so both margins are 90.
    /// </summary>
    static SceneObject Name(int row, Phrase text) =>
        Text(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(LabelLeft, FirstRow - row * RowHeight), Size = new(320, 60) }, text, Look.Large);

    /// <summary>
    /// Starts empty for a text that is set later, and lies 10 higher than a name in the same row:
    /// row 6 is at -636.
    /// </summary>
    static SceneObject Note(int row) =>
        Text(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(LabelLeft, FirstRow - row * RowHeight + 10), Size = new(520, 80) }, "", Look.Small);

    /// <summary>
    /// The three buttons touch without overlapping: centres -250, 20 and 270 with widths 310, 230
    /// and 270 give -405 to -95, -95 to 135 and 135 to 405. A new width means moving the neighbours
    /// as well.
    /// </summary>
    static SceneObject Foot(float x, Phrase text, float width) =>
        Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(x, 111), Size = new(width, 90) }, text);

    /// <summary>The player's id. A click copies it, for messages to the support.</summary>
    static SceneObject Account() => new("Account")
    {
        Components =
        {
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(200, 60), Size = new(420, 30) }, new HitArea(),
            new Label { FontSize = Look.Small, Color = Look.Faded }, new Button(), new TextCopyBufferButton(), new Liveliness(),
            new OnButtonDownSoundPlayer { _soundProvider = Sounds.Button },
        },
    };

    /// <summary>
    /// Builds the question that follows a change of the picture, and the PictureTrial that connects
    /// it with the two settings.
    /// </summary>
    static PictureTrial Trial(FullscreenSetting fullscreen, ResolutionSetting resolution, OptionsController options)
    {
        // Starts empty and is written by the popup controller, which gets it as _timerText.
        var seconds = Text(new UIRect { AnchoredPosition = new(0, -24), Size = new(200, 90) }, "", Look.Huge, TextAlign.Center);
        // The key for leaving belongs to the button that reverts, so leaving by key does not keep
        // the new picture.
        var (keep, revert) = (
            Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-160, 70), Size = new(280, 90) }, Phrase.Of("settings.trial.keep")),
            Button(
                new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(160, 70), Size = new(280, 90) },
                Phrase.Of("settings.trial.back"),
                leaves: true));
        var window = Window(new UIRect { Size = new(820, 480) }, Phrase.Of("settings.trial.title"),
            Text(new UIRect { AnchoredPosition = new(0, 66), Size = new(640, 100) }, Phrase.Of("settings.trial.text"), Look.Body, TextAlign.Center),
            seconds, keep, revert);
        // Its own canvas with order 125 lifts the question above the settings at 122, although it
        // is their child.
        var question = new SceneObject("Trial")
        {
            Active = false,
            Components =
            {
                new UIRect { Fills = true }, new Canvas { Order = ScreenOrder.Question },
                new ApplyPopUpController { _revertButton = revert.Require<Button>(), _timerText = seconds.Require<Label>(), _optionsController = options },
            },
            Children = { Backdrop(), window },
        };
        // The revert button goes to both the popup controller and the trial, the keep button only
        // to the trial.
        return new PictureTrial
        {
            fullscreen = fullscreen, resolution = resolution, question = question, options = options, keep = keep.Require<Button>(),
            revert = revert.Require<Button>(),
        };
    }

    /// <summary>
    /// Asks whether the player really wants to exit. SettingsUI gets the question and its yes
    /// button as parts of the exit button.
    /// </summary>
    static (SceneObject Question, Button Yes) Question()
    {
        var consequence = Text(new UIRect { AnchoredPosition = new(0, 30), Size = new(600, 140) }, Phrase.Of("leave.loss"), Look.Body, TextAlign.Center);
        var yes = Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-150, 70), Size = new(240, 90) }, Phrase.Of("leave.yes"));
        // Created before its parts, because the click on no refers to it. Its components and
        // children are therefore added one by one below.
        var question = new SceneObject("Are you sure");
        var no = Button(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(150, 70), Size = new(240, 90) },
            Phrase.Of("leave.no"),
            () => question.SetActive(false),
            leaves: true);
        question.Components.Add(new UIRect { Fills = true });
        question.Components.Add(new Canvas { Order = ScreenOrder.Question });
        // The backdrop has to be added before the window to be drawn behind it.
        question.Children.Add(Backdrop());
        question.Children.Add(Window(new UIRect { Size = new(760, 440) }, Phrase.Of("leave.title"), consequence, yes, no));
        question.Components.Add(new SettingsMenu());
        // Stays hidden until the exit is requested, and the button for no hides it again.
        question.Active = false;
        return (question, yes.Require<Button>());
    }
}
