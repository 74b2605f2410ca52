namespace Fenholt.Scenes;

/// <summary>Pages to look at what a start shows only for a moment, or hardly ever.</summary>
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
        Page("window-choose-save", static () =>
        {
            var window = BootWindows.ChooseSave();
            window.Show(new(3, 120, new DateTime(2026, 12, 23, 14, 10, 0)), new(5, 5120, new DateTime(2026, 12, 23, 18, 40, 0)));
            return window;
        }),
        Page("window-save-trouble", static () =>
        {
            var window = BootWindows.Info(Phrase.Of("save.title"), Phrase.Of("start.go-on"));
            window.SetInfo(Phrase.Of("save.damaged", ("name", "UserData.txt.bak-1")));
            return window;
        }),
        Page("window-old-save", static () =>
        {
            var window = BootWindows.Info(Phrase.Of("start.save-too-old.title"), Phrase.Of("start.go-on"));
            window.SetInfo(Phrase.Of("start.save-too-old"));
            return window;
        }),
    ];

    static SceneDefinition Page(string name, Func<Component> window) => new(name, scene =>
    {
        scene.Add(LoadingPicture.Build(setsOut: false));
        var shown = window().Object;
        shown.Active = true;
        scene.Add(shown);
    });
}
