/*
 * Leads the player from fetching a woodcutter, through paying for the wall, to bringing him to the
 * site and an offer to finish with gems. Each part that shows a text may leave its successor in
 * _next, which OnNextButtonClicked runs; the wall's state, its level and its build zone move the
 * lesson on as well. Step is 1 while a woodcutter is wanted and 2 from the building part on, so a
 * later entry resumes there. A change of level completes the lesson from any part.
 */
namespace Fenholt.Story;

/// <summary>Lets the player build an outer wall with a woodcutter, and finish it with gems if he likes.</summary>
public sealed class SettlementExpansionState : TutorialWithPigs
{
    const float SecondsToGems = 5;

    public required BuildingBarricade barricade;
    public required Pseudo3DButton buildButtonBarricade;
    public required Pseudo3DButton finishForGemsButtonBarricade;
    public required SpriteToBlink buildToBlink;
    public required SpriteToBlink buyToBlink;
    public TutorialState? nextState;

    readonly TutorialMasker _masker = new();
    UnitObject? _recruit;
    Action? _next;

    public override void OnEnterState()
    {
        // A destroyed wall is more important. The elder asks the player to rebuild it.
        if (Object.Scene!.FindAll<BuildingBarricade>().Exists(static wall => wall.state == Building.State.Destroyed))
        {
            manager.SetNewState(null);
            return;
        }
        // The wall already stands, so the lesson counts as done and hands over to nextState.
        if (barricade.level > 0)
        {
            GoToNextState();
            return;
        }
        base.OnEnterState();
        (manager as GameSceneTutorlalManager)?.ResetPlayerPosition();
        barricade.onLevelChanged.AddListener(AfterUpgradeBarricade);
        barricade.onStateChanged.AddListener(AfterBuildBarricade);
        _recruit = GetNearestWoodCutter();
        // Fetching is skipped if a woodcutter already follows the hero or none exists. For
        // example, Step 1 with a woodcutter now in the squad goes straight to BuildBarricade.
        _next = Step > 1 || HasCompany || _recruit is null ? BuildBarricade : TakeWoodCutter;
        if (Step > 0) OnNextButtonClicked();
    }

    public override void OnNextButtonClicked()
    {
        // Taken and cleared first, because TakeWoodCutter sets a new _next while it runs.
        var next = _next;
        _next = null;
        CloseFrame();
        _masker.ResetView();
        next?.Invoke();
    }

    public override void OnExitState()
    {
        base.OnExitState();
        _masker.ResetView();
        buildToBlink.StopBlinking();
        buyToBlink.StopBlinking();
        barricade.onLevelChanged.RemoveListener(AfterUpgradeBarricade);
        barricade.onStateChanged.RemoveListener(AfterBuildBarricade);
        // The lesson can end while there is no build zone.
        if (barricade.upgradesModule.buildZone is { } zone) zone.OnAddRecruit -= BuildForGemsFrame;
    }

    void TakeWoodCutter()
    {
        // _recruit is not null here, because OnEnterState chooses this part only after finding
        // one.
        Step = 1;
        _masker.sprites = [_recruit!.Object];
        _masker.ViewMask();
        Say(1);
        _next = BuildBarricade;
    }

    void BuildBarricade()
    {
        Step = 2;
        // Saved before the wall is built, and again in GoToNextState.
        manager.Saves.SaveCompleteStateByDay(currentDayID);
        // Construction has already begun, so there is nothing to pay and only the worker is
        // missing.
        if (barricade.state != Building.State.NotConstructed)
        {
            BringWoodCutter();
            return;
        }
        buildToBlink.StartInfinityBlinking(true);
        ActivateFollower(buildButtonBarricade.Transform, isButtonPosition: true);
        StartRoutine(ComeToBarricade());
        StartRoutine(EndWithoutCoins(barricade));
    }

    IEnumerator<Wait> ComeToBarricade()
    {
        // The text waits until the hero is there, because at other signs the same key would buy something else.
        while (!buildButtonBarricade.IsReady) yield return Wait.Seconds(BetweenLooks);
        Say(2);
    }

    void AfterBuildBarricade(Building.State state)
    {
        if (state != Building.State.InConstruction) return;
        // Ends both routines of BuildBarricade. Otherwise text 2 could still appear over text 3.
        StopAllRoutines();
        buildToBlink.StopBlinking();
        _masker.ResetView();
        follower?.Object.SetActive(false);
        _masker.sprites = [barricade.Object, barricade.upgradesModule.buildZone!.Object];
        _masker.ViewMask();
        Say(3);
        _next = BringWoodCutter;
    }

    void BringWoodCutter()
    {
        var site = barricade.upgradesModule.buildZone!;
        // Added before the check, so that both cases end in BuildForGemsFrame, which removes it
        // again.
        site.OnAddRecruit += BuildForGemsFrame;
        if (site.RecruitsOnSpot > 0) BuildForGemsFrame();
        else StartRoutine(LeadToWork(barricade.Transform, call: 0, send: 1));
    }

    void BuildForGemsFrame()
    {
        // One worker is enough. A second one must not start the offer anew.
        barricade.upgradesModule.buildZone!.OnAddRecruit -= BuildForGemsFrame;
        // LeadToWork sets the stage and the arrow again every 0.25 seconds, so it has to stop
        // before they are hidden.
        StopAllRoutines();
        ActiveStage(-1);
        follower?.Object.SetActive(false);
        StartRoutine(OfferGems());
    }

    IEnumerator<Wait> OfferGems()
    {
        yield return Wait.Seconds(SecondsToGems);
        buyToBlink.StartInfinityBlinking(true);
        _masker.sprites = [finishForGemsButtonBarricade.Object];
        _masker.ViewMask();
        // Leaves _next empty, so the button only closes this text. The lesson goes on until the
        // wall's level changes.
        Say(4);
    }

    void AfterUpgradeBarricade(int level) => GoToNextState();

    void GoToNextState()
    {
        manager.Saves.SaveCompleteStateByDay(currentDayID);
        manager.SetNewState(nextState);
    }
}
