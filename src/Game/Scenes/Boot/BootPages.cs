/*
 * Builds small scenes that each show one startup window or the loading screen with sample values.
 * All lists them, and the two Page overloads wrap a window's builder in a scene: one makes the
 * window visible at once, the other runs an opening action after the scene has started. The
 * builders are passed as delegates, so a window is created only when its scene is built.
 */
namespace Fenholt.Scenes;

/// <summary>Test pages for windows that appear only briefly or rarely when the program starts.</summary>
static class BootPages
{
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        new("loading", static scene =>
        {
            var bar = LoadingBar.Build(out var progress);
            progress.SetProgress(0.6f);
            scene.Add(LoadingPicture.Build(setsOut: true));
            scene.Add(bar);
        }),
        Page("window-start-failed", static () => BootWindows.StartFailed()),
        Page("window-choose-save", BootWindows.ChooseSave, static window =>
            window.Show(
                new(0, 4, 20, 5, 18 * 3600, 5120, new DateTime(2026, 12, 23, 14, 10, 0)),
                new(0, 4, 20, 5, 5 * 3600, 5120, new DateTime(2026, 12, 23, 18, 40, 0)))),
        Page("window-save-trouble", static () =>
        {
            var window = BootWindows.Info(Phrase.Of("save.title"), Phrase.Of("start.go-on"));
            window.SetInfo(Phrase.Of("save.damaged", ("name", "UserData.txt.bak-1")));
            return window;
        }),
        Page("window-old-save", static () =>
        {
            var window = BootWindows.Info(Phrase.Of("start.save-too-old.title"), Phrase.Of("start.go-on"));
            window.SetInfo(Phrase.Of("start.update-during-play", ("name", "UserData.txt.bak-1")));
            return window;
        }),
        Page("window-no-internet", static () =>
        {
            var window = BootWindows.Info(Phrase.Of("no-internet.title"), Phrase.Of("no-internet.wait"));
            // The reason is a phrase placed inside another phrase, and the seconds stand still at
            // 9, because nothing on this page counts them down.
            window.SetInfo(Phrase.Of("no-internet.countdown", ("why", Phrase.Of("no-internet.at-start")), ("seconds", 9)));
            return window;
        }),
        Page("window-age", static () => AgeWindows.WithButtons()),
        Page("window-age-numbers", static () => AgeWindows.WithNumbers(), static form => form.World.Tasks.Forget(form.ShowFormAsync())),
        Page(
            "window-privacy",
            static () => new ConsentWindows(),
            static windows => windows.World.Tasks.Forget(windows.ShowTerms(Phrase.Of("policy.game"), Phrase.Of("policy.game")))),
        Page("window-consent", static () => new GDPRForm(), static form => form.World.Tasks.Forget(form.ShowFormAsync())),
        Page("window-notes", static () => new ConsentWindows(), static windows => windows.Open("")),
    ];

    /// <summary>For windows that open only after a call.</summary>
    static SceneDefinition Page<T>(string name, Func<T> window, Action<T> open) where T : Component => new(name, scene =>
    {
        scene.Add(LoadingPicture.Build(setsOut: false));
        var shown = window();
        // Windows that come with an object of their own, such as the age forms, keep it. A bare
        // component, such as ConsentWindows, gets a new object with the page's name.
        var root = shown.Object ?? new SceneObject(name) { Components = { shown } };
        // If the page shows a ConsentWindows, that same instance also answers as the dialogs;
        // otherwise a new one is made.
        var dialogs = shown as ConsentWindows ?? new ConsentWindows();
        var user = new SceneObject("Answers")
        {
            Components = { new ConsentInstaller { windows = dialogs }, new PoliciesDataInstaller(), new Opener { open = () => open(shown) } },
        };
        // A new ConsentWindows still needs an object, while the one being shown already sits on
        // root and must not be attached twice.
        if (dialogs != (Component)shown) user.Add(dialogs);
        scene.Add(root);
        scene.Add(user);
    });

    /// <summary>
    /// Delays the opening action until the first run. The actions use the window's World and
    /// injected services, which are not there yet while the scene is being put together.
    /// </summary>
    sealed class Opener : Component
    {
        public required Action open;

        protected override void OnFirstRun() => open();
    }

    /// <summary>
    /// For windows that need no call to open. The builder must return a component that already sits
    /// on an object, since none is made for it here.
    /// </summary>
    static SceneDefinition Page(string name, Func<Component> window) => new(name, scene =>
    {
        scene.Add(LoadingPicture.Build(setsOut: false));
        var shown = window().Object;
        // The window builders leave their screens inactive, so without this line the page would
        // show only the picture.
        shown.Active = true;
        scene.Add(shown);
    });
}
