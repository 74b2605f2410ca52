namespace Fenholt.Scenes;

public static class SceneList
{
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        BootScene.Scene,
        .. BootPages.All,
        LoadingScene.Scene,
        MenuScene.Scene,
        MetaScene.Scene,
        .. MenuPages.All,
        LevelScene.Scene,
        OldMenuScene.Scene,
        PracticeScene.Scene,
        .. StripPage.All,
        .. TownPage.All,
        CrowdPage.Scene,
        BenchmarkPage.Scene,
        ToolsPage.Scene,
        WidgetsPage.Scene,
        .. WindowPages.All,
        .. LessonPages.All,
        .. StoryPages.All,
        .. CutscenePages.All,
        .. MomentPages.All,
        .. WavePages.All,
        OldWheelPage.Scene,
        JukeboxPage.Scene,
        .. EffectsPage.All,
        OlderControlsPage.Scene,
        .. ClipGallery.Pages,
    ];
}
