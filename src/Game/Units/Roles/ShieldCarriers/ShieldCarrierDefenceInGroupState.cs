namespace Fenholt.Units;

/// <summary>Keeps enemies from the hero, as long as he does not leave it alone.</summary>
public sealed class ShieldCarrierDefenceInGroupState : ShieldCarrierState
{
    public ShieldCarrierSearchForDefenceState _searchState = null!;
    public required SpotRange _closeSpot;
    public required Shield _shield;

    public override State? RunCurrentState()
    {
        if (EndBesideHero(canFight: shieldCarrier.HasShield) is { } end) return end;
        if (!_closeSpot.Get<Enemy>(out var enemy)) return _searchState;
        shieldCarrier.ClearDestination();
        Face(enemy);
        _shield.ActivateShield(true);
        return this;
    }

    public override void RunOnExit() => _shield.ActivateShield(false);
}
