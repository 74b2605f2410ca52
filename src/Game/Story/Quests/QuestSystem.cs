namespace Fenholt.Story;

/// <summary>Manages the quests that the player has been given, and shows the latest.</summary>
public sealed class QuestSystem : Component
{
    /// <summary>Seconds from one letter to the next.</summary>
    public float _letterTypeWait;
    public Color _textCompletionColor = Color.White;

    readonly List<QuestConfiguration> _activeQuests = [];

    public event Action<QuestConfiguration>? QuestGiven, QuestEnded;

    public required DialoguePlayer TextPlayer { get; init; }
    public required QuestPointer QuestPointer { get; init; }

    /// <summary>In the order in which they were given. The first one is the current one.</summary>
    public IReadOnlyList<QuestConfiguration> ActiveQuests => _activeQuests;

    public void EnableQuest(QuestConfiguration quest)
    {
        _activeQuests.Add(quest);
        Show(quest);
        AnalyticsEvents.QuestStarted(quest.Name);
        QuestGiven?.Invoke(quest);
    }

    /// <summary>Also called when the text of the quest has changed.</summary>
    public void Show(QuestConfiguration quest)
    {
        if (TextPlayer.IsPlaying) TextPlayer.OnStopTyping += TypeNow;
        else TypeNow();

        void TypeNow()
        {
            // Other texts may have waited too, and the first of them is being typed now.
            if (TextPlayer.IsPlaying) return;
            TextPlayer.OnStopTyping -= TypeNow;
            if (_activeQuests.Contains(quest)) Type(quest);
        }
    }

    public void EndQuest(QuestConfiguration quest)
    {
        AnalyticsEvents.QuestComplete(World.Scenes.Find<PlayTimeManager>(), quest.Name);
        _activeQuests.Remove(quest);
        QuestEnded?.Invoke(quest);
    }

    /// <summary>Removes a quest from the screen until it is given again.</summary>
    public void PutAside(QuestConfiguration quest)
    {
        var isShown = _activeQuests is [.., var latest] && latest == quest;
        _activeQuests.Remove(quest);
        if (!isShown) return;
        QuestPointer.SetDestination(null);
        Erase(isDone: false);
    }

    /// <summary>Removes the text in the colour of success.</summary>
    public void QuestCompleteTextBehaviour() => Erase(isDone: true);

    void Type(QuestConfiguration quest) => TextPlayer.PlayString(quest.QuestDescription, _letterTypeWait);

    void Erase(bool isDone)
    {
        if (TextPlayer.IsPlaying) TextPlayer.OnStopTyping += EraseNow;
        else EraseNow();

        void EraseNow()
        {
            TextPlayer.OnStopTyping -= EraseNow;
            if (TextPlayer.IsPlaying) return;
            TextPlayer.ClearTextCurrent(_letterTypeWait);
            if (isDone) TextPlayer.ChangeTextColor(_textCompletionColor);
        }
    }
}
