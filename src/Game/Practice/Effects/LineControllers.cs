namespace Fenholt.Practice;

/// <summary>Lets an animation colour a line.</summary>
public sealed class LineColorController : Component
{
    public Gradient lineColor = [];

    LineRenderer _line = null!;

    protected override void OnCreated() => _line = Require<LineRenderer>();
    protected override void OnLateFrame() => _line.Colors = lineColor;
}

/// <summary>Lets an animation that scales the object widen its line.</summary>
public sealed class LineWidthController : Component
{
    LineRenderer _line = null!;

    protected override void OnCreated() => _line = Require<LineRenderer>();
    protected override void OnLateFrame() => _line.StartWidth = Transform.LocalScale.X;
}
