namespace Fenholt.Story;

/// <summary>Asks for the next quest, and gives it when the player has heard all about it.</summary>
public sealed class GiveQuestState : State
{
    public PictureRenderer? _questionMark;

    /// <summary>He says what he wants. Others only want it.</summary>
    public bool _openBoxOnStart = true;

    /// <summary>Nothing hangs on it: while the town is under siege, only who comes and asks hears of it.</summary>
    public bool _hasTime;
    public State _questInProgress = null!;
    public required QuestUtilities _questUtils;
    public float _questionMarkDisappearTime = 0.5f;

    /// <summary>The player stands there, and turns the pages with the key that he talks with.</summary>
    public Func<bool> _isBeforeHero = static () => false;

    readonly Timer _timer = new();
    QuestSystem _questSystem = null!;
    StoryTeller _story = null!;

    /// <summary>He is about to speak; the player has heard all about it.</summary>
    public event Action? OnAsk, OnGiven;

    [Inject]
    void Construct(QuestSystem questSystem, StoryTeller story) => (_questSystem, _story) = (questSystem, story);

    public override void RunOnStart()
    {
        var quest = _questUtils.CurrentQuest;
        _questionMark?.FadeTo(quest is not null && _questUtils.ComeBackForCompletion ? 1 : 0, _questionMarkDisappearTime);
        // What is done already is not asked for.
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

    /// <summary>The player has pressed the use key, and wants to know it now.</summary>
    public void Answer()
    {
        if (_questUtils.CurrentQuest is { } quest && !_story.IsTelling(quest.ConversationLines)) _story.Drop(quest.ConversationLines);
        Ask(hasTime: false, isAsked: true);
    }

    /// <summary>The player has no time for it.</summary>
    /// <returns>Whether he has to come back to hear it.</returns>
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
        // Whoever asks him is answered by him.
        var speaker = isAsked ? MajorDialogueBox.Speaker.Elder : quest.Speaker;
        _story.Tell(isSilent ? [] : quest.ConversationLines, then: () => Give(quest), speaker, hasTime: hasTime, isAsked: isAsked || _isBeforeHero());
    }

    void Give(QuestConfiguration quest)
    {
        // Who was quicker than the conversation is not asked any more.
        if (_questUtils.CurrentQuest != quest || quest.State == QuestState.Ended) return;
        _questUtils.IsKnown = false;
        if (!_questSystem.ActiveQuests.Contains(quest)) _questSystem.EnableQuest(quest);
        _questSystem.QuestPointer.SetDestination(_questUtils.CurrentQuestDestination);
        _questionMark?.FadeTo(0, _questionMarkDisappearTime);
        OnGiven?.Invoke();
    }
}
