namespace Fenholt.Story;

/// <summary>The quests that a character gives, one after another.</summary>
public sealed class QuestUtilities : Component
{
    public QuestConfiguration[] _quests = [];

    /// <summary>The place of each quest.</summary>
    public QuestDestination?[] _questDestinations = [];

    int _questIndex;

    public QuestConfiguration? CurrentQuest => _quests.ElementAtOrDefault(_questIndex);
    public QuestDestination? CurrentQuestDestination => _questDestinations.ElementAtOrDefault(_questIndex);
    public QuestConfiguration? TalkBackQuest { get; init; }
    public QuestDestination? ThisDestination { get; set; }

    /// <summary>Whether the player has to come back for the next quest.</summary>
    public bool ComeBackForCompletion { get; set; } = true;

    /// <summary>Whether the current quest was already given before the player left, so that it need not be explained again.</summary>
    public bool IsKnown { get; set; }

    public void IncreaseQuestIndex() => (_questIndex, IsKnown) = (_questIndex + 1, false);

    public void Begin(QuestConfiguration[] quests, QuestDestination?[] destinations, bool comeForCompletion, bool isKnown) =>
        (_quests, _questDestinations, ComeBackForCompletion, _questIndex, IsKnown) = (quests, destinations, comeForCompletion, 0, isKnown);
}
