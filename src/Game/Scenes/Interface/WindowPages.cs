namespace Fenholt.Scenes;

/// <summary>Pages to look at the game's windows, each over a night in the village.</summary>
public static class WindowPages
{
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        Page("window-settings", () =>
        {
            var (fortune, settings) = (new Fortune(), new SettingsWindow());
            return ([fortune.Root, settings.Root], () =>
            {
                fortune.Interface.Initialize();
                settings.Settings.Initialize();
                settings.Settings.ActiveSettings();
            });
        }),
    ];

    static SceneDefinition Page(string name, Func<(SceneObject[] Roots, Action Open)> compose) => new(name, scene =>
    {
        scene.Add(new PageUser().Root);
        scene.Add(new SceneObject("Camera") { Position = new(0, Landscape.EyeHeight, -Camera.UsualDistance), Components = { new Camera() } });
        scene.Add(MenuPicture.Build());
        var (roots, open) = compose();
        foreach (var root in roots) scene.Add(root);
        scene.Add(new SceneObject("Opener") { Components = { new Opener { open = open } } });
    });

    /// <summary>Start-up does this where there is one.</summary>
    sealed class Opener : Component
    {
        public required Action open;

        protected override void OnFirstRun() => open();
    }
}
