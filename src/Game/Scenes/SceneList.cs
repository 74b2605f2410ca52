namespace Fenholt.Scenes;

public static class SceneList
{
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        StripPage.Scene,
        .. TownPage.All,
        CrowdPage.Scene,
        WidgetsPage.Scene,
        .. WindowPages.All,
        .. ClipGallery.Pages,
    ];
}
