using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;

namespace Fenholt.Actors;

/// <summary>Keeps a list of everything inside its box, and finds components of a given type in it.</summary>
public class SpotRange : Component
{
    /// <summary>The usual maximum of objects near one place.</summary>
    internal const int Crowd = 16;

    readonly List<Collider> _colliders = new(Crowd);
    readonly List<SpottedKind> _kinds = [];

    public Action? OnEnter { get; set; }
    public Action? OnExit { get; set; }
    public Action? OnStay { get; set; }

    public ReadOnlySpan<Collider> spottedColliders => CollectionsMarshal.AsSpan(_colliders);
    public int spottedCount => _colliders.Count;
    public Collider? first => _colliders.Count > 0 ? _colliders[0] : null;

    protected BoxCollider Box { get; private set; } = null!;

    protected override void OnCreated() => Box = Require<BoxCollider>();

    protected override void OnTriggerEnter(Collider other)
    {
        _colliders.Add(other);
        foreach (var kind in _kinds) kind.Notice(other);
    }

    protected override void OnTriggerExit(Collider other) => RemoveObjectFromSpot(other);

    public bool Contains<T>() where T : class => Get<T>(out _);

    /// <summary>Whether the range contains this object, and it is active.</summary>
    public bool Holds(Component? thing)
    {
        if (!thing.Alive()) return false;
        foreach (var collider in _colliders)
            if (collider.Object == thing.Object)
                return collider.Object is { IsDestroyed: false, ActiveInHierarchy: true };
        return false;
    }

    /// <summary>Finds the first active object that has the component, in the order in which they entered.</summary>
    public bool Get<T>([NotNullWhen(true)] out T? component) where T : class => (component = All<T>().FirstActive) is not null;

    public bool GetAll<T>(out List<T> components) where T : class
    {
        components = [];
        return CollectAll(components);
    }

    /// <summary>Like <see cref="GetAll{T}"/>, but fills the caller's list.</summary>
    public bool CollectAll<T>(List<T> components) where T : class
    {
        components.Clear();
        var all = All<T>();
        if (all.FirstActive is null) return false;
        components.AddRange(all.Components);
        return true;
    }

    public bool GetAllSortedByDist<T>(out List<T> components, Vector3 origin) where T : Component
    {
        if (!GetAll(out components)) return false;
        components = [.. components.OrderBy(component => Vector3.DistanceSquared(origin, component.Position))];
        return true;
    }

    public void RemoveObjectFromSpot(Collider collider)
    {
        if (IndexOf(collider, spottedColliders) is >= 0 and var index) ForgetAt(index);
    }

    /// <summary>Removes objects that have left the box without an event.</summary>
    public virtual void Clear()
    {
        for (var i = _colliders.Count - 1; i >= 0; i--)
            if (!Box.Bounds.Contains(_colliders[i].Position)) ForgetAt(i);
    }

    protected void ForgetAll()
    {
        foreach (var kind in _kinds) kind.Clear();
        _colliders.Clear();
    }

    internal void Leave(BaseEntity gone)
    {
        for (var i = _colliders.Count - 1; i >= 0; i--)
            if (_colliders[i].Object == gone.Object) ForgetAt(i);
    }

    /// <summary>Much faster in a crowd than the list's own search, which calls Equals for each item.</summary>
    internal static int IndexOf(Collider wanted, ReadOnlySpan<Collider> colliders)
    {
        for (var i = 0; i < colliders.Length; i++)
            if (colliders[i] == wanted)
                return i;
        return -1;
    }

    void ForgetAt(int index)
    {
        foreach (var kind in _kinds) kind.Forget(_colliders[index]);
        _colliders.RemoveAt(index);
    }

    SpottedKind<T> All<T>() where T : class
    {
        foreach (var known in _kinds)
            if (known is SpottedKind<T> asked)
                return asked;
        var kind = new SpottedKind<T>();
        foreach (var collider in _colliders) kind.Notice(collider);
        _kinds.Add(kind);
        return kind;
    }
}
