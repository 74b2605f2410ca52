/*
 * Waits until the monk stands still, declares the vampire in his work zone dead, and lets Kill
 * place him and play both animations a moment later. The monk stays in this state until the time
 * in _killsUntil. Stop undoes the changes to his collider and animation when the work ends, also
 * by death.
 */
namespace Fenholt.Units;

/// <summary>Kills a vampire that lies on the ground. Enemies cannot interrupt the monk.</summary>
public sealed class MonkKillState : WorkState
{
    const float TimeToKill = 5.25f;
    const float FirstWord = 0.25f;

    public Collider monkCollider = null!;
    public required MonkAnimationController monkAnimator;

    KillVampireInteractionZone? _killZone;
    double _killsUntil;

    public override void RunOnStart()
    {
        base.RunOnStart();
        monkCollider.Enabled = false;
        _killZone = recruit.WorkZone as KillVampireInteractionZone;
        _killsUntil = 0;
    }

    public override State? RunCurrentState()
    {
        // Zero means that the kill has not begun. Begun at 30.0, it lasts until 35.25. This test
        // must precede the zone check, because the kill itself disables the zone.
        if (_killsUntil > 0) return World.Time.Now < _killsUntil ? this : idleState;
        if (!Stands) return this;
        // The vampire may be dead or awake by now.
        if (_killZone is not { IsActiveAndEnabled: true }) return idleState;
        _killZone.Enabled = false;
        _killZone.Vampire.SetVampireState(VampireState.Dead);
        _killsUntil = World.Time.Now + TimeToKill;
        Delay(FirstWord, Kill);
        return this;
    }

    protected override void Stop()
    {
        monkAnimator.UnKillVampire();
        recruit.Movement.SetDefaultZ();
        // Stop also runs when the monk dies, and then his collider has to stay off.
        monkCollider.Enabled = recruit.Health > 0;
        base.Stop();
    }

    void Kill()
    {
        var place = _killZone!.stayPoints[0].Position;
        recruit.Movement.Position = recruit.Position with { X = place.X, Z = place.Z };
        recruit.Movement.RotateTowards(_killZone.Vampire.Position);
        _killZone.vampireAnimator.DieOfMonk();
        monkAnimator.KillVampire();
    }
}
