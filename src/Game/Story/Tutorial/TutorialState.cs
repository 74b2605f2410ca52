namespace Fenholt.Story;

/// <summary>
/// One lesson. It shows its text in the common frame and whatever else helps, and hands over to the next one.
/// The first part of its line is the text with which it begins.
/// </summary>
public abstract class TutorialState : Component, ITutorialState
{
    public ConversationLine tutorialText = null!;
    public Vector2 framePosition;

    /// <summary>What it adds to the screen shows below this.</summary>
    public SceneObject? stateObject;
    public PointerFollower? follower;
    public bool needNextButton = true;
    public bool raycastBlocked = true;
    public List<TutorialStage> tutorialStages = [];

    protected TutorialManager manager { get; private set; } = null!;
    protected TutorialUIElements UIElements { get; private set; } = null!;
    protected bool IsCurrent => manager?.CurrentState == this;
    public int currentDayID { get; set; }

    /// <summary>How far it has come, as it counts itself. 0: the player has not read its first words. Whoever comes back to it goes on there.</summary>
    public int Step { get; set; }

    public virtual void Init(TutorialManager manager, TutorialUIElements UIElements) => (this.manager, this.UIElements) = (manager, UIElements);

    public virtual void OnEnterState()
    {
        stateObject?.SetActive(true);
        UIElements.SetFrameAnchorPosition(framePosition);
        if (Step == 0) Say(0);
    }

    public virtual void OnNextButtonClicked() { }

    public virtual void OnExitState()
    {
        StopAllRoutines();
        foreach (var stage in tutorialStages) stage.Hide();
        stateObject?.SetActive(false);
        follower?.Object.SetActive(false);
        CloseFrame();
    }

    /// <summary>Nobody may stay on the screen, least of all on one that outlives this scene.</summary>
    protected override void OnDestroyed()
    {
        foreach (var stage in tutorialStages) stage.Hide();
    }

    /// <param name="entry">Of the parts of its line.</param>
    protected void Say(int entry)
    {
        UIElements.SetText(tutorialText.ConversationConfigurations[entry]);
        UIElements.SetActiveTutorialFrame(true, needNextButton, raycastBlocked);
        UIElements.EnableBackground(true);
        if (needNextButton) UIElements.NextButton.Select();
        manager.PlayAudio();
    }

    /// <summary>The player has read it; the lesson itself may go on.</summary>
    protected void CloseFrame()
    {
        UIElements.SetActiveTutorialFrame(false, false, false);
        UIElements.EnableBackground(false);
    }

    /// <param name="number">-1: none.</param>
    protected void ActiveStage(int number)
    {
        for (var i = 0; i < tutorialStages.Count; i++)
            if (i != number)
                tutorialStages[i].Hide();
        if (number < 0) return;
        UIElements.SetFrameAnchorPosition(tutorialStages[number].framePosition ?? framePosition);
        tutorialStages[number].Active(Object);
    }

    protected void ActivateFollower(Transform target, bool isButtonPosition = false)
    {
        if (follower is null) return;
        (follower.target, follower.isButtonPosition) = (target, isButtonPosition);
        follower.Object.SetActive(true);
    }
}
