namespace Fenholt.Story;

public sealed class TutorialRightBarricadeRepairState : TutorialRepairState
{
    public override void OnNextButtonClicked()
    {
        base.OnNextButtonClicked();
        PointToRepairButton();
    }
}
