using System.Diagnostics.CodeAnalysis;

namespace Fenholt.Actors;

/// <summary>Keeps what stands inside its box and answers typed questions about it.</summary>
public class SpotRange : Component
{
    /// <summary>More than this many are hardly ever near one spot.</summary>
    protected const int Crowd = 16;

    readonly List<SpottedObject> _spotted = new(Crowd);
    readonly List<Collider> _spottedColliders = new(Crowd);

    /// <summary>Whoever walks through a crowd comes and goes all the time.</summary>
    [ThreadStatic] static Stack<SpottedObject>? s_unused;

    public Action? OnEnter { get; set; }
    public Action? OnExit { get; set; }
    public Action? OnStay { get; set; }

    public IReadOnlyList<Collider> spottedColliders => _spottedColliders;
    public int spottedCount => _spotted.Count;
    public Collider? first => _spotted.Count > 0 ? _spotted[0].Collider : null;

    protected BoxCollider Box { get; private set; } = null!;
    protected List<SpottedObject> Spotted => _spotted;

    protected override void OnCreated() => Box = Require<BoxCollider>();

    protected override void OnTriggerEnter(Collider other)
    {
        var entry = s_unused is not null && s_unused.TryPop(out var unused) ? unused : new SpottedObject();
        entry.Notice(this, other);
        _spotted.Add(entry);
        _spottedColliders.Add(other);
    }

    protected override void OnTriggerExit(Collider other) => RemoveObjectFromSpot(other);

    public bool Contains<T>() where T : class => Get<T>(out _);

    /// <summary>Whether this very thing is inside.</summary>
    public bool Holds(Component? thing)
    {
        if (!thing.Alive()) return false;
        foreach (var entry in _spotted)
            if (entry.Collider.Object == thing.Object)
                return entry.IsActive;
        return false;
    }

    /// <summary>The first that came in, is active and has the component.</summary>
    public bool Get<T>([NotNullWhen(true)] out T? component) where T : class
    {
        foreach (var entry in _spotted)
            if (entry.IsActive && entry.tryGetComponent(out component))
                return true;
        component = null;
        return false;
    }

    public bool GetAll<T>(out List<T> components) where T : class
    {
        components = [];
        return CollectAll(components);
    }

    /// <summary>As <see cref="GetAll{T}"/>, into a list that the caller keeps.</summary>
    public bool CollectAll<T>(List<T> components) where T : class
    {
        components.Clear();
        if (!Contains<T>()) return false;
        foreach (var entry in _spotted)
            if (entry.tryGetComponent<T>(out var component))
                components.Add(component);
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
        for (var i = 0; i < _spotted.Count; i++)
        {
            if (_spotted[i].Collider != collider) continue;
            ForgetAt(i);
            _spottedColliders.Remove(collider);
            break;
        }
        _spottedColliders.Remove(collider);
    }

    /// <summary>Drops what has left the box unnoticed.</summary>
    public virtual void Clear()
    {
        for (var i = _spotted.Count - 1; i >= 0; i--)
            if (!Box.Bounds.Contains(_spotted[i].Collider.Position)) ForgetAt(i);
    }

    protected void ForgetAll()
    {
        for (var i = _spotted.Count - 1; i >= 0; i--) ForgetAt(i);
        _spottedColliders.Clear();
    }

    internal void Leave(BaseEntity gone)
    {
        for (var i = _spotted.Count - 1; i >= 0; i--)
            if (_spotted[i].Entity == gone)
                RemoveObjectFromSpot(_spotted[i].Collider);
    }

    void ForgetAt(int index)
    {
        var entry = _spotted[index];
        _spotted.RemoveAt(index);
        entry.Forget(this);
        (s_unused ??= []).Push(entry);
    }

    /// <summary>One thing inside, with the answers to what has been asked about it.</summary>
    public sealed class SpottedObject
    {
        readonly List<(Type Type, object? Component)> _known = new(2);

        public Collider Collider { get; private set; } = null!;
        internal BaseEntity? Entity { get; private set; }
        public bool IsActive => Collider.Object.Alive() && Collider.Object.ActiveInHierarchy;

        public bool hasComponent<T>() where T : class => tryGetComponent<T>(out _);

        public bool tryGetComponent<T>([NotNullWhen(true)] out T? component) where T : class
        {
            foreach (var (type, known) in _known)
                if (type == typeof(T))
                    return (component = (T?)known) is not null;
            _known.Add((typeof(T), component = Collider.Get<T>()));
            return component is not null;
        }

        internal void Notice(SpotRange range, Collider collider)
        {
            Collider = collider;
            Entity = collider.Get<BaseEntity>();
            Entity?.Watchers.Add(range);
        }

        internal void Forget(SpotRange range)
        {
            Entity?.Watchers.Remove(range);
            (Collider, Entity) = (null!, null);
            _known.Clear();
        }
    }
}
