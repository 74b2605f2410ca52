/*
 * Trigger events feed two lists, one of entries and one of bare colliders, and the typed queries
 * walk the entries in the order of arrival. Each entry remembers the components already looked up
 * on its collider. If the collider has a BaseEntity, the entry also listens for its death or
 * destruction and then leaves through RemoveObjectFromSpot, the same path as a trigger exit. Code
 * that drops an entry must call Forget on it, so that the entity no longer refers to this range.
 */
using System.Diagnostics.CodeAnalysis;

namespace Fenholt.Level;

/// <summary>Keeps what stands inside its box and answers typed questions about it.</summary>
public class SpotRange : Component
{
    readonly List<SpottedObject> _spotted = [];
    readonly List<Collider> _spottedColliders = [];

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
        _spotted.Add(new SpottedObject(this, other));
        _spottedColliders.Add(other);
    }

    protected override void OnTriggerExit(Collider other) => RemoveObjectFromSpot(other);

    public bool Contains<T>() where T : class => Get<T>(out _);

    /// <summary>The first that came in, is active and has the component.</summary>
    public bool Get<T>([NotNullWhen(true)] out T? component) where T : class
    {
        // Inactive entries are skipped but stay listed, so they can be found again once they are
        // active.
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
        // Emptied before the check, so a false result leaves an empty list and not the matches of
        // an earlier call.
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
        // Squared distances give the same order as real ones without a square root: 3 and 5 become
        // 9 and 25. Equal distances keep the order of arrival.
        components = [.. components.OrderBy(component => Vector3.DistanceSquared(origin, component.Position))];
        return true;
    }

    public void RemoveObjectFromSpot(Collider collider)
    {
        // Gives -1 if the collider has no entry, for example when a trigger exit follows a death
        // that has already removed it.
        var index = _spotted.FindIndex(entry => entry.Collider == collider);
        if (index >= 0)
        {
            _spotted[index].Forget();
            _spotted.RemoveAt(index);
            _spottedColliders.Remove(collider);
        }
        _spottedColliders.Remove(collider);
    }

    /// <summary>Drops what has left the box unnoticed.</summary>
    public virtual void Clear()
    {
        // Runs backwards because RemoveAt shifts the later entries down. If entry 1 of three is
        // removed, entry 2 moves to index 1, but it has already been checked.
        for (var i = _spotted.Count - 1; i >= 0; i--)
        {
            if (Box.Bounds.Contains(_spotted[i].Collider.Position)) continue;
            _spotted[i].Forget();
            _spotted.RemoveAt(i);
        }
    }

    protected void ForgetAll()
    {
        foreach (var entry in _spotted) entry.Forget();
        _spotted.Clear();
        _spottedColliders.Clear();
    }

    /// <summary>One thing inside, with the answers to what has been asked about it.</summary>
    public sealed class SpottedObject
    {
        readonly SpotRange _range;
        readonly IHasDestroyEvents? _mortal;
        /// <summary>
        /// Runs parallel to _componentsPool: the answer for the type at index i is the component at
        /// index i, so both lists must grow together.
        /// </summary>
        readonly List<Type> _typesPool = [];
        readonly List<object?> _componentsPool = [];

        internal SpottedObject(SpotRange range, Collider collider)
        {
            _range = range;
            Collider = collider;
            _mortal = collider.Get<BaseEntity>();
            if (_mortal is not null) _mortal.onDieOrDestroy += Leave;
        }

        public Collider Collider { get; }
        public bool IsActive => Collider.Object.Alive() && Collider.Object.ActiveInHierarchy;

        public bool hasComponent<T>() where T : class => tryGetComponent<T>(out _);

        public bool tryGetComponent<T>([NotNullWhen(true)] out T? component) where T : class
        {
            var index = _typesPool.IndexOf(typeof(T));
            if (index < 0)
            {
                index = _typesPool.Count;
                _typesPool.Add(typeof(T));
                // A null answer is stored too, so a component that is added to the collider after
                // the first question is not noticed while this entry lasts.
                _componentsPool.Add(Collider.Get<T>());
            }
            component = (T?)_componentsPool[index];
            return component is not null;
        }

        // Without this, everybody who ever met a long-lived entity would stay in its list of listeners.
        internal void Forget()
        {
            if (_mortal is not null) _mortal.onDieOrDestroy -= Leave;
        }

        void Leave() => _range.RemoveObjectFromSpot(Collider);
    }
}
