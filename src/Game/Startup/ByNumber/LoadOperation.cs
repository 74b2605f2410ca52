namespace Fenholt.Startup;

/// <summary>One step of a scene change.</summary>
public abstract class LoadOperation
{
    public abstract bool isDone { get; }

    /// <summary>From 0 to 1.</summary>
    public abstract float progress { get; }

    public abstract IEnumerator<Wait> Run(World world);
}

/// <summary>Opens a scene in addition to the open ones.</summary>
public sealed class LoadSceneOperation(int _sceneBuildId) : LoadOperation
{
    SceneLoading? _load;

    public override bool isDone => _load is { IsDone: true };
    public override float progress => _load?.Progress ?? 0;

    public override IEnumerator<Wait> Run(World world)
    {
        var scene = LoadingUtility.NameOf(world, _sceneBuildId);
        world.Container.Resolve<SceneLoaderService>().LoadSceneResources(scene);
        _load = world.Scenes.Load(scene, SceneMode.Additive);
        yield return Wait.NextFrame;
    }
}

public sealed class UnloadSceneOperation(int _sceneBuildId) : LoadOperation
{
    SceneUnloading? _load;
    bool _wasOpen = true;

    public override bool isDone => !_wasOpen || _load is { IsDone: true };
    public override float progress => isDone ? 1 : 0;

    public override IEnumerator<Wait> Run(World world)
    {
        var scene = world.Scenes.Find(LoadingUtility.NameOf(world, _sceneBuildId));
        _wasOpen = scene is not null;
        // A pause of this scene must not carry over to the next one.
        world.Time.ReleaseSceneHolds();
        world.Time.BaseScale = 1;
        if (scene is not null) _load = world.Scenes.Unload(scene);
        yield return Wait.NextFrame;
    }
}

/// <summary>Any other work that is done behind the loading screen.</summary>
public sealed class LoadProgressOperation(Func<bool> _isDone, Func<float> _progress, IEnumerator<Wait> _operation) : LoadOperation
{
    public LoadProgressOperation(Func<bool> isDone, IEnumerator<Wait> operation) : this(isDone, () => isDone() ? 1 : 0, operation) { }

    public override bool isDone => _isDone();
    public override float progress => _progress();

    public override IEnumerator<Wait> Run(World world) => _operation;
}
