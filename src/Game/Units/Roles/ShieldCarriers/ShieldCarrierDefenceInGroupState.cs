namespace Fenholt.Units;

/// <summary>Keeps enemies from the hero, as long as he does not leave it alone.</summary>
public sealed class ShieldCarrierDefenceInGroupState : ShieldCarrierState
{
    public ShieldCarrierSearchForDefenceState _searchState = null!;
    public SpotRange _closeSpot = null!;
    public Shield _shield = null!;
    public float _maxFearDistance = 15;

    public override State? RunCurrentState()
    {
        if (shieldCarrier.Occupied || shieldCarrier.recruitmentSystem is not { } squad) return idleState;
        if (!shieldCarrier.HasShield || !IsNear(squad)) return Rejoin();
        if (!_closeSpot.Get<Enemy>(out var enemy)) return _searchState;
        shieldCarrier.ClearDestination();
        Face(enemy);
        _shield.ActivateShield(true);
        return this;
    }

    public override void RunOnExit() => _shield.ActivateShield(false);

    bool IsNear(RecruitmentSystem squad)
    {
        var way = squad.PlayerMovement.Position - shieldCarrier.Position;
        return new Vector2(way.X, way.Y).Length() < _maxFearDistance;
    }
}
