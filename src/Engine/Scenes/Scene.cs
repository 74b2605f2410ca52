using System.Numerics;

namespace Fenholt.Engine;

public sealed class Scene
{
    /// <summary>Objects may create others while the scene closes. After this many rounds it closes anyway.</summary>
    const int MostFarewells = 10;

    readonly List<SceneObject> _roots = [];
    readonly Dictionary<Template, Stack<SceneObject>> _sleepers = [];
    Container? _container;

    internal Scene(World world, string name, bool isLasting = false)
    {
        World = world;
        Name = name;
        IsLasting = isLasting;
    }

    public World World { get; }
    public string Name { get; }
    public IReadOnlyList<SceneObject> Roots => _roots;
    public Container Container => IsLasting ? World.Container : _container ?? throw new InvalidOperationException($"{Name} is not active yet");
    public bool IsActivated => IsLasting || _container is not null;

    /// <summary>Whether this is the one scene for objects that outlive scene changes.</summary>
    public bool IsLasting { get; }

    /// <summary>True while the scene closes. Its objects are then not told about touches any more.</summary>
    internal bool IsEnding { get; private set; }

    /// <summary>Raised at the end of the scene, to reset static state that belongs to it.</summary>
    public event Action? Ended;

    /// <summary>Adds a root object. If the scene is running, the object is activated at once.</summary>
    public SceneObject Add(SceneObject root)
    {
        AddRoot(root);
        if (IsActivated) root.EnterScene(this);
        return root;
    }

    public SceneObject Create(Template template, Vector3 position = default, Quaternion? rotation = null, Transform? parent = null)
    {
        var sleeper = FindSleeper(template);
        var copy = sleeper ?? template.Build();
        sleeper?.Transform.SetParent(parent, keepWorldPose: false);
        copy.Transform.LocalPosition = parent?.PointToLocal(position) ?? position;
        if (rotation is { } turn) copy.Transform.LocalRotation = turn;
        if (sleeper is not null) sleeper.SetActive(true);
        else if (parent is null) Add(copy);
        else copy.Transform.SetParent(parent, keepWorldPose: false);
        return copy;
    }

    public T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var root in _roots)
            if (root.GetBelow<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    public List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in _roots) root.CollectBelow(found, includeInactive);
        return found;
    }

    public override string ToString() => Name;

    internal void Activate(bool servesAll)
    {
        // A copy, because some roots leave at once to outlive the scene. They are activated with the others all the same.
        var roots = _roots.ToArray();
        World.Drawing.Art?.Expect(FindAll<Renderer>().SelectMany(static renderer => renderer.Pictures));
        _container = World.Container.Open(servesAll ? null : this, bindings =>
        {
            foreach (var root in roots)
            {
                root.MoveToScene(this);
                if (root.Get<ContainerScope>() is null)
                    foreach (var installer in Installer.In(root)) installer.Install(bindings);
            }
        });
        if (servesAll) World.Container = _container;
        _container.MakeEager();
        foreach (var root in roots) root.InjectTree(_container);
        foreach (var root in roots) root.CreateTree();
        foreach (var root in roots) root.EnableTree();
    }

    internal void End()
    {
        IsEnding = true;
        for (var rounds = 0; _roots.Count > 0 && rounds < MostFarewells; rounds++)
            foreach (var root in _roots.ToArray()) root.DestroyNow();
        foreach (var tell in Delegate.EnumerateInvocationList(Ended))
        {
            try { tell(); }
            catch (Exception error) { Log.Exception(error, this); }
        }
        Ended = null;
        if (_container != World.Container) _container?.Dispose();
    }

    internal void KeepForNext(SceneObject sleeper)
    {
        if (!_sleepers.TryGetValue(sleeper.Template!, out var alike)) _sleepers[sleeper.Template!] = alike = [];
        alike.Push(sleeper);
    }

    SceneObject? FindSleeper(Template template)
    {
        if (!_sleepers.TryGetValue(template, out var alike)) return null;
        while (alike.TryPop(out var sleeper))
            if (!sleeper.IsDestroyed)
                return sleeper;
        return null;
    }

    internal void AddRoot(SceneObject root)
    {
        if (!_roots.Contains(root)) _roots.Add(root);
    }

    internal void Remove(SceneObject root) => _roots.Remove(root);

    internal void Adopt(SceneObject root)
    {
        root.Scene?.Remove(root);
        _roots.Add(root);
        root.MoveToScene(this);
    }
}
