namespace Fenholt.Units;

/// <summary>Whoever stands still and is hurt from behind turns to the nearest who can have done it.</summary>
public sealed class TurnsToFoe : Component
{
    /// <summary>Nobody further away bites.</summary>
    public float reach = 5;

    Player _hero = null!;

    protected override void OnCreated() => _hero = Require<Player>();

    public void Hurt()
    {
        if (_hero.movement.Direction != MovementDirection.Stand || _hero.danger is not { } danger) return;
        var (nearest, best) = ((Collider?)null, reach);
        foreach (var foe in danger.CollidedLayers)
        {
            var way = foe.Position.X - _hero.Position.X;
            // He has somebody before him already.
            if (MathF.Abs(way) < reach && way * _hero.Transform.LocalScale.X > 0) return;
            if (MathF.Abs(way) < best) (nearest, best) = (foe, MathF.Abs(way));
        }
        if (nearest is not null) _hero.movement.RotateTowards(nearest.Position);
    }
}
