namespace Fenholt.Story;

/// <summary>Lets a component complete quests, whether they were given or not.</summary>
public sealed class QuestCallBack(QuestSystem questSystem)
{
    event Action<QuestConfiguration>? OnQuestDone;

    public void AddCallBack(Action<QuestConfiguration> callback) => OnQuestDone += callback;

    public void MarkAsDone(QuestConfiguration quest)
    {
        quest.SetState(QuestState.Ended);
        questSystem.EndQuest(quest);
        OnQuestDone?.Invoke(quest);
    }
}
