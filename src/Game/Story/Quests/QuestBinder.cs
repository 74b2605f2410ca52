namespace Fenholt.Story;

/// <summary>Ends its quest when something happens in the game.</summary>
public abstract class QuestBinder : Component
{
    public required QuestConfiguration _quest;

    QuestCallBack _questCallback = null!;

    protected QuestSystem QuestSystem { get; private set; } = null!;

    [Inject]
    void Construct(QuestSystem questSystem) => (QuestSystem, _questCallback) = (questSystem, new(questSystem));

    public virtual void CompleteBindedQuest() => _questCallback.MarkAsDone(_quest);

    public void CompleteQuestWithDelay(float seconds) => Delay(seconds, CompleteBindedQuest);
}
