namespace Fenholt.Story;

/// <summary>Completes its quest when the required event happens in the game.</summary>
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

    /// <summary>Whether nothing is left to do.</summary>
    public virtual bool IsDone => false;

    /// <summary>Whether there is something to do that the player can do now.</summary>
    public virtual bool IsDue => !IsDone;

    /// <summary>Checked only before the quest is given.</summary>
    public virtual bool IsAffordable => true;

    protected bool CanPay(Building building) => Data is null || building.upgradesModule.CanBePaidFrom(Data.resources);

    /// <summary>Called before the quest is given. Earlier successes do not count.</summary>
    public virtual void Prepare() => _quest.SetState(QuestState.NotStarted);

    public virtual void CompleteBindedQuest() => _questCallback.MarkAsDone(_quest);

    /// <summary>Shows the next tutorial clips, if the player was asked for this.</summary>
    protected void ShowNextClips()
    {
        if (QuestSystem.ActiveQuests.Contains(_quest)) Object.Scene!.Find<TutorialVideosBinder>()?.ShowTutorial();
    }

    public void CompleteQuestWithDelay(float seconds) => Delay(seconds, CompleteBindedQuest);
}
