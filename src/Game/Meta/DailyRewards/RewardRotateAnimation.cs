namespace Fenholt.Meta;

/// <summary>Turns slowly.</summary>
public sealed class RewardRotateAnimation : Component
{
    /// <summary>Degrees in a second.</summary>
    public float _rotationSpeed = 10;

    protected override void OnFrame() => Transform.Angle += _rotationSpeed * World.Time.Delta;
}
