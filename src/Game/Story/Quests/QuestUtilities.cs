namespace Fenholt.Story;

/// <summary>The quests that somebody has to give, one after another.</summary>
public sealed class QuestUtilities : Component
{
    public QuestConfiguration[] _quests = [];

    /// <summary>Where each of them is to be done.</summary>
    public QuestDestination?[] _questDestinations = [];

    int _questIndex;

    public QuestConfiguration? CurrentQuest => _quests.ElementAtOrDefault(_questIndex);
    public QuestDestination? CurrentQuestDestination => _questDestinations.ElementAtOrDefault(_questIndex);
    public QuestConfiguration? TalkBackQuest { get; init; }
    public QuestDestination? ThisDestination { get; set; }

    /// <summary>The player has to return for the next one.</summary>
    public bool ComeBackForCompletion { get; set; } = true;

    /// <summary>Who has been asked for the present one before he left need not hear it again.</summary>
    public bool IsKnown { get; set; }

    public void IncreaseQuestIndex() => (_questIndex, IsKnown) = (_questIndex + 1, false);

    public void Begin(QuestConfiguration[] quests, QuestDestination?[] destinations, bool comeForCompletion, bool isKnown) =>
        (_quests, _questDestinations, ComeBackForCompletion, _questIndex, IsKnown) = (quests, destinations, comeForCompletion, 0, isKnown);
}
