namespace Fenholt.Story;

/// <summary>The first time, it is explained at the wall what happens there.</summary>
public sealed class TutorialLeftBarricadeRepairState : TutorialRepairState
{
    bool _isExplained;

    protected override void GoOn()
    {
        if (_isExplained) PointToRepairButton();
        else DistanceTracker.Activate(Explain, static () => { }, barricade.Transform);
    }

    void Explain()
    {
        _isExplained = true;
        DistanceTracker.Deactivate();
        ShowBarricade();
        Say(1);
    }
}
