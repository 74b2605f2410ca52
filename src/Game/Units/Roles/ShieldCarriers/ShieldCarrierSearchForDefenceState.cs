/*
 * Leads the carrier to an enemy in sight, and passes to the defence state once an enemy is in
 * close range. With none in sight, the carrier rejoins.
 */
namespace Fenholt.Units;

/// <summary>Goes ahead of the hero to meet the enemy.</summary>
public sealed class ShieldCarrierSearchForDefenceState : ShieldCarrierState
{
    public required ShieldCarrierDefenceInGroupState _defenceInGroupState;
    public required SpotRange _sightSpot;
    public required SpotRange _closeSpot;

    public override State? RunCurrentState()
    {
        if (EndBesideHero(canFight: shieldCarrier.HasShield) is { } end) return end;
        if (!_sightSpot.Get<Enemy>(out var enemy)) return Rejoin();
        shieldCarrier.SetDestination(enemy.Transform);
        return _closeSpot.Contains<Enemy>() ? _defenceInGroupState : this;
    }
}
