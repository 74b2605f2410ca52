namespace Fenholt.Practice;

/// <summary>Moves a whole object to where a clip has moved its inner one.</summary>
public sealed class RootPositionApplier : Component
{
    public required Transform _root;
    public required Transform _rootBone;

    public void ApplyRootBonePositionToRoot()
    {
        _root.Position += _rootBone.LocalPosition;
        _rootBone.LocalPosition = Vector3.Zero;
    }
}
