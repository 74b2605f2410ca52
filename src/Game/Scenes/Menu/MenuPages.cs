namespace Fenholt.Scenes;

/// <summary>Pages to look at the menu and the map without a start-up.</summary>
public static class MenuPages
{
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        Page("menu", MenuScene.Build),
        Page("map", MetaScene.Build),
    ];

    static SceneDefinition Page(string name, Func<IEnumerable<SceneObject>> build) => new(name, scene =>
    {
        var services = new Services();
        scene.Add(new PageUser().Root);
        scene.Add(services.Fortune.Root);
        scene.Add(services.Settings.Root);
        scene.Add(new SceneObject("Services") { Components = { services } });
        foreach (var root in build()) scene.Add(root);
    });

    /// <summary>Start before the scene's own components run.</summary>
    sealed class Services : Component
    {
        public Fortune Fortune { get; } = new();
        public SettingsWindow Settings { get; } = new();

        protected override void OnFirstRun()
        {
            Fortune.Interface.Initialize();
            Settings.Settings.Initialize();
        }
    }
}
