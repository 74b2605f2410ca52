/*
 * Guides the player through building a workshop and then manning it. OnEnterState picks the part
 * that fits the progress and keeps it in _next, which OnNextButtonClicked runs. Step holds that
 * progress, so a later entry resumes: 1 once building was asked for, 2 once a worker is being led
 * there. In between, the workshop's own events drive the lesson: BuyForGems follows its
 * construction, and ViewLastFrame ends the lesson when its production state changes.
 */
namespace Fenholt.Story;

/// <summary>Lets the player build the archery and send a woodcutter to work there.</summary>
public sealed class BuildArcherWorkshopState : TutorialWithPigs
{
    const float UntilNextTry = 2;

    public required ProductionBase archerWorkshop;
    public required Pseudo3DButton buildButton;
    public required Pseudo3DButton buyButton;
    public required BlinkSpriteAnimation blinkArcherWorkShopSprite;
    public required SpriteToBlink buildToBlink;
    public required SpriteToBlink buyToBlink;

    readonly TutorialMasker _tutorialMasker = new();
    Action? _next;

    public override void OnEnterState()
    {
        if (archerWorkshop.IsActive)
        {
            manager.SetNewState(null);
            return;
        }
        // Comes before the listeners are added, so the retries every 2 seconds do not add them
        // twice.
        if (IsInFight)
        {
            Delay(UntilNextTry, () =>
            {
                if (IsCurrent) OnEnterState();
            });
            return;
        }
        archerWorkshop.onStateChanged.AddListener(BuyForGems);
        archerWorkshop.onProdStateChange += ViewLastFrame;
        // Nothing to show yet. BuyForGems is already listening and goes on when the state changes.
        if (archerWorkshop.state == Building.State.InConstruction) return;
        base.OnEnterState();
        // For example, Step 1 with a workshop at level 1 skips building and asks for a worker.
        _next = Step > 1 ? LeadInside : archerWorkshop.level > 0 ? SendWorkerToWorkshop : BuildArcher;
        if (Step > 0) OnNextButtonClicked();
    }

    public override void OnNextButtonClicked()
    {
        // Cleared before the call, because the next part may set its own _next, as
        // SendWorkerToWorkshop does. Clearing it afterwards would lose that.
        var next = _next;
        _next = null;
        CloseFrame();
        _tutorialMasker.ResetView();
        next?.Invoke();
    }

    public override void OnExitState()
    {
        base.OnExitState();
        _tutorialMasker.ResetView();
        buildToBlink.StopBlinking();
        buyToBlink.StopBlinking();
        blinkArcherWorkShopSprite.Object.SetActive(false);
        archerWorkshop.onStateChanged.RemoveListener(BuyForGems);
        archerWorkshop.onProdStateChange -= ViewLastFrame;
    }

    void BuildArcher()
    {
        Step = 1;
        if (archerWorkshop.state != Building.State.NotConstructed) return;
        buildToBlink.StartInfinityBlinking(true);
        ActivateFollower(buildButton.Transform, isButtonPosition: true);
        // Ends the lesson if the purse cannot pay while the workshop is still unbuilt.
        StartRoutine(EndWithoutCoins(archerWorkshop));
    }

    void BuyForGems(Building.State state)
    {
        buildToBlink.StopBlinking();
        buyToBlink.StopBlinking();
        if (state == Building.State.InConstruction)
        {
            buyToBlink.StartInfinityBlinking(true);
            ActivateFollower(buyButton.Transform, isButtonPosition: true);
        }
        else if (state == Building.State.Idle) SendWorkerToWorkshop();
    }

    void SendWorkerToWorkshop()
    {
        // From here on the worker matters, and later state changes must not start this text again.
        archerWorkshop.onStateChanged.RemoveListener(BuyForGems);
        follower?.Object.SetActive(false);
        blinkArcherWorkShopSprite.Object.SetActive(true);
        _tutorialMasker.sprites = [archerWorkshop.Object];
        _tutorialMasker.ViewMask();
        Say(1);
        _next = LeadInside;
    }

    void LeadInside()
    {
        Step = 2;
        StartRoutine(LeadToWork(archerWorkshop.Transform, call: 0, send: 1));
    }

    void ViewLastFrame(bool works)
    {
        // A worker from an earlier day returns to his work just after the level has started.
        if (Step == 0)
        {
            manager.SetNewState(null);
            return;
        }
        // Runs the exit steps while the lesson is still current, so that highlights and listeners
        // are gone before the last text. The lesson itself ends through _next.
        OnExitState();
        Say(2);
        _next = () => manager.SetNewState(null);
    }
}
