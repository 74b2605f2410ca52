/*
 * Keeps a second list beside that of SpotRange, with just the colliders whose layer is in the
 * obstacle mask. Trigger events fill and empty both lists, and CollidedWithObstacle remembers
 * whether the obstacle has been announced, so that OnEnter marks the change from free to blocked.
 */
using System.Runtime.InteropServices;

namespace Fenholt.Actors;

/// <summary>A range that also reports whether it contains anything on its obstacle layers.</summary>
public class LightWeightSpotRange : SpotRange
{
    public LayerMask layers;

    readonly List<Collider> _layerObject = new(Crowd);

    public bool CollidedWithObstacle { get; protected set; }
    public IReadOnlyList<Collider> CollidedLayers => _layerObject;

    protected override void OnTriggerEnter(Collider other)
    {
        base.OnTriggerEnter(other);
        if (CheckLayer(other.Object.Layer)) _layerObject.Add(other);
        if (_layerObject.Count == 0) CollidedWithObstacle = false;
        else NoticeObstacle();
    }

    protected override void OnTriggerExit(Collider other)
    {
        // A disabled range forgets its contents without events.
        if (!Object.Alive() || !Object.ActiveInHierarchy) return;
        base.OnTriggerExit(other);
        if (IndexOf(other, CollectionsMarshal.AsSpan(_layerObject)) is >= 0 and var index) _layerObject.RemoveAt(index);
        if (_layerObject.Count > 0) return;
        // Listeners run before the flag falls, so they still read CollidedWithObstacle as true.
        OnExit?.Invoke();
        CollidedWithObstacle = false;
    }

    protected override void OnDisabled()
    {
        CollidedWithObstacle = false;
        ForgetAll();
        _layerObject.Clear();
    }

    /// <summary>
    /// The count is checked too, because Clear can empty the list without resetting the flag.
    /// </summary>
    public SceneObject? GetCollidedObject() => CollidedWithObstacle && _layerObject.Count > 0 ? _layerObject[0].Object : null;

    public bool CheckLayer(int layer) => layers.Contains(layer);

    /// <summary>
    /// Looks through what is already inside, without waiting for a trigger event. It expects an
    /// empty obstacle list, as it does not check for duplicates.
    /// </summary>
    public void CheckLayerObjects()
    {
        foreach (var collider in spottedColliders)
            if (CheckLayer(collider.Object.Layer))
                _layerObject.Add(collider);
        if (_layerObject.Count > 0) NoticeObstacle();
    }

    public override void Clear()
    {
        base.Clear();
        // Runs backwards, so that a removal does not shift items still to be checked.
        for (var i = _layerObject.Count - 1; i >= 0; i--)
            if (!Box.Bounds.Contains(_layerObject[i].Position))
                _layerObject.RemoveAt(i);
    }

    void NoticeObstacle()
    {
        // A second obstacle raises nothing while the flag is set.
        if (!CollidedWithObstacle) OnEnter?.Invoke();
        CollidedWithObstacle = true;
    }
}
