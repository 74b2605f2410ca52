using Fenholt.Buildings;
using Fenholt.Characters.Units.Melee.States;
using Fenholt.Level;

namespace Fenholt.Characters.Units.Melee.Monks.States;

/// <summary>Goes to the vampire to which it has been sent.</summary>
public sealed class MonkIdleState : MeleeIdleState
{
    public MonkKillState killState = null!;

    public override State? RunCurrentState() =>
        IsFree && recruit.interactionZone is KillVampireInteractionZone vampire && spot.Holds(vampire)
            ? TrySetWork(vampire, killState, this)
            : base.RunCurrentState();
}
