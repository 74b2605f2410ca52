namespace Fenholt.Units;

/// <summary>Whoever is let go and finds nothing to do sits down by the fire.</summary>
public sealed class GoesToFire : Component
{
    /// <summary>Seconds in which the hero may still want it where it stands.</summary>
    const float WaitsForHero = 12;

    public required UnitObject unit;

    protected override void OnCreated() => unit.OnEmptyDestination.Bind(() => Delay(WaitsForHero, Rest));

    void Rest()
    {
        if (unit.Health > 0 && Object.Scene!.Find<Bonfire>() is { IsBonfireLit: true } fire) fire.WarmRecruit(unit);
    }
}
