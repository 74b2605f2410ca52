using System.Numerics;

namespace Fenholt.Engine;

/// <summary>Values that code sets on one part of a figure. They stay through all clips and looks.</summary>
public sealed class RigPart
{
    readonly Rig _rig;
    Vector4 _pose;

    internal RigPart(Rig rig, string name)
    {
        (_rig, Name) = (rig, name);
        rig.Adopt(this);
    }

    public string Name { get; }

    internal bool IsShown => _rig.Shows(Name);

    /// <summary>Shows or hides the part regardless of the figure's looks. Null: the looks decide.</summary>
    public bool? Visible { get; set; }

    /// <summary>Multiplied by the figure's own colour.</summary>
    public Color Color { get; set; } = Color.White;
    public Material? Material { get; set; }

    /// <summary>The rotation about the joint in degrees, counter-clockwise.</summary>
    public float Angle
    {
        get => _pose.X * 180 / MathF.PI;
        set => Pose = _pose with { X = value * MathF.PI / 180 };
    }

    internal Vector4 Pose
    {
        get => _pose;
        private set
        {
            _pose = value;
            _rig.ForgetPose();
        }
    }

    internal bool HasPaint => Material is not null || Color != Color.White;

    internal Paint PaintOver(Paint paint)
    {
        paint.Tint *= Color;
        Material?.Apply(ref paint);
        return paint;
    }
}
