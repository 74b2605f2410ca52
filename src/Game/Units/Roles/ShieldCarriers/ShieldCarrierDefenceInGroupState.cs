/*
 * Stops the carrier, turns it to an enemy in close range and raises the shield. When close range
 * is empty it hands over to the search state, which returns here once an enemy is close.
 */
namespace Fenholt.Units;

/// <summary>Blocks enemies near the hero, until he is too far away.</summary>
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

    /// <summary>
    /// Lowers the shield whichever way the state ends.
    /// </summary>
    public override void RunOnExit() => _shield.ActivateShield(false);
}
