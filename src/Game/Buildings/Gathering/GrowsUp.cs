namespace Fenholt.Buildings;

/// <summary>Comes out of the ground small and takes its time.</summary>
public sealed class GrowsUp : Component
{
    public required float seconds;

    protected override void OnCreated()
    {
        var size = Transform.LocalScale;
        Transform.LocalScale = Vector3.Zero;
        Transform.ScaleTo(size, seconds).Eased(Ease.OutBack);
    }
}
