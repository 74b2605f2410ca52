using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// Moves its object with a part of the figure above it, such as the light with a torch. With <see cref="ShowsPart"/>
/// the part is visible only while the object is active.
/// </summary>
public sealed class PartLink : Component
{
    Rig? _rig;

    public required string Part { get; init; }

    /// <summary>The position relative to the part's joint.</summary>
    public Vector2 Point { get; init; }
    public bool ShowsPart { get; init; }

    internal override void JoinSystem(World world)
    {
        _rig = Object.GetAbove<Rig>();
        if (_rig is null) return;
        _rig.Join(this);
        if (ShowsPart) _rig[Part].Visible = true;
    }

    internal override void LeaveSystem(World world)
    {
        if (_rig is null) return;
        _rig.Leave(this);
        if (ShowsPart) _rig[Part].Visible = false;
    }

    internal void Follow()
    {
        var pose = _rig!.PoseOf(Part);
        var place = new Vector3(Vector2.Transform(Point, pose), Transform.LocalPosition.Z);
        if (Transform.Parent != _rig.Transform)
        {
            Transform.Position = _rig.Transform.PointToWorld(place);
            return;
        }
        Transform.LocalPosition = place;
        Transform.LocalAngle = MathF.Atan2(pose.M12, pose.M11) * 180 / MathF.PI;
    }
}
