namespace Fenholt.Scenes;

/// <summary>Content that comes in bundles; src/Packs says what lies in each.</summary>
static class Bundles
{
    public static readonly ResourcesBundleConfig LevelMusic = new("music", ResourcesBundleConfig.ResourceType.Music);
    public static readonly SceneBundleConfig Level = new("village", SceneNames.Level, LevelMusic);
    public static readonly SceneBundleConfig Map = new("map", SceneNames.Meta);
    public static readonly SceneBundleConfig Benchmark = new("benchmark", SceneNames.Benchmark);

    /// <summary>Those that every player needs.</summary>
    public static List<BundleConfig> All => [LevelMusic, Level, Map];
}
