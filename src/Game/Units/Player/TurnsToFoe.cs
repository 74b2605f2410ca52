namespace Fenholt.Units;

/// <summary>Whoever stands still does not let anybody hack away behind his back: he turns to the nearest foe, unless he can strike one already.</summary>
public sealed class TurnsToFoe : Component
{
    const float SecondsBetweenLooks = 0.4f;

    /// <summary>Who hurts him is no further away, and whom he hears behind him himself.</summary>
    public float reach = 5, earshot = 3;

    Player _hero = null!;

    protected override void OnCreated() => _hero = Require<Player>();
    protected override void OnFirstRun() => Repeat(SecondsBetweenLooks, SecondsBetweenLooks, () => TurnTo(earshot));

    public void Hurt() => TurnTo(reach);

    void TurnTo(float within)
    {
        if (_hero.movement.Direction != MovementDirection.Stand || _hero.danger is not { } danger || _hero.attack.HasTarget) return;
        var (nearest, best) = ((Collider?)null, within);
        foreach (var foe in danger.CollidedLayers)
        {
            if (foe.Get<BaseEntity>() is { Health: <= 0 }) continue;
            var distance = MathF.Abs(foe.Position.X - _hero.Position.X);
            if (distance < best) (nearest, best) = (foe, distance);
        }
        if (nearest is not null) _hero.movement.RotateTowards(nearest.Position);
    }
}
