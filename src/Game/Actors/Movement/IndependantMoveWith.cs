namespace Fenholt.Actors;

/// <summary>Follows another object without taking over its rotation and scale, on the side to which that object faces.</summary>
public sealed class IndependantMoveWith : Component
{
    public Transform? parentObject;

    Vector3 _offset;

    protected override void OnCreated()
    {
        _offset = Transform.LocalPosition;
        Transform.SetParent(null, keepWorldPose: true);
    }

    protected override void OnFrame()
    {
        if (!parentObject.Alive())
        {
            Log.Info($"{Object.Name} has no object to go with: the component will be disabled");
            Enabled = false;
            return;
        }
        var isTurned = parentObject.LocalScale.X < 0;
        Position = parentObject.Position + (isTurned ? _offset with { X = -_offset.X, Z = -_offset.Z } : _offset);
    }
}
