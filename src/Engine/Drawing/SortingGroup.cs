namespace Fenholt.Engine;

/// <summary>
/// Sorts everything below its object as one entry, so that the parts of two figures never mix. When it is disabled, each part
/// is sorted by itself again.
/// </summary>
public sealed class SortingGroup : Renderer
{
    public SortingGroup() => HasRim = true;

    internal DrawList Members { get; } = new();

    public override Rect LocalBounds => default;

    protected internal override void Draw(QuadBatch quads)
    {
        foreach (var entry in Members.Sort()) World.Drawing.DrawOne(entry.Renderer, quads, this);
    }

    internal override bool IsSeen(in View view) => true;

    internal override void JoinSystem(World world)
    {
        base.JoinSystem(world);
        world.Drawing.Regroup(Object);
    }

    internal override void LeaveSystem(World world)
    {
        base.LeaveSystem(world);
        world.Drawing.Regroup(Object);
    }
}
