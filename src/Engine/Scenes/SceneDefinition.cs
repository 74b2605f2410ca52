namespace Fenholt.Engine;

/// <summary>A scene as a builder function that adds its root objects.</summary>
public sealed record SceneDefinition(string Name, Action<Scene> Build)
{
    /// <summary>Work to do before the scene can be built, off the main thread; reports 0 to 1.</summary>
    public Func<World, IProgress<float>, Task>? Prepare { get; init; }

    /// <summary>What its installers bind serves every later scene too, until the program ends.</summary>
    public bool ServesAll { get; init; }
}
