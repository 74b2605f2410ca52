namespace Fenholt.Story;

/// <summary>While it is disabled, the camera does not follow anything.</summary>
public sealed class CameraPursuitBehaviourActiveController : ActiveController
{
    public required TransformProvider _cameraTransformProvider;

    CameraBrain _brain = null!;

    protected override void OnCreation() => _brain = _cameraTransformProvider.GetTransform()!.Object.Require<CameraBrain>();
    protected internal override void SetControlsActiveState(bool activeState) => _brain.Enabled = activeState;
}
