namespace Fenholt.Units;

/// <summary>What a unit with a hand weapon does while it does not rest.</summary>
public abstract class MeleeState : FightState
{
    public MeleeAnimationController animController = null!;

    /// <summary>As far as its weapon goes.</summary>
    public SpotRange attackSpotRange = null!;
    public SpotRange sightSpotRange = null!;
}
