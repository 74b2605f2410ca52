namespace Fenholt.Units;

/// <summary>Whoever is let go and finds nothing to do sits down by the fire.</summary>
public sealed class GoesToFire : Component
{
    public UnitObject unit = null!;

    protected override void OnCreated() => unit.OnEmptyDestination.Bind(Rest);

    void Rest()
    {
        if (Object.Scene!.Find<Bonfire>() is { IsBonfireLit: true } fire) fire.WarmRecruit(unit);
    }
}
