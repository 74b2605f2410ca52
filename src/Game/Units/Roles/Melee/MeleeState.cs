namespace Fenholt.Units;

/// <summary>What a unit with a hand weapon does while it does not rest. Nothing of it is saved.</summary>
public abstract class MeleeState : State
{
    public MeleeIdleState idleState = null!;
    public UnitObject recruit = null!;
    public MeleeAnimationController animController = null!;

    /// <summary>As far as its weapon goes.</summary>
    public SpotRange attackSpotRange = null!;
    public SpotRange sightSpotRange = null!;

    public override void Init(IReadOnlyList<object?>? arguments) { }
}
