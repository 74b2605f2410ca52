namespace Fenholt.Units;

/// <summary>Sends released units without work to the bonfire.</summary>
public sealed class GoesToFire : Component
{
    /// <summary>Seconds that a released unit waits first.</summary>
    const float WaitsForHero = 12;

    public required UnitObject unit;

    protected override void OnCreated() => unit.OnEmptyDestination.Bind(() => Delay(WaitsForHero, Rest));

    /// <summary>In a continued day, idle pigs are already at their places, so no arrival starts the wait.</summary>
    protected override void OnFirstRun() => Delay(WaitsForHero, () =>
    {
        if (unit is { Enabled: true, stateData.isBusy: false }) Rest();
    });

    void Rest()
    {
        if (unit.Health > 0 && Object.Scene!.Find<Bonfire>() is { IsBonfireLit: true } fire) fire.WarmRecruit(unit);
    }
}
