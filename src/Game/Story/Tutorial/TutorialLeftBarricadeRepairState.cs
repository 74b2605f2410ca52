namespace Fenholt.Story;

/// <summary>The first time, it is explained at the wall what happens there.</summary>
public sealed class TutorialLeftBarricadeRepairState : TutorialRepairState
{
    bool _isExplained;

    public override void OnNextButtonClicked()
    {
        if (_isExplained) PointToRepairButton();
        else base.OnNextButtonClicked();
    }

    protected override void Arrive()
    {
        _isExplained = true;
        Stay();
        Say(1);
    }
}
