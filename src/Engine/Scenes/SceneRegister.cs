namespace Fenholt.Engine;

public enum SceneMode
{
    /// <summary>Replaces all other scenes.</summary>
    Single,
    /// <summary>Keeps the open scenes.</summary>
    Additive,
}

/// <summary>The scenes that exist, those that are open, and the changes between them.</summary>
public sealed class SceneRegister
{
    readonly World _world;
    readonly IEnumerable<SceneDefinition> _definitions;
    readonly List<Scene> _open = [];
    readonly List<SceneLoading> _loadings = [];
    readonly List<SceneUnloading> _unloadings = [];
    SceneLoading? _expected;

    internal SceneRegister(World world, IEnumerable<SceneDefinition> definitions)
    {
        _world = world;
        _definitions = definitions;
        Lasting = new Scene(world, "Lasting", isLasting: true);
        Active = Lasting;
    }

    public IReadOnlyList<Scene> Open => _open;
    public Scene Lasting { get; }

    /// <summary>The open scene that was activated last. New root objects go there unless they are created for a specific scene.</summary>
    public Scene Active { get; private set; }

    /// <summary>Opened when another scene cannot be built.</summary>
    public string? Fallback { get; set; }

    /// <summary>Whether a scene is still being prepared on another thread.</summary>
    public bool IsPreparing => _loadings.Exists(static loading => loading.IsPreparing);

    public event Action<Scene, SceneMode>? Loaded;

    public bool Knows(string name) => _definitions.Any(definition => definition.Name == name);
    public Scene? Find(string name) => _open.Find(scene => scene.Name == name);

    public SceneLoading Load(string name, SceneMode mode = SceneMode.Single) =>
        Load(_definitions.FirstOrDefault(definition => definition.Name == name)
            ?? throw new ArgumentException($"There is no scene \"{name}\""), mode);

    public SceneLoading Load(SceneDefinition definition, SceneMode mode = SceneMode.Single)
    {
        var loading = _expected is { } expected && expected.Definition == definition ? expected : new SceneLoading(_world, definition);
        (_expected, loading.Mode) = (null, mode);
        _loadings.Add(loading);
        return loading;
    }

    /// <summary>Starts to prepare a scene that will be loaded soon.</summary>
    public void Expect(string name)
    {
        if (_definitions.FirstOrDefault(definition => definition.Name == name) is { } definition) _expected = new SceneLoading(_world, definition);
    }

    public SceneUnloading Unload(Scene scene)
    {
        var unloading = new SceneUnloading(scene);
        _unloadings.Add(unloading);
        return unloading;
    }

    public T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var scene in _open)
            if (scene.Find<T>(includeInactive) is { } found)
                return found;
        return Lasting.Find<T>(includeInactive);
    }

    internal IEnumerable<Scene> All => _open.Prepend(Lasting);

    internal void CarryOutChanges()
    {
        foreach (var unloading in _unloadings.ToArray()) Close(unloading.Scene);
        foreach (var loading in _loadings) loading.BeginFrame();
        foreach (var loading in _loadings.ToArray())
            if (loading.IsDue)
                Activate(loading);
    }

    /// <summary>Called after the first runs of new components, so that a loading is only done when its scene is running.</summary>
    internal void ReportDone()
    {
        // An unloading that was requested within this frame is still waiting.
        foreach (var unloading in _unloadings) unloading.IsDone = !_open.Contains(unloading.Scene);
        _unloadings.RemoveAll(static unloading => unloading.IsDone);
        foreach (var loading in _loadings)
            if (loading.Scene is not null || loading.HasFailed)
                loading.IsDone = true;
        _loadings.RemoveAll(static loading => loading.IsDone);
    }

    internal void CloseAll()
    {
        foreach (var scene in _open.ToArray()) Close(scene);
        Lasting.End();
    }

    void Activate(SceneLoading loading)
    {
        var scene = new Scene(_world, loading.Definition.Name);
        try
        {
            loading.ThrowIfPreparingFailed();
            loading.Definition.Build(scene);
        }
        catch (Exception error)
        {
            GiveUp(loading, error);
            return;
        }
        if (loading.Mode == SceneMode.Single)
            foreach (var other in _open.ToArray())
                Close(other);
        _open.Add(scene);
        Active = scene;
        try { scene.Activate(loading.Definition.ServesAll); }
        catch (Exception error)
        {
            Close(scene);
            GiveUp(loading, error);
            return;
        }
        loading.Scene = scene;
        try { Loaded?.Invoke(scene, loading.Mode); }
        catch (Exception error) { Log.Exception(error, scene); }
    }

    void GiveUp(SceneLoading loading, Exception error)
    {
        var name = loading.Definition.Name;
        Log.Exception(error, $"Scene {name}");
        loading.HasFailed = true;
        if (Fallback is { } fallback && fallback != name) Load(fallback);
    }

    void Close(Scene scene)
    {
        if (!_open.Remove(scene)) return;
        if (Active == scene) Active = _open.LastOrDefault() ?? Lasting;
        scene.End();
    }
}

/// <summary>A scene that is being loaded. Progress rises to 0.9 and stays there until activation is allowed.</summary>
public sealed class SceneLoading : IAwaited, IProgress<float>
{
    const float Ready = 0.9f;

    readonly Task _preparing;
    float _prepared;

    internal SceneLoading(World world, SceneDefinition definition)
    {
        Definition = definition;
        _preparing = definition.Prepare is { } prepare ? Task.Run(() => prepare(world, this)) : Task.CompletedTask;
        IsPrepared = definition.Prepare is null;
    }

    public SceneMode Mode { get; internal set; }
    public bool AllowActivation { get; set; } = true;
    public bool IsDone { get; internal set; }
    public bool HasFailed { get; internal set; }
    public Scene? Scene { get; internal set; }
    public float Progress => IsDone ? 1 : IsPrepared ? Ready : Math.Clamp(_prepared, 0, 1) * Ready;

    internal SceneDefinition Definition { get; }
    internal bool IsPreparing => !_preparing.IsCompleted;

    /// <summary>Only changes between frames. Otherwise code within a frame would behave differently on fast and slow computers.</summary>
    internal bool IsPrepared { get; private set; }

    internal bool IsDue => AllowActivation && IsPrepared && Scene is null && !HasFailed;
    bool IAwaited.IsOver => IsDone;

    void IProgress<float>.Report(float value) => _prepared = value;

    internal void BeginFrame() => IsPrepared = !IsPreparing;

    internal void ThrowIfPreparingFailed() => _preparing.GetAwaiter().GetResult();
}

public sealed class SceneUnloading : IAwaited
{
    internal SceneUnloading(Scene scene) => Scene = scene;

    public bool IsDone { get; internal set; }
    internal Scene Scene { get; }
    bool IAwaited.IsOver => IsDone;
}
