namespace Fenholt.UI;

/// <summary>Lets a camera see as much as the shape of the screen allows.</summary>
public sealed class VirtualCameraAspectMatchChanger : AspectMatchChanger
{
    const float _TARGET_ASPECT = 1.77777f;

    public float _targetFow = 40;
    public float _longFow = 40;
    public float _squareFow = 40;

    protected override float GetTargetAspect() => _TARGET_ASPECT;

    protected override void SetLongAspect(float currentAspect) =>
        Require<VirtualCamera>().FieldOfView = _longFow + _TARGET_ASPECT / currentAspect * (_targetFow - _longFow);

    protected override void SetSquareAspect(float currentAspect) =>
        Require<VirtualCamera>().FieldOfView = _targetFow + currentAspect / _TARGET_ASPECT * (_squareFow - _targetFow);
}
