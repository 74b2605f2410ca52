namespace Fenholt.Buildings;

/// <summary>Sets the height and size of an interface element in the world, independent of the building below it and of the side to which that faces.</summary>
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
