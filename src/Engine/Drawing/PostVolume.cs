namespace Fenholt.Engine;

/// <summary>Changes the look of the finished world. Several volumes are mixed by weight, for example in a cross-fade.</summary>
public sealed class PostVolume : Component
{
    public PostValues Profile { get; set; } = new();
    public float Weight { get; set; } = 1;

    internal override void JoinSystem(World world) => world.Drawing.Volumes.Add(this);
    internal override void LeaveSystem(World world) => world.Drawing.Volumes.Remove(this);
}
