namespace Fenholt.Places;

/// <summary>The elder has heard who was there, and knows what it means.</summary>
public sealed class LastQuestDialogueController : Component
{
    public ConversationLine[] _conversationLines_Monk = [];

    /// <summary>When the moon will be red: tonight, tomorrow, or the night after.</summary>
    public ConversationLine[] _redMoonLines = [];

    /// <summary>When it has ended, on the next day.</summary>
    public ConversationLine[] _linesAfterEnd = [];

    /// <summary>From now on the next blood moon ends the story.</summary>
    public DemoEndSequenceEnabler? _demoEndEnabler;

    StoryTeller _story = null!;
    QuestSystem _questSystem = null!;
    StoryProgress _progress = null!;

    QuestConfiguration? End => _demoEndEnabler?._lastChiefQuestUtilities.CurrentQuest;

    [Inject]
    void Construct(QuestSystem questSystem, StoryTeller story, UserDataAccessService data) =>
        (_questSystem, _story, _progress) = (questSystem, story, new(data));

    protected override void OnFirstRun()
    {
        // The red moon may rise on another day than the one on which it was announced.
        _demoEndEnabler?.Object.SetActive(_progress.IsEndArmed);
        if (End is not { } end) return;
        if (_progress.StageOf(end) == ErrandStage.Done)
            _story.Tell(_linesAfterEnd, then: () => _progress.Note(end, ErrandStage.Paid), hasTime: true);
        // The player left the level before the elder had finished.
        else if (_progress is { IsEndArmed: true, RedMoonNight: not null } && _progress.StageOf(end) == ErrandStage.New) WarnOfMoon();
    }

    public void StartDialogueOnDraculaDissapear()
    {
        _questSystem.QuestPointer.SetDestination(null);
        WarnOfMoon();
        _progress.IsEndArmed = true;
        _demoEndEnabler?.Object.SetActive(true);
    }

    void WarnOfMoon() => _story.Tell(
        [.. _conversationLines_Monk, _redMoonLines[(_progress.RedMoonNight ?? _progress.Day) - _progress.Day]],
        then: () =>
        {
            if (End is { } end) _progress.Note(end, ErrandStage.Asked);
        });
}
