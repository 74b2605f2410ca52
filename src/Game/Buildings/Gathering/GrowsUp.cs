namespace Fenholt.Buildings;

/// <summary>Grows from nothing to its full size.</summary>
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
