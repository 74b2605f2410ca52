/*
 * Keeps the jet open from entry to exit and, in each frame, turns to a target and burns it unless
 * the fight beside the hero has to end.
 */
namespace Fenholt.Units;

/// <summary>Burns enemies near the hero, until he is too far away.</summary>
public sealed class FlamethrowerAttackInGroupState : FlamethrowerState
{
    public required FlameJet jet;
    public State _sightInGroupState = null!;

    public override void RunOnStart() => jet.Open();

    public override State? RunCurrentState()
    {
        // Used only for the log; distance is what remains when neither other cause holds.
        var reason = pyro.Occupied ? "Pyroman occupied" : _fuelContainer.Empty ? "Pyroman has empty fuel container" : "Pyroman far from player";
        if (EndBesideHero(canFight: !_fuelContainer.Empty) is { } end)
        {
            Log.Info(reason);
            return end;
        }
        if (!spot.Get<IBurnable>(out var target)) return _sightSpot.Contains<IBurnable>() ? _sightInGroupState : Rejoin();
        Face(target);
        jet.Burn();
        return this;
    }

    public override void RunOnExit() => jet.Close();
}
