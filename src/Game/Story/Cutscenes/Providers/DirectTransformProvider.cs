/*
 * Returns the transform last passed to Initialize, or null before the first call.
 */
namespace Fenholt.Story;

public sealed class DirectTransformProvider : TransformProvider
{
    Transform? _transform;

    public void Initialize(Transform transform) => _transform = transform;
    public override Transform? GetTransform() => _transform;
}
