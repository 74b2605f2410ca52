namespace Fenholt.Story;

/// <summary>Without it the camera stays where it is, whoever walks away.</summary>
public sealed class CameraPursuitBehaviourActiveController : ActiveController
{
    public required TransformProvider _cameraTransformProvider;

    CameraBrain _brain = null!;

    protected override void OnCreation() => _brain = _cameraTransformProvider.GetTransform()!.Object.Require<CameraBrain>();
    protected internal override void SetControlsActiveState(bool activeState) => _brain.Enabled = activeState;
}
