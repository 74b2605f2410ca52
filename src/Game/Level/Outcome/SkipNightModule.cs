namespace Fenholt.Level;

/// <summary>Lets the player speed up the day until nightfall, once. If a wall is missing, it asks first.</summary>
public sealed class SkipNightModule : Component
{
    const float FadeTime = 0.5f;

    public readonly SceneEvent onButtonsHidden = [];

    /// <summary>How many times faster the day passes.</summary>
    public float tick = 1;
    public Button? skipDay;

    /// <summary>Buttons that leave the level. They disappear together with <see cref="skipDay"/>.</summary>
    public Button[] returnToMap = [];

    /// <summary>Asks whether the night should come although a wall is missing.</summary>
    public TwoOptionsModal? question;

    DayNightCycle _cycle = null!;

    [Inject]
    public void Construct(DayNightCycle cycle) => _cycle = cycle;

    protected override void OnFirstRun()
    {
        question?.Init();
        skipDay?.onClick.AddListener(BringNight);
        DayNightCycle.onNight += NightStarted;
    }

    protected override void OnDestroyed() => DayNightCycle.onNight -= NightStarted;

    public void BringNight()
    {
        if (question is null || FindOpenWall() is not { } warning)
        {
            SpeedUp();
            return;
        }
        question.DisplayText(warning);
        World.Time.Hold(this);
        Action goOn = () => World.Time.Release(this);
        question.OpenModal(new TwoOptionsModalConfig().SetYesAction(goOn).SetNoAction(goOn + SpeedUp).SetCancelAction(goOn));
    }

    public void SpeedUp()
    {
        _cycle.ChangeTickRate(tick);
        HideButtons();
    }

    /// <summary>A warning if a wall is destroyed, or if no pig builds at its site.</summary>
    Phrase? FindOpenWall()
    {
        var walls = Object.Scene!.FindAll<BuildingBarricade>();
        if (walls.Exists(static wall => wall.state == Building.State.Destroyed)) return Phrase.Of("open-wall.ruin");
        return walls.Exists(static wall => wall.IsForgotten) ? Phrase.Of("open-wall.site") : null;
    }

    void NightStarted()
    {
        _cycle.ChangeTickRate(1);
        HideButtons();
    }

    void HideButtons()
    {
        Hide(skipDay);
        foreach (var button in returnToMap) Hide(button);
        onButtonsHidden.Invoke();
    }

    static void Hide(Button? button)
    {
        if (!button.Alive()) return;
        button.Interactable = false;
        var look = button.Get<CanvasGroup>() ?? button.Object.Add<CanvasGroup>();
        look.FadeTo(0, FadeTime).OnComplete(() => button.Object.SetActive(false));
    }
}
