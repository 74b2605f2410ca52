namespace Fenholt.UI;

/// <summary>Adapts a camera's field of view to the shape of the screen.</summary>
public sealed class VirtualCameraAspectMatchChanger : AspectMatchChanger
{
    const float _TARGET_ASPECT = 1.77777f;

    /// <summary>How fast the field of view grows on squarer screens. A 4:3 screen gets three quarters of the difference to _squareFow.</summary>
    const float Growth = 2.25f;

    public float _targetFow = 40;
    public float _longFow = 40;
    public float _squareFow = 40;

    protected override float GetTargetAspect() => _TARGET_ASPECT;

    protected override void SetLongAspect(float currentAspect) =>
        Require<VirtualCamera>().FieldOfView = _longFow + _TARGET_ASPECT / currentAspect * (_targetFow - _longFow);

    protected override void SetSquareAspect(float currentAspect) =>
        Require<VirtualCamera>().FieldOfView = _targetFow + Growth * (_TARGET_ASPECT / currentAspect - 1) * (_squareFow - _targetFow);
}
