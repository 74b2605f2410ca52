/*
 * Hides the pig and offers it for sale until it is bought out, sleeping time begins or the spot is
 * empty.
 */
namespace Fenholt.Places;

/// <summary>Hides in the stump while the hero is near. Meanwhile the player can buy the pig.</summary>
public sealed class PigInsideState : State
{
    public required RecruitPig pig;
    public required LightWeightSpotRange playerSpot;
    public State pigOutsideState = null!;
    public State pigSleepState = null!;
    public State inactiveState = null!;
    public required BuyFunc buyFunc;
    public required PigStumpEventController controller;

    public override void RunOnStart()
    {
        pig.SetDestination(Position);
        controller.EnableHiding();
        buyFunc.Object.SetActive(true);
    }

    public override State? RunCurrentState()
    {
        // Has to come before IsPaid, which stays true after the payment and would hold the state
        // here forever.
        if (controller.PigBoughtOut) return inactiveState;
        // Between payment and leap neither nightfall nor an empty spot may end the state.
        if (controller.IsPaid) return this;
        if (controller.IsSleepingTime) return pigSleepState;
        return playerSpot.CollidedWithObstacle ? this : pigOutsideState;
    }

    public override void RunOnExit()
    {
        controller.EnableEyes(false);
        buyFunc.Object.SetActive(false);
    }
}
