namespace Fenholt.Practice;

/// <summary>Lets an animation change the colour of a line.</summary>
public sealed class LineColorController : Component
{
    public Gradient lineColor = [];

    LineRenderer _line = null!;

    protected override void OnCreated() => _line = Require<LineRenderer>();
    protected override void OnLateFrame() => _line.Colors = lineColor;
}

/// <summary>Lets an animation change the width of a line by scaling the object.</summary>
public sealed class LineWidthController : Component
{
    LineRenderer _line = null!;

    protected override void OnCreated() => _line = Require<LineRenderer>();
    protected override void OnLateFrame() => _line.StartWidth = Transform.LocalScale.X;
}
