using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;

namespace Fenholt.Actors;

/// <summary>Keeps what stands inside its box and answers typed questions about it.</summary>
public class SpotRange : Component
{
    /// <summary>More than this many are hardly ever near one spot.</summary>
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

    /// <summary>Whether this very thing is inside.</summary>
    public bool Holds(Component? thing)
    {
        if (!thing.Alive()) return false;
        foreach (var collider in _colliders)
            if (collider.Object == thing.Object)
                return collider.Object is { IsDestroyed: false, ActiveInHierarchy: true };
        return false;
    }

    /// <summary>The first that came in, is active and has the component.</summary>
    public bool Get<T>([NotNullWhen(true)] out T? component) where T : class => (component = All<T>().FirstActive) is not null;

    public bool GetAll<T>(out List<T> components) where T : class
    {
        components = [];
        return CollectAll(components);
    }

    /// <summary>As <see cref="GetAll{T}"/>, into a list that the caller keeps.</summary>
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

    /// <summary>Drops what has left the box unnoticed.</summary>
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

    /// <summary>A list's own search asks each item whether it equals the other, which a crowd feels.</summary>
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
