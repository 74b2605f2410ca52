/*
 * Keeps the eyes hidden until the phase is Day again, then lets the pig out.
 */
namespace Fenholt.Places;

public sealed class PigSleepState : State
{
    public required State pigOutsideState;
    public required PigStumpEventController controller;

    public override void RunOnStart() => controller.EnableEyes(false);
    public override State? RunCurrentState() => controller.IsSleepingTime ? this : pigOutsideState;
}
