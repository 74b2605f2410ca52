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
            window.titleText.Phrase = Phrase.Of("program.choose-save.younger");
            return window;
        }),
        Page("window-save-trouble", static () =>
        {
            var window = BootWindows.Info(Phrase.Of("program.save-trouble.title"), Phrase.Of("common.go-on"));
            window.SetInfo(Phrase.Of("program.save-unreadable", ("file", "UserData.txt.bak-1")));
            return window;
        }),
        Page("window-old-save", static () =>
        {
            var window = BootWindows.Info(Phrase.Of("program.old-save.title"), Phrase.Of("common.go-on"));
            window.SetInfo(Phrase.Of("program.old-save.reload"));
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
