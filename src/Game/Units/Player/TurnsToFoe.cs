namespace Fenholt.Units;

/// <summary>Whoever stands still does not let anybody hack away behind his back: he turns to the nearest foe, unless he can strike one already.</summary>
public sealed class TurnsToFoe : Component
{
    const float SecondsBetweenLooks = 0.2f;

    /// <summary>What flies higher, nobody can strike: it does not turn him from those on the ground.</summary>
    const float OverHead = 3;

    public float sight = 5;

    Player _hero = null!;

    protected override void OnCreated() => _hero = Require<Player>();
    protected override void OnFirstRun() => Repeat(SecondsBetweenLooks, SecondsBetweenLooks, Look);

    void Look()
    {
        if (_hero.Health <= 0 || _hero.movement.Direction != MovementDirection.Stand || _hero.danger is not { } danger || _hero.attack.HasFoe) return;
        var (nearest, best) = ((Collider?)null, sight);
        foreach (var foe in danger.CollidedLayers)
        {
            if (foe.Get<BaseEntity>() is { Health: <= 0 } || foe.Position.Y - _hero.Position.Y > OverHead) continue;
            var distance = MathF.Abs(foe.Position.X - _hero.Position.X);
            if (distance < best) (nearest, best) = (foe, distance);
        }
        if (nearest is not null) _hero.movement.RotateTowards(nearest.Position);
    }
}
