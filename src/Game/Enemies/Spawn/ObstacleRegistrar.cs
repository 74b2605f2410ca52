/*
 * Keeps its segment provider in the shared container while the component is enabled, so that the
 * segment counts as occupied. Without an injected container it logs a warning, and enabling or
 * disabling it has no effect.
 */
namespace Fenholt.Enemies;

/// <summary>Marks the ground below its object as occupied.</summary>
public sealed class ObstacleRegistrar : Component
{
    public required SegmentProvider segmentProvider;

    ObstaclesContainer? _obstaclesContainer;

    [Inject(Optional = true)]
    public void Construct(ObstaclesContainer? obstaclesContainer)
    {
        _obstaclesContainer = obstaclesContainer;
        if (obstaclesContainer is null)
            Log.Warning($"{RootName(Transform)} - ObstacleRegistrar: ObstaclesContainer not injected! \nObstacle not registered!");
    }

    /// <summary>
    /// Construct has to run before this, or the provider is not added.
    /// </summary>
    protected override void OnEnabled() => _obstaclesContainer?.TryAddUniqueSegmentProvider(segmentProvider);
    protected override void OnDisabled() => _obstaclesContainer?.TryRemoveSegmentProvider(segmentProvider);

    static string RootName(Transform transform) => transform.Parent is { } parent ? RootName(parent) : transform.Object.Name;
}
