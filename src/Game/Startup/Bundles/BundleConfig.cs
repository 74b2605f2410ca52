namespace Fenholt.Startup;

/// <summary>One bundle of content that the game needs.</summary>
/// <param name="bundleName">Also that of its file; without a point.</param>
/// <param name="dependencies">Open before this one.</param>
public abstract record BundleConfig(string bundleName, params IReadOnlyList<BundleConfig> dependencies);

/// <summary>The main bundle of a scene.</summary>
public sealed record SceneBundleConfig(string bundleName, string sceneName, params IReadOnlyList<BundleConfig> dependencies)
    : BundleConfig(bundleName, dependencies);

public sealed record ResourcesBundleConfig(string bundleName, ResourcesBundleConfig.ResourceType resourceType, params IReadOnlyList<BundleConfig> dependencies)
    : BundleConfig(bundleName, dependencies)
{
    public enum ResourceType { Default, Music, Templates }
}
