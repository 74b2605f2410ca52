using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// A node of a scene. Trees are built with object initialisers, so that the code has the shape of the scene. No component runs
/// before the whole tree enters a scene.
/// </summary>
public sealed class SceneObject
{
    readonly List<Component> _components = [];
    bool _activeSelf = true;
    DelayedCall? _dismissal;

    /// <summary>The marks of all kinds of components that are or ever were here or below, so that searches can skip whole branches.</summary>
    ulong _marks;

    public SceneObject(string name = "")
    {
        Name = name;
        Transform = new Transform(this);
    }

    public string Name { get; set; }

    /// <summary>The collision layer, 0 to 31; the game names the layers.</summary>
    public int Layer
    {
        get;
        set
        {
            if (field == value) return;
            // The exit callbacks must still see the old layer.
            foreach (var component in _components.ToArray()) (component as Collider)?.Withdraw();
            field = value;
            foreach (var component in _components.ToArray()) (component as Collider)?.UpdatePresence();
        }
    }

    public Transform Transform { get; }
    public Scene? Scene { get; private set; }

    /// <summary>The template that it was built from, if any.</summary>
    public Template? Template { get; internal set; }
    public bool IsDestroyed { get; private set; }

    public ComponentSet Components => new(this);
    public ChildSet Children => new(this);

    public Vector3 Position { get => Transform.LocalPosition; init => Transform.LocalPosition = value; }
    public Vector3 Scale { get => Transform.LocalScale; init => Transform.LocalScale = value; }
    public float Angle { get => Transform.LocalAngle; init => Transform.LocalAngle = value; }

    /// <summary>The object's own state. It is only active while all objects above are active too.</summary>
    public bool Active { get => _activeSelf; set => SetActive(value); }

    public bool ActiveInHierarchy { get; private set; }

    internal Container Container =>
        Get<ContainerScope>()?.Container ?? Transform.Parent?.Object.Container ?? Scene!.Container;

    public void SetActive(bool active)
    {
        if (_activeSelf == active) return;
        _activeSelf = active;
        if (Scene is not null && !IsDestroyed) UpdateActivity();
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>Adds a component. In a running scene it is injected, created and enabled at once.</summary>
    public T Add<T>(T component) where T : Component
    {
        component.Attach(this);
        _components.Add(component);
        Mark(component.Kind.Mark);
        HearsTriggerStay |= component.Kind.TriggerStay;
        if (Scene is null || IsDestroyed) return component;
        Container.Inject(component);
        if (!ActiveInHierarchy) return component;
        component.Create();
        component.UpdateEnabled();
        return component;
    }

    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found)
                return found;
        return null;
    }

    public bool TryGet<T>([NotNullWhen(true)] out T? component) where T : class => (component = Get<T>()) is not null;

    public T Require<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"{Path} has no {typeof(T).Name}");

    public IEnumerable<T> GetAll<T>() where T : class => _components.OfType<T>();

    /// <summary>The first one on this object or below it, in tree order.</summary>
    public T? GetBelow<T>(bool includeInactive = false) where T : class =>
        includeInactive || IsSwitchedOn ? FindBelow(TypeSearch.For<T>(), includeInactive) as T : null;

    public List<T> GetAllBelow<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        CollectBelow(found, includeInactive);
        return found;
    }

    public void CollectBelow<T>(List<T> found, bool includeInactive = false) where T : class
    {
        if (includeInactive || IsSwitchedOn) AddBelow(found, TypeSearch.For<T>(), includeInactive);
    }

    /// <summary>The first one on this object or above it.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? Transform.Parent?.Object.GetAbove<T>();

    /// <summary>
    /// Removes the object from its parent, all searches and all triggers at once. Its <c>OnDisabled</c> and <c>OnDestroyed</c> run
    /// at the end of the frame.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        if (Scene is not { } scene)
        {
            Transform.ForgetParent();
            IsDestroyed = true;
            return;
        }
        MarkDestroyed();
        if (Transform.Parent is null) scene.Remove(this);
        Transform.LeaveSiblings();
        scene.World.Objects.Bury(this);
    }

    public void Destroy(float afterSeconds)
    {
        if (Scene is { } scene) scene.World.Routines.Delay(afterSeconds, Destroy);
    }

    /// <summary>
    /// For an object that is no longer needed. It is destroyed or, if its template is reused, deactivated until the scene needs
    /// the next one.
    /// </summary>
    public void Dismiss()
    {
        // A dismissal that was scheduled for the previous use must not end the next one.
        _dismissal?.Cancel();
        if (Template is not { IsReused: true } || Scene is not { } scene) Destroy();
        else if (_activeSelf && !IsDestroyed)
        {
            SetActive(false);
            scene.KeepForNext(this);
        }
    }

    public void Dismiss(float afterSeconds)
    {
        if (_dismissal is not null) _dismissal.Restart(afterSeconds);
        else _dismissal = Scene?.World.Routines.Delay(afterSeconds, Dismiss);
    }

    public void DestroyNow()
    {
        if (IsDestroyed) return;
        Destroy();
        Scene?.World.Objects.BuryNow(this);
    }

    /// <summary>Moves a root object out of its scene, so that it outlives scene changes.</summary>
    public void KeepAcrossScenes()
    {
        if (Transform.Parent is not null)
            throw new InvalidOperationException($"{Path} is not a root and cannot outlive its scene");
        var scenes = Scene!.World.Scenes;
        if (Scene != scenes.Lasting) scenes.Lasting.Adopt(this);
    }

    public string Path => Transform.Parent is { } parent ? $"{parent.Object.Path}/{Name}" : Name;

    public override string ToString() => Name;

    internal List<Component> ComponentList => _components;

    /// <summary>True even before the object is activated, so that components that are created first find those that follow.</summary>
    internal bool IsSwitchedOn => _activeSelf && (Transform.Parent?.Object.IsSwitchedOn ?? true);

    /// <summary>Whether any component handles <c>OnTriggerStay</c>. The physics step skips all others.</summary>
    internal bool HearsTriggerStay { get; private set; }

    /// <summary>Injects the whole tree, then creates and enables what is active.</summary>
    internal void EnterScene(Scene scene)
    {
        SetScene(scene);
        InjectTree(Transform.Parent?.Object.Container ?? scene.Container);
        UpdateActivity();
    }

    internal void MoveToScene(Scene scene) => SetScene(scene);

    internal void LeaveParent()
    {
        if (Transform.Parent is null) Scene?.Remove(this);
        else Transform.LeaveSiblings();
    }

    internal void EnterParent(SceneObject? parent)
    {
        if (parent?.Scene is { } scene)
        {
            if (Scene is null) EnterScene(scene);
            else
            {
                if (Scene != scene) SetScene(scene);
                UpdateActivity();
            }
            // Otherwise an object that joins a destroyed one would stay for ever.
            if (parent.IsDestroyed) Destroy();
        }
        else if (parent is null && Scene is not null)
        {
            Scene.AddRoot(this);
            UpdateActivity();
        }
    }

    internal void Remove(Component component) => _components.Remove(component);

    internal void Bury()
    {
        foreach (var component in _components.ToArray()) component.Bury();
        foreach (var child in Transform.Children.ToArray()) child.Object.Bury();
    }

    internal void EnterMarksOf(SceneObject child) => Mark(child._marks);

    void Mark(ulong marks)
    {
        for (var above = this; above is not null && (above._marks | marks) != above._marks; above = above.Transform.Parent?.Object) above._marks |= marks;
    }

    Component? FindBelow(TypeSearch search, bool includeInactive)
    {
        if ((_marks & search.Marks) == 0) return null;
        foreach (var component in _components)
            if (search.Fits(component))
                return component;
        foreach (var child in Transform.ChildList)
            if ((includeInactive || child.Object._activeSelf) && child.Object.FindBelow(search, includeInactive) is { } found)
                return found;
        return null;
    }

    void AddBelow<T>(List<T> found, TypeSearch search, bool includeInactive) where T : class
    {
        if ((_marks & search.Marks) == 0) return;
        foreach (var component in _components)
            if (search.Fits(component))
                found.Add((T)(object)component);
        foreach (var child in Transform.ChildList)
            if (includeInactive || child.Object._activeSelf)
                child.Object.AddBelow(found, search, includeInactive);
    }

    void SetScene(Scene scene)
    {
        Scene = scene;
        foreach (var child in Transform.ChildList) child.Object.SetScene(scene);
    }

    internal void InjectTree(Container container)
    {
        if (Get<ContainerScope>() is { } scope) container = scope.Open(container);
        foreach (var component in _components.ToArray()) container.Inject(component);
        foreach (var child in Transform.Children.ToArray()) child.Object.InjectTree(container);
    }

    /// <summary>
    /// Applies the active states of the tree. Everything is created before anything is enabled, because <c>OnEnabled</c> reads what
    /// other objects set up in <c>OnCreated</c>.
    /// </summary>
    void UpdateActivity()
    {
        if (ShouldBeActive)
        {
            CreateTree();
            EnableTree();
        }
        else
        {
            DisableTree();
        }
    }

    bool ShouldBeActive => _activeSelf && (Transform.Parent?.Object.ActiveInHierarchy ?? true);

    internal void CreateTree()
    {
        if (!ShouldBeActive || IsDestroyed) return;
        ActiveInHierarchy = true;
        _components.Visit(static component => component.Create());
        Transform.ChildList.Visit(static child => child.Object.CreateTree());
    }

    internal void EnableTree()
    {
        if (!ActiveInHierarchy || IsDestroyed) return;
        _components.Visit(static component => component.UpdateEnabled());
        Transform.ChildList.Visit(static child => child.Object.EnableTree());
    }

    void DisableTree()
    {
        if (!ActiveInHierarchy || ShouldBeActive) return;
        ActiveInHierarchy = false;
        _components.Visit(static component => component.UpdateEnabled());
        if (!IsDestroyed) Scene!.World.Routines.StopAllOn(this);
        Transform.ChildList.Visit(static child => child.Object.DisableTree());
    }

    void MarkDestroyed()
    {
        IsDestroyed = true;
        foreach (var component in _components.ToArray()) component.LeaveWorld();
        Scene!.World.Routines.StopAllOn(this);
        foreach (var child in Transform.Children.ToArray()) child.Object.MarkDestroyed();
    }

    /// <summary>Lets an object initialiser list components.</summary>
    public sealed class ComponentSet(SceneObject owner) : IEnumerable<Component>
    {
        public void Add(Component component) => owner.Add(component);

        public void Add(IEnumerable<Component> components)
        {
            foreach (var component in components) owner.Add(component);
        }

        public IEnumerator<Component> GetEnumerator() => owner._components.GetEnumerator();
        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }

    /// <summary>Lets an object initialiser list children. Each keeps its local pose.</summary>
    public sealed class ChildSet(SceneObject owner) : IEnumerable<SceneObject>
    {
        public void Add(SceneObject child) => child.Transform.SetParent(owner.Transform, keepWorldPose: false);

        public void Add(IEnumerable<SceneObject> children)
        {
            foreach (var child in children) Add(child);
        }

        public SceneObject this[int index] => owner.Transform.Children[index].Object;
        public IEnumerator<SceneObject> GetEnumerator() => owner.Transform.Children.Select(child => child.Object).GetEnumerator();
        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }
}
