namespace Fenholt.Engine;

/// <summary>A scene as a builder function that adds its root objects.</summary>
public sealed record SceneDefinition(string Name, Action<Scene> Build)
{
    /// <summary>Work to do on another thread before the scene can be built. It reports its progress from 0 to 1.</summary>
    public Func<World, IProgress<float>, Task>? Prepare { get; init; }

    /// <summary>Keeps the services of its installers for all later scenes, until the program ends.</summary>
    public bool ServesAll { get; init; }
}
