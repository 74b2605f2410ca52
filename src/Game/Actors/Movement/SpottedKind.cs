using System.Runtime.InteropServices;

namespace Fenholt.Actors;

abstract class SpottedKind
{
    public abstract void Notice(Collider collider);
    public abstract void Forget(Collider collider);
    public abstract void Clear();
}

/// <summary>
/// All objects in a range that have one component, in the order in which they entered. After the first request, the range keeps this list up
/// to date, because many components ask for it in every frame of a fight.
/// </summary>
sealed class SpottedKind<T> : SpottedKind where T : class
{
    readonly List<Collider> _colliders = new(SpotRange.Crowd);

    public List<T> Components { get; } = new(SpotRange.Crowd);

    public T? FirstActive
    {
        get
        {
            for (var i = 0; i < _colliders.Count; i++)
                if (_colliders[i].Object is { IsDestroyed: false, ActiveInHierarchy: true })
                    return Components[i];
            return null;
        }
    }

    public override void Notice(Collider collider)
    {
        if (collider.Get<T>() is not { } component) return;
        _colliders.Add(collider);
        Components.Add(component);
    }

    public override void Forget(Collider collider)
    {
        if (SpotRange.IndexOf(collider, CollectionsMarshal.AsSpan(_colliders)) is not (>= 0 and var index)) return;
        _colliders.RemoveAt(index);
        Components.RemoveAt(index);
    }

    public override void Clear()
    {
        _colliders.Clear();
        Components.Clear();
    }
}
