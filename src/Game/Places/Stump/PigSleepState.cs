namespace Fenholt.Places;

public sealed class PigSleepState : State
{
    public State pigOutsideState = null!;
    public PigStumpEventController controller = null!;

    public override void RunOnStart() => controller.EnableEyes(false);
    public override State? RunCurrentState() => controller.IsSleepingTime ? this : pigOutsideState;
}
