using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// Anything in the sorted draw list. The order is by layer, then order, then distance (far first), then age. Renderers below a
/// <see cref="SortingGroup"/> are sorted within that group.
/// </summary>
public abstract class Renderer : Component
{
    static int s_newest;

    readonly int _age = Interlocked.Increment(ref s_newest);
    DrawList? _list;
    int _boundsRevision = -1;
    Bounds _bounds;

    public SortingLayer Layer { get; set; } = SortingLayer.Default;
    public int Order { get; set; }

    /// <summary>Whether its upper edges get a thin line of sunlight or moonlight.</summary>
    public bool HasRim { get; set; }

    /// <summary>Not drawn below this quality level: for fog and other decoration that is slow to draw.</summary>
    public int LeastQuality { get; set; }

    /// <summary>Shows this only inside the mask, or outside an inverted one.</summary>
    public SpriteMask? Mask { get; set; }

    /// <summary>The axis-aligned box around it in the world.</summary>
    public Bounds Bounds
    {
        get
        {
            if (_boundsRevision == Transform.Revision) return _bounds;
            var local = LocalBounds;
            _bounds = Bounds.Of(new Vector3(local.Center, 0), new Vector3(local.Size, 0), Transform.ToWorld);
            _boundsRevision = Transform.Revision;
            return _bounds;
        }
    }

    /// <summary>The box around it in its own coordinates.</summary>
    public abstract Rect LocalBounds { get; }

    /// <summary>The names of the pictures that it shows at first, so that they can be loaded ahead.</summary>
    internal virtual IEnumerable<string> Pictures => [];

    /// <summary>Increases with every removal, which marks old entries in a draw list as stale.</summary>
    internal int Stamp { get; private set; }

    internal ulong Major => (ulong)Layer << 32 | (uint)Order ^ 0x8000_0000;

    internal ulong Minor
    {
        get
        {
            var steps = (int)(Transform.Position.Z * 1000);
            return (ulong)(uint)~(steps ^ int.MinValue) << 32 | (uint)_age;
        }
    }

    protected internal abstract void Draw(QuadBatch quads);

    internal virtual bool IsSeen(in View view) => view.Sees(Bounds, Transform.Position.Z);

    /// <summary>Call this when the shape changes while the object does not move.</summary>
    protected void ForgetBounds() => _boundsRevision = -1;

    internal override void JoinSystem(World world) => Join(world.Drawing);
    internal override void LeaveSystem(World world) => Leave();

    internal void Join(Drawing drawing)
    {
        var list = FindList(drawing);
        if (list == _list) return;
        Leave();
        _list = list;
        list?.Add(this);
    }

    /// <summary>Null on a canvas, which draws its elements in the order of its tree.</summary>
    DrawList? FindList(Drawing drawing)
    {
        for (var at = Transform; at is not null; at = at.Parent)
        {
            if (at.Object.Get<Canvas>() is { IsDestroyed: false } canvas && canvas != this)
                return this is Canvas ? drawing.List : null;
            if (at.Object.Get<SortingGroup>() is { IsActiveAndEnabled: true, IsDestroyed: false } group && group != this)
                return group.Members;
        }
        return drawing.List;
    }

    void Leave()
    {
        if (_list is null) return;
        _list = null;
        Stamp++;
    }
}
