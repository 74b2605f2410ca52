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
            window.titleText.Text = "Cloud save is younger than your local save. Do you want to load cloud save?";
            return window;
        }),
        Page("window-save-trouble", static () =>
        {
            var window = BootWindows.Info("Your save", "Go on");
            window.SetInfo("The save on this computer cannot be read. It is kept as UserData.txt.bak-1. You go on with your last cloud save, if there is one.");
            return window;
        }),
        Page("window-old-save", static () =>
        {
            var window = BootWindows.Info("A huge update", "Go on");
            window.SetInfo("Huge update is released. Your game will be reload. Some of your progress can be loosed");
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
