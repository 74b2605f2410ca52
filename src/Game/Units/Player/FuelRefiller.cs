namespace Fenholt.Units;

/// <summary>Fills up a flamethrower beside the hero: the emptiest, or the nearest of equals.</summary>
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

    /// <summary>None while nobody in reach needs fuel.</summary>
    public Flamethrower_FuelContainer? FindTank()
    {
        if (!_refillRange.GetAllSortedByDist<Flamethrower_FuelContainer>(out var tanks, Position)) return null;
        return tanks.Where(static tank => !tank.Reloading && tank.CurrentFuel < tank.Capacity).MinBy(static tank => tank.CurrentFuel);
    }
}
