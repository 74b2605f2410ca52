namespace Fenholt.Scenes;

/// <summary>Content that is loaded in bundles. The files of each bundle are listed in src/Packs.</summary>
static class Bundles
{
    public static readonly ResourcesBundleConfig LevelMusic = new("music", ResourcesBundleConfig.ResourceType.Music);
    public static readonly SceneBundleConfig Level = new("village", SceneNames.Level, LevelMusic);
    public static readonly SceneBundleConfig Map = new("map", SceneNames.Meta);
    public static readonly SceneBundleConfig Benchmark = new("benchmark", SceneNames.Benchmark);

    /// <summary>The bundles that every player needs.</summary>
    public static List<BundleConfig> All => [LevelMusic, Level, Map];
}
