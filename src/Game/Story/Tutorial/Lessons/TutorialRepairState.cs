namespace Fenholt.Story;

/// <summary>
/// Leads to a wall and shows how a pig is sent to mend it. With that, the day has been taught, but not while
/// others mend the wall and the player has sent nobody. The last part of its line is for a wall that has fallen.
/// </summary>
public abstract class TutorialRepairState : TutorialWithPigs
{
    const float Scratch = 10, SecondsToWatchHim = 2.5f;

    public required BuildingBarricade barricade;
    public TutorialState? nextState;

    readonly TutorialMasker _tutorialMasker = new();
    Routine? _leading;
    DelayedCall? _watching;
    bool _hasSent;

    protected TutorialDistanceTracker DistanceTracker { get; private set; } = null!;
    bool LiesInRuins => barricade.state == Building.State.Destroyed;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        DistanceTracker = new(this, recruitmentSystem.Transform);
    }

    public override void OnEnterState()
    {
        if (!barricade.barricadeActive && !LiesInRuins)
        {
            Complete();
            return;
        }
        base.OnEnterState();
        ShowBarricade();
        if (LiesInRuins) Say(tutorialText.ConversationConfigurations.Count - 1);
        else LeaveMarks();
    }

    public override void OnNextButtonClicked()
    {
        CloseFrame();
        _tutorialMasker.ResetView();
        if (!LiesInRuins)
        {
            GoOn();
            return;
        }
        manager.Saves.SaveCompleteStateByDay(currentDayID);
        // Nobody sends him to another wall while he is on his way to this one.
        DistanceTracker.Activate(Complete, static () => { }, barricade.Transform);
    }

    public override void OnExitState()
    {
        base.OnExitState();
        _tutorialMasker.ResetView();
        barricade.integrity.onHealthChange -= RepairDone;
        recruitmentSystem.OnRecruitReleased -= Sent;
    }

    protected abstract void GoOn();

    /// <summary>With its panel, above the dimming.</summary>
    protected void ShowBarricade()
    {
        _tutorialMasker.sprites = [barricade.Object];
        _tutorialMasker.ViewMask();
        ActivateFollower(barricade.Transform, isButtonPosition: true);
    }

    protected void PointToRepairButton()
    {
        LeaveMarks();
        barricade.integrity.onHealthChange += RepairDone;
        recruitmentSystem.OnRecruitReleased += Sent;
        Lead();
    }

    /// <summary>There has to be something to mend.</summary>
    void LeaveMarks()
    {
        if (barricade.integrity.hpPercent >= 1) barricade.ReceiveDamage(Scratch, DamageType.Natural);
    }

    void Lead() => _leading = StartRoutine(LeadToWork(barricade.Transform, call: 0, send: 1));

    void RepairDone(float fraction, float change)
    {
        if (fraction >= 1 && _hasSent) Complete();
    }

    void Sent(UnitObject pig)
    {
        _hasSent = true;
        _leading?.Stop();
        ActiveStage(-1);
        Watch();
    }

    /// <summary>As long as the wall gets better, nothing more is asked for.</summary>
    void Watch()
    {
        _watching?.Cancel();
        var before = barricade.integrity.hpPercent;
        _watching = Delay(SecondsToWatchHim, () =>
        {
            if (!IsCurrent) return;
            if (barricade.integrity.hpPercent >= 1) Complete();
            else if (barricade.integrity.hpPercent > before) Watch();
            else Lead();
        });
    }

    void Complete()
    {
        manager.Saves.SaveCompleteStateByDay(currentDayID);
        manager.SetNewState(nextState);
    }
}
