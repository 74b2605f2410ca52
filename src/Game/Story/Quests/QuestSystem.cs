namespace Fenholt.Story;

/// <summary>Knows what the player has been asked for, and shows the latest of it.</summary>
public sealed class QuestSystem : Component
{
    public DialoguePlayer _textPlayer = null!;
    public QuestPointer _questPointer = null!;

    /// <summary>Seconds from one letter to the next.</summary>
    public float _letterTypeWait;
    public Color _textCompletionColor = Color.White;

    readonly List<QuestConfiguration> _activeQuests = [];

    public event Action<QuestConfiguration>? QuestGiven, QuestEnded;

    public DialoguePlayer TextPlayer => _textPlayer;
    public QuestPointer QuestPointer => _questPointer;

    /// <summary>In the order in which they were given; the first one counts as the present one.</summary>
    public IReadOnlyList<QuestConfiguration> ActiveQuests => _activeQuests;

    public void EnableQuest(QuestConfiguration quest)
    {
        if (_textPlayer.IsPlaying) _textPlayer.OnStopTyping += TypeLater;
        else Type(quest);
        _activeQuests.Add(quest);
        AnalyticsEvents.QuestStarted(quest.Name);
        QuestGiven?.Invoke(quest);

        void TypeLater()
        {
            // Others have waited, too, and the first of them goes on.
            if (_textPlayer.IsPlaying) return;
            _textPlayer.OnStopTyping -= TypeLater;
            if (_activeQuests.Contains(quest)) Type(quest);
        }
    }

    public void EndQuest(QuestConfiguration quest)
    {
        AnalyticsEvents.QuestComplete(World.Scenes.Find<PlayTimeManager>(), quest.Name);
        _activeQuests.Remove(quest);
        QuestEnded?.Invoke(quest);
    }

    /// <summary>Takes the text away in the colour of success.</summary>
    public void QuestCompleteTextBehaviour()
    {
        if (_textPlayer.IsPlaying) _textPlayer.OnStopTyping += EraseLater;
        else Erase();

        void EraseLater()
        {
            _textPlayer.OnStopTyping -= EraseLater;
            if (!_textPlayer.IsPlaying) Erase();
        }
    }

    void Type(QuestConfiguration quest) => _textPlayer.PlayString(quest.QuestDescription, _letterTypeWait);

    void Erase()
    {
        _textPlayer.ClearTextCurrent(_letterTypeWait);
        _textPlayer.ChangeTextColor(_textCompletionColor);
    }
}
