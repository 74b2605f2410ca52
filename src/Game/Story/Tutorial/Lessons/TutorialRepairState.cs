namespace Fenholt.Story;

/// <summary>
/// Leads to a wall and shows how to send a pig to repair it. Then the lesson is completed, but not if the wall is repaired before the player has sent
/// a pig. The first part of its line sends him to the wall, the last one is for a destroyed wall, and the parts between them are shown at the wall.
/// </summary>
public abstract class TutorialRepairState : TutorialWithPigs
{
    const float SecondsToWatchHim = 2.5f;

    /// <summary>The fraction of health that an undamaged wall loses, so that there is visible damage to repair.</summary>
    const float Marks = 0.35f;

    /// <summary>Includes the zones of the wall and the line behind it, but not the tower beside it.</summary>
    const float AtWall = 2.5f;

    public required BuildingBarricade barricade;
    public TutorialState? nextState;

    readonly TutorialMasker _tutorialMasker = new();
    TutorialDistanceTracker _distanceTracker = null!;

    protected override bool IsUnderWay => Step > Told && pigsRoot.GetAllBelow<WoodCutterObject>().Exists(IsSentHere);

    /// <summary>The step in which the player has read everything. In the next one he has sent a pig.</summary>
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

    /// <summary>The lesson about the other wall has to wait until the hero has reached this one.</summary>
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
        // From further away the pig would be sent to another work zone.
        while (!HasCompany || !IsNear(barricade.Transform)) yield return Wait.Seconds(BetweenLooks);
        StopAllRoutines();
        // Pigs beside the wall may have repaired it before the hero came.
        if (!LiesInRuins) LeaveMarks();
        SayOfBarricade(Step);
    }

    void SayOfBarricade(int entry)
    {
        ShowBarricade();
        Say(entry);
    }

    /// <summary>Highlights the wall with its panel.</summary>
    void ShowBarricade()
    {
        _tutorialMasker.sprites = [barricade.Object];
        _tutorialMasker.ViewMask();
        ActivateFollower(barricade.Transform, isButtonPosition: true);
    }

    /// <summary>Damages an undamaged wall, so that there is something to repair.</summary>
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
        // A player who sends the pig here does not need the explanation. A destroyed wall has to be paid first.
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
        // Other pigs may have finished the repair.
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
