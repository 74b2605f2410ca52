/*
 * Switches the player's spot off and, once the pig is bought out, lets the controller disable the
 * state manager, the pig and the spot.
 */
namespace Fenholt.Places;

/// <summary>The pig has left its stump for good.</summary>
public sealed class InactiveState : State
{
    public required PigStumpEventController controller;
    public required SceneObject playerSpot;

    public override void RunOnStart() => playerSpot.SetActive(false);
    public override void RunOnExit() => playerSpot.SetActive(true);

    public override State? RunCurrentState()
    {
        if (controller.PigBoughtOut) controller.DisableEvent();
        return this;
    }
}
