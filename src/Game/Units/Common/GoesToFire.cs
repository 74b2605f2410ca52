namespace Fenholt.Units;

/// <summary>Sends a unit that has been released and has no work to the bonfire.</summary>
public sealed class GoesToFire : Component
{
    /// <summary>Seconds of waiting first, in which the hero may call the unit again.</summary>
    const float WaitsForHero = 12;

    public required UnitObject unit;

    protected override void OnCreated() => unit.OnEmptyDestination.Bind(() => Delay(WaitsForHero, Rest));

    void Rest()
    {
        if (unit.Health > 0 && Object.Scene!.Find<Bonfire>() is { IsBonfireLit: true } fire) fire.WarmRecruit(unit);
    }
}
