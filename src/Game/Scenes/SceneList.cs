namespace Fenholt.Scenes;

public static class SceneList
{
    /// <summary>
    /// Lazy, because a definition also creates the static values of its scene. The start only needs those up to its own scene.
    /// </summary>
    public static IEnumerable<SceneDefinition> All => s_all.SelectMany(static some => some());

    static readonly Func<IReadOnlyList<SceneDefinition>>[] s_all =
    [
        static () => [BootScene.Scene],
        static () => [LoadingScene.Scene, MenuScene.Scene],
        static () => [MetaScene.Scene, LevelScene.Scene],
        static () => [OldMenuScene.Scene, PracticeScene.Scene],
        static () => BootPages.All,
        static () => MenuPages.All,
        static () => StripPage.All,
        static () => TownPage.All,
        static () => [CrowdPage.Scene, BenchmarkPage.Scene, ToolsPage.Scene, WidgetsPage.Scene],
        static () => WindowPages.All,
        static () => LessonPages.All,
        static () => StoryPages.All,
        static () => CutscenePages.All,
        static () => MomentPages.All,
        static () => WavePages.All,
        static () => [OldWheelPage.Scene, JukeboxPage.Scene],
        static () => EffectsPage.All,
        static () => [OlderControlsPage.Scene],
        static () => ClipGallery.Pages,
    ];
}
