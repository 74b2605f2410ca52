namespace Fenholt.Story;

public sealed class TutorialRightBarricadeRepairState : TutorialRepairState
{
    protected override void GoOn() => PointToRepairButton();
}
