namespace Fenholt.Practice;

/// <summary>Leaves a whole object where a clip has moved its inner one.</summary>
public sealed class RootPositionApplier : Component
{
    public Transform _root = null!;
    public Transform _rootBone = null!;

    public void ApplyRootBonePositionToRoot()
    {
        _root.Position += _rootBone.LocalPosition;
        _rootBone.LocalPosition = Vector3.Zero;
    }
}
