namespace Fenholt.Scenes;

public static class SceneList
{
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        MenuScene.Scene,
        MetaScene.Scene,
        .. MenuPages.All,
        StripPage.Scene,
        .. TownPage.All,
        CrowdPage.Scene,
        WidgetsPage.Scene,
        .. WindowPages.All,
        .. ClipGallery.Pages,
    ];
}
