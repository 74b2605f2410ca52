namespace Fenholt.Effects;

/// <summary>The world loses its colours with the last of somebody's health, for he carries no bar of it.</summary>
public sealed class NearDeath : Component
{
    public BaseEntity somebody = null!;

    /// <summary>The share of the health from which it begins.</summary>
    public float from = 0.4f;

    /// <summary>How fast the look follows, in full changes a second.</summary>
    public float speed = 1.5f;

    PostVolume _look = null!;

    protected override void OnCreated() => _look = Require<PostVolume>();

    protected override void OnFrame()
    {
        var share = MathF.Max(somebody.Health, 0) / MathF.Max(somebody.MaxHealth, 1);
        var wanted = Math.Clamp(1 - share / from, 0, 1);
        var step = speed * World.Time.Delta;
        _look.Weight += Math.Clamp(wanted - _look.Weight, -step, step);
    }
}
