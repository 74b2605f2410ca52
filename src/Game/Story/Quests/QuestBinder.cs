namespace Fenholt.Story;

/// <summary>Ends its quest when something happens in the game.</summary>
public abstract class QuestBinder : Component
{
    public required QuestConfiguration _quest;

    QuestCallBack _questCallback = null!;

    protected QuestSystem QuestSystem { get; private set; } = null!;
    protected UserDataAccessService? Data { get; private set; }

    [Inject]
    void Construct(QuestSystem questSystem) => (QuestSystem, _questCallback) = (questSystem, new(questSystem));

    [Inject(Optional = true)]
    void Construct(UserDataAccessService? data) => Data = data;

    /// <summary>Nothing is left to do.</summary>
    public virtual bool IsDone => false;

    /// <summary>There is something to do, and somebody who can.</summary>
    public virtual bool IsDue => !IsDone;

    /// <summary>Asked before it is asked for, and not of what the player has been asked for already.</summary>
    public virtual bool IsAffordable => true;

    protected bool CanPay(Building building) => Data is null || building.upgradesModule.CanBePaidFrom(Data.resources);

    /// <summary>Somebody is about to ask for it. What was done before does not count.</summary>
    public virtual void Prepare() => _quest.SetState(QuestState.NotStarted);

    public virtual void CompleteBindedQuest() => _questCallback.MarkAsDone(_quest);

    /// <summary>Whoever has done what he was asked for is taught something new.</summary>
    protected void ShowNextClips()
    {
        if (QuestSystem.ActiveQuests.Contains(_quest)) Object.Scene!.Find<TutorialVideosBinder>()?.ShowTutorial();
    }

    public void CompleteQuestWithDelay(float seconds) => Delay(seconds, CompleteBindedQuest);
}
