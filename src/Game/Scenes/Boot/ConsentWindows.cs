/*
 * Builds the windows for privacy, consent, stored notes and the player's age. ConsentWindows
 * creates a window on each call, as a child of its own object, and destroys it on closing;
 * ShowTerms and Show return tasks that end when the player presses the button. The age windows are
 * built hidden and returned as forms, which others show. ConsentInstaller binds a ConsentWindows
 * as IConsentDialogs, so that services reach it through the interface.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The windows about privacy and consent. Each is created when it is needed.</summary>
sealed class ConsentWindows : Component, IConsentDialogs
{
    const float RowHeight = 190;

    /// <summary>
    /// Filled by injection, and read only by the notes window.
    /// </summary>
    IAnalyticsService _analytics = null!;

    [Inject]
    public void Construct(IAnalyticsService analytics) => _analytics = analytics;

    /// <summary>
    /// The task carries no answer: it ends when the player presses the only button.
    /// </summary>
    public Task ShowTerms(Phrase privacyPolicy, Phrase termsOfService)
    {
        var closed = new TaskCompletionSource();
        // The button's action needs the window, which exists only after Open has returned. The
        // lambda captures the variable, not its value, so it is filled by the time anyone can
        // press.
        SceneObject? window = null;
        window = Open("Privacy", Phrase.Of("policy.title"), new(980, 640),
            Text(new UIRect { AnchoredPosition = new(0, 30), Size = new(800, 340) }, privacyPolicy, Look.Body, TextAlign.Center),
            Button(
                new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 76), Size = new(360, 96) },
                Phrase.Of("common.go-on"),
                () => Close(window!, closed),
                leaves: true));
        return closed.Task;
    }

    /// <summary>
    /// Returns one answer for each section with a switch, keyed by its Id. A switch that is not
    /// touched keeps its starting value: sections "a" on and "b" off, with only "b" pressed, give
    /// both as true.
    /// </summary>
    public async Task<IReadOnlyDictionary<string, bool>> Show(IReadOnlyList<ConsentSection> sections, IReadOnlyList<Phrase> policies)
    {
        var closed = new TaskCompletionSource();
        // Sections without a starting value show a button and get no entry. Two switches with the
        // same Id throw here, before any window opens.
        var answers = sections.Where(static x => x.IsOn is not null).ToDictionary(static x => x.Id, static x => x.IsOn!.Value);
        var content = new List<SceneObject>();
        foreach (var (row, section) in sections.Index())
        {
            // Rows go down from the top in steps of 190: the first starts at -120, the second at
            // -310.
            var top = -120 - row * RowHeight;
            content.Add(Text(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(90, top), Size = new(600, 50) }, section.Title, Look.Large));
            content.Add(Text(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(90, top - 52), Size = new(600, 110) }, section.Description));
            var place = new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-90, top - 20), Size = new(section.IsOn is null ? 260 : 150, 84) };
            if (section.IsOn is not { } isOn)
            {
                content.Add(Button(place, section.Button ?? "", section.OnButton));
                continue;
            }
            var toggle = Toggle(place, value => answers[section.Id] = value);
            // The handler is already attached, but if it fires now it only writes the value that
            // answers holds anyway.
            toggle.Require<Toggle>().IsOn = isOn;
            content.Add(toggle);
        }
        foreach (var (row, policy) in policies.Index())
            content.Add(Text(
                new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(90, -130 - sections.Count * RowHeight - row * 40), Size = new(860, 40) },
                policy,
                Look.Small));
        SceneObject? window = null;
        content.Add(Button(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 76), Size = new(300, 96) },
            Phrase.Of("consent.done"),
            () => Close(window!, closed),
            leaves: true));
        // The height follows the content: two sections and three policies give 330 + 380 + 120 =
        // 830. The policy lines start at 130 + 380 = 510 below the top, so a new row height must
        // be changed in both places.
        window = Open("Consent", Phrase.Of("consent.title"), new(1080, 330 + sections.Count * RowHeight + policies.Count * 40), [.. content]);
        // The toggles write into the dictionary while this waits, so it is complete only after the
        // window has closed.
        await closed.Task;
        return answers;
    }

    /// <summary>There are no web pages to open. Shows the usage data that is stored on this computer instead.</summary>
    public void Open(string address)
    {
        var notes = new Label { FontSize = Look.Small, Align = TextAlign.Left, Height = 1, Wraps = true, Color = Look.Brown };
        var page = new SceneObject("Notes")
        {
            Components = { new UIRect { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Size = new(0, 100) }, notes },
        };
        // With any other analytics service local is null: no lines are read, the switch shows off,
        // and pressing it changes nothing.
        var (local, toggle) = (
            _analytics as LocalAnalytics,
            Toggle(new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-90, 50), Size = new(150, 80) }));
        var lines = local?.Read(most: 60) ?? [];
        notes.Phrase = lines.Count > 0 ? string.Join("\n", lines) : Phrase.Of("notes.none");
        // An estimate, not a measurement: two lines of text per entry, each 1.3 times the font
        // size. Ten entries get 26 font sizes. The minimum of one entry leaves room for the note
        // that there is nothing to show.
        page.Require<UIRect>().Size = new(0, MathF.Max(1, lines.Count) * 2 * Look.Small * 1.3f);
        toggle.Require<Toggle>().IsOn = local is { IsRefused: false };
        // The switch means keeping the data, the opposite of IsRefused. The handler is added after
        // the starting value is set, so merely opening the window does not write to the service.
        toggle.Require<Toggle>().onValueChanged.Add(isOn => local?.IsRefused = !isOn);
        SceneObject? window = null;
        window = Open("Notes", Phrase.Of("notes.title"), new(1300, 900),
            Text(
                new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -110), Size = new(1100, 150) },
                Phrase.Of("policy.game"),
                Look.Body,
                TextAlign.Center),
            Scroll(new UIRect { AnchoredPosition = new(0, -60), Size = new(1120, 440) }, 8, page),
            Text(
                new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-260, 60), Size = new(420, 60) },
                Phrase.Of("notes.keep"),
                Look.Body,
                TextAlign.Right),
            toggle,
            CloseButton(() => window!.Destroy()));
    }

    /// <summary>
    /// Windows become children of this component's object, so the component must sit on one before
    /// the first call.
    /// </summary>
    SceneObject Open(string name, Phrase title, Vector2 size, params SceneObject[] content)
    {
        var window = Screen(name, ScreenOrder.Question, Backdrop(), Window(new UIRect { Size = size }, title, content));
        window.Require<Canvas>().Layer = SortingLayer.Top;
        Object.Children.Add(window);
        return window;
    }

    static void Close(SceneObject window, TaskCompletionSource closed)
    {
        // Destroyed before the task ends, because the code that waits may continue inside
        // TrySetResult. A second press is harmless to the task, as TrySetResult does not throw
        // when it has already ended.
        window.Destroy();
        closed.TrySetResult();
    }
}

/// <summary>Two versions of the window that asks for the player's age.</summary>
static class AgeWindows
{
    /// <summary>
    /// The same age of 16 goes into both labels, so the two answers must be changed together.
    /// </summary>
    public static AgeFormWithButtons WithButtons()
    {
        var (younger, older, close) = (Answer(-200, Phrase.Of("age.below", ("age", 16))), Answer(200, Phrase.Of("age.over", ("age", 16))), CloseButton());
        var form = new AgeFormWithButtons
        {
            _ageBelowThesholdButton = younger.Require<Button>(), _ageOverThesholdButton = older.Require<Button>(), _closeButton = close.Require<Button>(),
        };
        return Show(form, younger, older, close);
    }

    /// <summary>
    /// Two drums next to each other give the two digits of the age, tens on the left. GetBelow is
    /// needed because Drum returns the slot around the selector, not the object that carries it.
    /// </summary>
    public static AgeFormWithNumberSelector WithNumbers()
    {
        var (tens, ones, accept, close) = (Drum(-80), Drum(80), Answer(0, Phrase.Of("age.accept")), CloseButton());
        var form = new AgeFormWithNumberSelector
        {
            _scrollingNumberSelector1 = tens.GetBelow<ScrollingNumberSelector>()!, _scrollingNumberSelector2 = ones.GetBelow<ScrollingNumberSelector>()!,
            _acceptButton = accept.Require<Button>(), _closeButton = close.Require<Button>(),
        };
        return Show(form, tens, ones, accept, close);
    }

    /// <summary>
    /// Adds the question, puts the form on the hidden screen and returns it, so callers reach the
    /// window through the form's Object.
    /// </summary>
    static T Show<T>(T form, params SceneObject[] content) where T : AgeForm
    {
        var question = Text(
            new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -100), Size = new(700, 80) },
            Phrase.Of("age.question"),
            Look.Large,
            TextAlign.Center);
        var window = Screen(
            "Age",
            ScreenOrder.Program,
            Backdrop(),
            Window(new UIRect { Size = new(900, 600) }, Phrase.Of("age.title"), [question, .. content]));
        window.Add(form);
        window.Active = false;
        return form;
    }

    static SceneObject Answer(float x, Phrase text) =>
        Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(x, 66), Size = new(340, 96) }, text);

    static SceneObject Drum(float x)
    {
        // The same rectangle places the scroll area and serves the selector as its viewport, so
        // both must share this one instance.
        var place = new UIRect { Size = new(120, 200) };
        var drum = Scroll(place, 0);
        var view = drum.Require<ScrollView>();
        // A view of 200 leaves 50 above and below a centred digit of 100, just the height of a
        // spacer. Change these three sizes together.
        drum.Add(new ScrollingNumberSelector
        {
            _spacePrefab = new("Space", static () => new SceneObject { Components = { new UIRect { Size = new(120, 50) }, new Space() } }),
            _scrollingNumberPrefab = new("Digit", Digit), _scrollRect = view, _contentContainerTransform = view.Content,
            _viewportTransform = place, _snappingForce = 8,
        });
        return Slot(new UIRect { AnchoredPosition = new(x, -4), Size = new(156, 230) }, drum);
    }

    static SceneObject Digit()
    {
        // The plate starts out clear and is also handed to ScrollingNumber as its highlighting
        // background, so both must refer to the same image.
        var (plate, text) = (new Image { Color = Color.Clear, TakesPointer = false }, Caption(new UIRect { Fills = true }, "", Look.Title));
        return new SceneObject
        {
            Components =
            {
                new UIRect { Size = new(120, 100) }, plate,
                new ScrollingNumber { _highlightColor = Look.Gold, _highlightingBackground = plate, _text = text.Require<Label>() },
            },
            Children = { text },
        };
    }
}

/// <summary>
/// Binding does not place the component: whoever creates the installer must also add the same
/// windows to an object, or they have nowhere to open.
/// </summary>
sealed class ConsentInstaller : Installer
{
    public required ConsentWindows windows;

    public override void InstallBindings() => Bindings.Bind<IConsentDialogs>(windows);
}
