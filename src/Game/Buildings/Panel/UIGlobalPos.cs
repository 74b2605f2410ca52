namespace Fenholt.Buildings;

/// <summary>Gives an element of the interface its height and size in the world, whatever the building below it looks like or faces.</summary>
public sealed class UIGlobalPos : Component
{
    public float YPos;
    public float ZPos;
    public bool globalPosEnabled;
    public Vector3 globalScale = Vector3.One;
    public bool globalScaleEnabled;

    protected override void OnFirstRun()
    {
        if (globalPosEnabled) Position = new(Position.X, YPos, ZPos);
        if (globalScaleEnabled) Transform.LocalScale /= Transform.Scale / globalScale;
    }
}
