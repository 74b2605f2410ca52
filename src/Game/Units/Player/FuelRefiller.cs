namespace Fenholt.Units;

/// <summary>Refills the emptiest flamethrower near the hero, or the nearest one if several are equally empty.</summary>
public sealed class FuelRefiller : Component
{
    public required PlayerAnimatorController _playerAnim;
    public required ExpendableItem _refillers;

    LightWeightSpotRange _refillRange = null!;

    protected override void OnCreated() => _refillRange = Require<LightWeightSpotRange>();
    protected override void OnEnabled() => _refillers.onUse += TryRefill;
    protected override void OnDisabled() => _refillers.onUse -= TryRefill;

    public void TryRefill()
    {
        _playerAnim.HandUp();
        FindTank()?.RefillFuel();
    }

    /// <summary>Null if no flamethrower in reach needs fuel.</summary>
    public Flamethrower_FuelContainer? FindTank()
    {
        if (!_refillRange.GetAllSortedByDist<Flamethrower_FuelContainer>(out var tanks, Position)) return null;
        return tanks.Where(static tank => !tank.Reloading && tank.CurrentFuel < tank.Capacity).MinBy(static tank => tank.CurrentFuel);
    }
}
