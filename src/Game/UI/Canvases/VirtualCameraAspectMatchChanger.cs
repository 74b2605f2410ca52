namespace Fenholt.UI;

/// <summary>Lets a camera see as much as the shape of the screen allows.</summary>
public sealed class VirtualCameraAspectMatchChanger : AspectMatchChanger
{
    const float _TARGET_ASPECT = 1.77777f;

    /// <summary>The squarer a screen, the more it sees: one of 4 to 3 by three quarters of the whole difference.</summary>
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
