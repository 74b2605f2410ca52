/*
 * Writes a fixed local position, rotation and scale to the provided transform on activation. On
 * deactivation it writes back the values that OnCreation stored, but only if
 * _returnToInitialOnDeactivate is set. The provider is asked anew at each step, and a null result
 * makes that step do nothing.
 */
namespace Fenholt.Story;

/// <summary>Moves an actor to the position that the cutscene needs.</summary>
public sealed class LocalTransformValuesApplier : ActiveController
{
    public required TransformProvider _targetTransformProvider;
    public Vector3 _position;

    /// <summary>In degrees.</summary>
    public Vector3 _rotation;
    public Vector3 _scale = Vector3.One;
    public bool _returnToInitialOnDeactivate;

    (Vector3 Position, Quaternion Rotation, Vector3 Scale) _initial;

    protected override void OnCreation()
    {
        if (_targetTransformProvider.GetTransform() is { } target) _initial = (target.LocalPosition, target.LocalRotation, target.LocalScale);
    }

    protected internal override void SetControlsActiveState(bool activeState)
    {
        const float Degree = MathF.PI / 180;
        // CreateFromYawPitchRoll takes radians in the order Y, X, Z, so a _rotation of (0, 90, 0)
        // becomes a yaw of about 1.571.
        if (activeState) Apply(_position, Quaternion.CreateFromYawPitchRoll(_rotation.Y * Degree, _rotation.X * Degree, _rotation.Z * Degree), _scale);
        else if (_returnToInitialOnDeactivate) Apply(_initial.Position, _initial.Rotation, _initial.Scale);
    }

    void Apply(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        if (_targetTransformProvider.GetTransform() is { } target)
            (target.LocalPosition, target.LocalRotation, target.LocalScale) = (position, rotation, scale);
    }
}
