namespace Fenholt.Story;

/// <summary>
/// Leads to a wall and shows how a pig is sent to mend it. With that, the day has been taught, but not while others mend the
/// wall and the player has sent nobody. The first part of its line sends him there, the last one is for a wall that has fallen,
/// and what stands between them is explained at the wall.
/// </summary>
public abstract class TutorialRepairState : TutorialWithPigs
{
    const float SecondsToWatchHim = 2.5f;

    /// <summary>The share of its strength that a whole wall loses: one sees the marks, and the pig at work.</summary>
    const float Marks = 0.35f;

    /// <summary>The zones of the wall and the line behind it, but not of the tower beside it.</summary>
    const float AtWall = 2.5f;

    public required BuildingBarricade barricade;
    public TutorialState? nextState;

    readonly TutorialMasker _tutorialMasker = new();
    TutorialDistanceTracker _distanceTracker = null!;

    protected override bool IsUnderWay => Step > Told && pigsRoot.GetAllBelow<WoodCutterObject>().Exists(IsSentHere);

    /// <summary>The step in which the player has read everything. In the next one he has sent somebody.</summary>
    int Told => tutorialText.ConversationConfigurations.Count - 1;
    bool LiesInRuins => barricade.state == Building.State.Destroyed;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        _distanceTracker = new(this, recruitmentSystem.Transform);
    }

    public override void OnEnterState()
    {
        if (!barricade.barricadeActive && !LiesInRuins)
        {
            Complete();
            return;
        }
        base.OnEnterState();
        barricade.integrity.onHealthChange += RepairDone;
        recruitmentSystem.OnRecruitReleased += Sent;
        if (!LiesInRuins) LeaveMarks();
        if (LiesInRuins && Step > Told) GoThere();
        else if (LiesInRuins) SayOfBarricade(Told);
        else if (Step > 0) GoOn();
        else ShowBarricade();
    }

    public override void OnNextButtonClicked()
    {
        CloseFrame();
        _tutorialMasker.ResetView();
        if (!LiesInRuins)
        {
            Step++;
            GoOn();
            return;
        }
        Step = Told + 1;
        manager.Saves.SaveCompleteStateByDay(currentDayID);
        GoThere();
    }

    /// <summary>Nobody sends him to another wall while he is on his way to this one.</summary>
    void GoThere() => _distanceTracker.Activate(Complete, static () => { }, barricade.Transform);

    public override void OnExitState()
    {
        base.OnExitState();
        _tutorialMasker.ResetView();
        barricade.integrity.onHealthChange -= RepairDone;
        recruitmentSystem.OnRecruitReleased -= Sent;
    }

    void GoOn()
    {
        StopAllRoutines();
        StartRoutine(LeadToWork(barricade.Transform, call: 0, send: Step < Told ? -1 : 1));
        if (Step < Told) StartRoutine(ComeToBarricade());
    }

    IEnumerator<Wait> ComeToBarricade()
    {
        // Whoever is sent from farther away finds other work.
        while (!HasCompany || !IsNear(barricade.Transform)) yield return Wait.Seconds(BetweenLooks);
        StopAllRoutines();
        SayOfBarricade(Step);
    }

    void SayOfBarricade(int entry)
    {
        ShowBarricade();
        Say(entry);
    }

    /// <summary>With its panel, above the dimming.</summary>
    void ShowBarricade()
    {
        _tutorialMasker.sprites = [barricade.Object];
        _tutorialMasker.ViewMask();
        ActivateFollower(barricade.Transform, isButtonPosition: true);
    }

    /// <summary>There has to be something to mend.</summary>
    void LeaveMarks()
    {
        if (barricade.integrity.hpPercent >= 1) barricade.ReceiveDamage(Marks * barricade.integrity.maxHp, DamageType.Natural);
    }

    void RepairDone(float fraction, float change)
    {
        if (fraction >= 1 && Step > Told) Complete();
    }

    void Sent(UnitObject pig)
    {
        // Whoever sends him here knows how, before anybody tells him. For a ruin it takes coins first.
        if (LiesInRuins || Step < Told && !IsSentHere(pig)) return;
        Step = Told + 1;
        CloseFrame();
        _tutorialMasker.ResetView();
        StopAllRoutines();
        ActiveStage(-1);
        follower?.Object.SetActive(false);
        StartRoutine(WatchHim());
    }

    IEnumerator<Wait> WatchHim()
    {
        yield return Wait.Seconds(SecondsToWatchHim);
        // Others may have been quicker.
        if (barricade.integrity.hpPercent >= 1) Complete();
        else GoOn();
    }

    bool IsSentHere(UnitObject pig) => pig.WorkZone is { } place && MathF.Abs(place.Position.X - barricade.Position.X) <= AtWall;

    void Complete()
    {
        manager.Saves.SaveCompleteStateByDay(currentDayID);
        manager.SetNewState(nextState);
    }
}
