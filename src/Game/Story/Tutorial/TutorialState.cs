namespace Fenholt.Story;

/// <summary>
/// One lesson. It shows its texts in the shared frame, adds other hints, and switches to the next lesson. The texts are the parts of <see
/// cref="tutorialText"/>, and the first one is shown at the start.
/// </summary>
public abstract class TutorialState : Component, ITutorialState
{
    public ConversationLine tutorialText = null!;
    public Vector2 framePosition;

    /// <summary>The parent of everything that it adds to the screen.</summary>
    public SceneObject? stateObject;
    public PointerFollower? follower;
    public bool needNextButton = true;
    public bool raycastBlocked = true;
    public List<TutorialStage> tutorialStages = [];

    protected TutorialManager manager { get; private set; } = null!;
    protected TutorialUIElements UIElements { get; private set; } = null!;
    protected bool IsCurrent => manager?.CurrentState == this;

    /// <summary>The button that the player has to press to continue, or null. Replaces "Next".</summary>
    protected virtual Button? WantedButton => null;

    public int currentDayID { get; set; }

    /// <summary>
    /// The progress of the lesson, in steps of its own. 0: the player has not read the first text. The value is saved, so that the lesson can
    /// continue.
    /// </summary>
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

    /// <summary>Hides the highlighted elements, because their screen may exist longer than this scene.</summary>
    protected override void OnDestroyed()
    {
        foreach (var stage in tutorialStages) stage.Hide();
    }

    /// <param name="entry">The index of a part of <see cref="tutorialText"/>.</param>
    protected void Say(int entry)
    {
        UIElements.SetText(tutorialText.ConversationConfigurations[entry]);
        var button = WantedButton ?? (needNextButton ? UIElements.NextButton : null);
        UIElements.SetActiveTutorialFrame(true, button == UIElements.NextButton, raycastBlocked);
        UIElements.EnableBackground(true);
        button?.Select();
        manager.PlayAudio();
    }

    /// <summary>Closes the text. The lesson itself may continue.</summary>
    protected void CloseFrame()
    {
        UIElements.SetActiveTutorialFrame(false, false, false);
        UIElements.EnableBackground(false);
    }

    /// <param name="number">-1 hides all stages.</param>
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
