using System.Numerics;
using System.Runtime.InteropServices;

namespace Fenholt.Engine;

/// <summary>Physics with axis-aligned boxes in the play plane: touches, moving bodies, and searches in an area.</summary>
public sealed class PhysicsWorld
{
    public static readonly Vector3 Gravity = new(0, -9.81f, 0);

    readonly List<Body> _bodies = [];
    readonly TouchList _touches = new();

    // Sorted from left to right. The order hardly changes between steps, so that sorting again is nearly free.
    Place[] _places = new Place[256];
    int _count;

    /// <summary>
    /// For each layer, the places of the colliders that it can touch, because most colliders in a crowd ignore each other.
    /// The second half of the array has only those that moved, since a resting collider can only start to touch a moving one.
    /// </summary>
    readonly List<int>[] _metBy = [.. Enumerable.Range(0, 2 * LayerTable.Count).Select(static _ => new List<int>())];

    struct Place
    {
        // The bounds in the last two steps. Colliders that overlap now but did not before have just started to touch.
        public Bounds Bounds, Before;
        public bool HasMoved;
        public int Layer;
        public Collider Collider;
    }

    public LayerTable Layers { get; } = new();

    /// <summary>Finds colliders on these layers that overlap a box. Fills the array and returns how many it found.</summary>
    public int OverlapBox(Vector3 center, Vector3 halfExtents, LayerMask layers, Span<Collider> found, float angle = 0)
    {
        var area = BoxArea(center, halfExtents, angle);
        var count = 0;
        for (var i = 0; i < _count && count < found.Length; i++)
            if (IsIn(_places[i], area, layers))
                found[count++] = _places[i].Collider;
        return count;
    }

    /// <summary>The same without a limit. Clears the list first.</summary>
    public void OverlapBox(Vector3 center, Vector3 halfExtents, LayerMask layers, List<Collider> found, float angle = 0)
    {
        found.Clear();
        var area = BoxArea(center, halfExtents, angle);
        for (var i = 0; i < _count; i++)
            if (IsIn(_places[i], area, layers))
                found.Add(_places[i].Collider);
    }

    internal void Join(Collider collider)
    {
        collider.IsPresent = true;
        collider.Now = Bounds.Nowhere;
        if (_count == _places.Length) Array.Resize(ref _places, _count * 2);
        _places[_count++] = new Place { Bounds = Bounds.Nowhere, Before = Bounds.Nowhere, Layer = collider.Object.Layer, Collider = collider };
    }

    internal void Leave(Collider collider)
    {
        collider.IsPresent = false;
        var index = 0;
        while (_places[index].Collider != collider) index++;
        Array.Copy(_places, index + 1, _places, index, --_count - index);
        _places[_count] = default;
        _touches.EndAllOf(collider);
    }

    internal void Join(Body body) => _bodies.Add(body);
    internal void Leave(Body body) => _bodies.Remove(body);

    internal void Step()
    {
        foreach (var body in _bodies) body.Move();
        _touches.DropEnded();
        Measure();
        Sort();
        Compare();
        _touches.PushBodies();
        _touches.TellExits();
        _touches.TellEnters();
        _touches.TellStays();
    }

    void Measure()
    {
        foreach (ref var place in _places.AsSpan(0, _count))
        {
            place.Before = place.Bounds;
            place.Bounds = place.Collider.Now = place.Collider.Bounds;
            place.HasMoved = place.Bounds != place.Before;
        }
    }

    void Sort()
    {
        var places = _places.AsSpan(0, _count);
        for (var i = 1; i < places.Length; i++)
        {
            if (places[i - 1].Bounds.MinX <= places[i].Bounds.MinX) continue;
            var moved = places[i];
            var to = i;
            for (; to > 0 && places[to - 1].Bounds.MinX > moved.Bounds.MinX; to--) places[to] = places[to - 1];
            places[to] = moved;
        }
    }

    /// <summary>Finds colliders that have started or stopped touching.</summary>
    void Compare()
    {
        SortByLayer();
        Span<int> passed = stackalloc int[_metBy.Length];
        passed.Clear();
        var places = _places.AsSpan(0, _count);
        for (var i = 0; i < places.Length; i++)
        {
            ref var left = ref places[i];
            if (left.HasMoved) _touches.FindExits(left.Collider);
            var list = left.HasMoved ? left.Layer : left.Layer + LayerTable.Count;
            var met = CollectionsMarshal.AsSpan(_metBy[list]);
            ref var next = ref passed[list];
            while (next < met.Length && met[next] <= i) next++;
            foreach (var j in met[next..])
            {
                ref var right = ref places[j];
                if (right.Bounds.MinX >= left.Bounds.MaxX) break;
                if (left.Bounds.Overlaps(right.Bounds) && !left.Before.Overlaps(right.Before)) Notice(left.Collider, right.Collider);
            }
        }
    }

    void SortByLayer()
    {
        foreach (var places in _metBy) places.Clear();
        for (var i = 0; i < _count; i++)
            for (var layers = Layers.MetBy(_places[i].Layer).Bits; layers != 0; layers &= layers - 1)
            {
                var layer = BitOperations.TrailingZeroCount(layers);
                _metBy[layer].Add(i);
                if (_places[i].HasMoved) _metBy[layer + LayerTable.Count].Add(i);
            }
    }

    void Notice(Collider a, Collider b)
    {
        if (BelongTogether(a, b)) return;
        var isContact = !a.IsTrigger && !b.IsTrigger && Layers.Blocks(a.Object.Layer, b.Object.Layer);
        _touches.Add(a, b, isContact);
    }

    static bool BelongTogether(Collider a, Collider b) => a.Object == b.Object || a.Body is { } body && body == b.Body;

    static Bounds BoxArea(Vector3 center, Vector3 halfExtents, float angle) =>
        Bounds.Of(Vector3.Zero, halfExtents * 2, Matrix4x4.CreateRotationZ(angle * MathF.PI / 180) * Matrix4x4.CreateTranslation(center));

    static bool IsIn(in Place place, in Bounds area, LayerMask layers) =>
        layers.Contains(place.Layer) && place.Collider.Bounds.Overlaps(area);
}
