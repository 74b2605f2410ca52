namespace Fenholt.Buildings;

/// <summary>Travellers buy a bow now and then while a worker sells. The last bow is kept for recruits.</summary>
public sealed class BowTrade : Component
{
    const int KeptForRecruits = 1;

    public required Treasure purse;
    public float secondsPerBow;
    public int coinsPerBow;

    InstrumentsForUnitsAccessor? _stock;
    float _passed;

    [Inject]
    void Construct(UserDataAccessService userData) => _stock = userData.CurrentMap?.intstruments_for_units;

    /// <summary>Called every frame while a worker sells.</summary>
    public void Sell(float seconds)
    {
        if (_stock is null || _stock.GetResourceAmount(InstrumentForUnit.Bow) <= KeptForRecruits) return;
        _passed += seconds;
        if (_passed < secondsPerBow) return;
        _passed = 0;
        _stock.RemoveInstrumentAmount(InstrumentForUnit.Bow, 1);
        purse.Pour(coinsPerBow);
    }
}
