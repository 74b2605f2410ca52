namespace Fenholt.Units;

/// <summary>Burns whoever comes near the hero, as long as he does not go away.</summary>
public sealed class FlamethrowerAttackInGroupState : FlamethrowerState
{
    public FlameJet jet = null!;
    public State _sightInGroupState = null!;
    public float _maxFearDistance = 15;

    public override void RunOnStart() => jet.Open();

    public override State? RunCurrentState()
    {
        if (pyro.Occupied || pyro.recruitmentSystem is not { } squad) return idleState;
        var way = squad.PlayerMovement.Position - pyro.Position;
        if (_fuelContainer.Empty || new Vector2(way.X, way.Y).Length() >= _maxFearDistance) return Rejoin();
        if (spot.Get<IBurnable>(out var target))
        {
            Face(target);
            jet.Burn();
            return this;
        }
        return _sightSpot.Contains<IBurnable>() ? _sightInGroupState : Rejoin();
    }

    public override void RunOnExit() => jet.Close();
}
