namespace Fenholt.Story;

/// <summary>Asks the player for the next quest, and gives it when he has read everything.</summary>
public sealed class GiveQuestState : State
{
    public PictureRenderer? _questionMark;

    /// <summary>Whether the quest is explained in a conversation.</summary>
    public bool _openBoxOnStart = true;

    /// <summary>Whether the conversation can wait while the town is under attack.</summary>
    public bool _hasTime;
    public State _questInProgress = null!;
    public required QuestUtilities _questUtils;
    public float _questionMarkDisappearTime = 0.5f;

    /// <summary>Whether the hero stands in front of the speaker, so that the use key turns the pages.</summary>
    public Func<bool> _isBeforeHero = static () => false;

    readonly Timer _timer = new();
    QuestSystem _questSystem = null!;
    StoryTeller _story = null!;

    /// <summary>Raised before the conversation, and when the quest has been given.</summary>
    public event Action? OnAsk, OnGiven;

    [Inject]
    void Construct(QuestSystem questSystem, StoryTeller story) => (_questSystem, _story) = (questSystem, story);

    public override void RunOnStart()
    {
        var quest = _questUtils.CurrentQuest;
        _questionMark?.FadeTo(quest is not null && _questUtils.ComeBackForCompletion ? 1 : 0, _questionMarkDisappearTime);
        // Quests that are already done are not given.
        if (quest is null or { State: QuestState.Ended }) return;
        if (quest.DelayExecutionToNextQuest <= 0) Ask();
        else if (!_timer.CanCount)
        {
            _questSystem.QuestPointer.SetDestination(null);
            _timer.Start();
        }
    }

    public override State? RunCurrentState()
    {
        _timer.Evaluate(World.Time.Delta);
        if (_questUtils.CurrentQuest is not { } quest) return this;
        if (!_timer.CanCount) return _questInProgress;
        if (_timer.ElapsedTime < quest.DelayExecutionToNextQuest) return this;
        _timer.Stop();
        Ask();
        return _questInProgress;
    }

    public void Ask() => Ask(_hasTime);

    /// <summary>Called when the player presses the use key to hear the quest now.</summary>
    public void Answer()
    {
        if (_questUtils.CurrentQuest is { } quest && !_story.IsTelling(quest.ConversationLines)) _story.Drop(quest.ConversationLines);
        Ask(hasTime: false, isAsked: true);
    }

    /// <summary>Ends the conversation, because the player has left.</summary>
    /// <returns>Whether he has to come back to hear the quest.</returns>
    public bool BreakOff()
    {
        if (_questUtils.CurrentQuest is not { State: not QuestState.Ended } quest) return false;
        _story.Drop(quest.ConversationLines);
        if (_questUtils.ComeBackForCompletion || _questSystem.ActiveQuests.Contains(quest)) return false;
        _questionMark?.FadeTo(1, _questionMarkDisappearTime);
        return true;
    }

    void Ask(bool hasTime, bool isAsked = false)
    {
        if (_questUtils.CurrentQuest is not { } quest || _timer.CanCount) return;
        var isSilent = !_openBoxOnStart || _questUtils.IsKnown || (!isAsked && quest.IsObvious());
        if (!isSilent) OnAsk?.Invoke();
        // If the player asks the elder, the elder answers himself.
        var speaker = isAsked ? MajorDialogueBox.Speaker.Elder : quest.Speaker;
        _story.Tell(isSilent ? [] : quest.ConversationLines, then: () => Give(quest), speaker, hasTime: hasTime, isAsked: isAsked || _isBeforeHero());
    }

    void Give(QuestConfiguration quest)
    {
        // The quest may have been done during the conversation.
        if (_questUtils.CurrentQuest != quest || quest.State == QuestState.Ended) return;
        _questUtils.IsKnown = false;
        if (!_questSystem.ActiveQuests.Contains(quest)) _questSystem.EnableQuest(quest);
        _questSystem.QuestPointer.SetDestination(_questUtils.CurrentQuestDestination);
        _questionMark?.FadeTo(0, _questionMarkDisappearTime);
        OnGiven?.Invoke();
    }
}
