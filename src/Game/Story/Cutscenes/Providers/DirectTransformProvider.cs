namespace Fenholt.Story;

public sealed class DirectTransformProvider : TransformProvider
{
    public Transform? _transform;

    public void Initialize(Transform transform) => _transform = transform;
    public override Transform? GetTransform() => _transform;
}
