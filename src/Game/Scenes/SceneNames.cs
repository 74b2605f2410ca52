/*
 * Gives the scenes their names as constants and lists them in a catalog, some with the bundle they
 * need.
 */
namespace Fenholt.Scenes;

/// <summary>The names of the scenes that the player visits.</summary>
public static class SceneNames
{
    public const string Boot = "boot";
    public const string Loading = "LoadingScene";
    public const string Menu = "MobileMainMenu";
    public const string Meta = "MetaScene";
    public const string Level = "SceneForDemo_NewGraphic";

    public const string OldMenu = "OldMenu";
    public const string Practice = "PracticeField";

    /// <summary>
    /// Benchmark can be used here above its declaration because it is a constant. It is absent from
    /// the numbered list, whose order differs from that of the scenes, so positions in one don't
    /// apply to the other.
    /// </summary>
    public static SceneCatalog Catalog { get; } = new()
    {
        scenes =
        [
            new(Menu, Menu), new(Loading, Loading), new(Meta, Meta, Bundles.Map), new(Level, Level, Bundles.Level),
            new(OldMenu, OldMenu), new(Practice, Practice, Bundles.Level),
            new(Benchmark, Benchmark, Bundles.Benchmark, SceneCatalogEntry.Type.Remote, "Speed test"),
        ],
        numbered = [OldMenu, Level, Loading, Practice, Menu, Meta],
    };

    /// <summary>For developers, who open it directly.</summary>
    public const string Benchmark = "FPSTestScene";
}
