namespace Fenholt.Story;

/// <summary>Moves an object to the position of another.</summary>
public sealed class TransformSetter : Component
{
    public required TransformProvider _moveableTransform;
    public required TransformProvider _targetTransform;
    public DonorTransformApplySettings _targetTransformApplySettings = new(applyAll: true);

    /// <summary>The point of the moved object that is placed there. Null: its own position.</summary>
    public Transform? _pivot;

    protected override void OnEnabled() => UpdatePosition();
    protected override void OnFirstRun() => UpdatePosition();

    public void UpdatePosition()
    {
        if (_moveableTransform.GetTransform() is not { } moved || _targetTransform.GetTransform() is not { } target) return;
        _targetTransformApplySettings.ApplyDonorTransformSettings(target, moved, _pivot is null ? Vector3.Zero : moved.Position - _pivot.Position);
    }
}
