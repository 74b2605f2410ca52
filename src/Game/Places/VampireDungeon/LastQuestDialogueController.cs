namespace Fenholt.Places;

/// <summary>The elder explains the meeting with the vampire lord, and announces the blood moon.</summary>
public sealed class LastQuestDialogueController : Component
{
    public ConversationLine[] _conversationLines_Monk = [];

    /// <summary>One line for each possible night: tonight, tomorrow and the night after.</summary>
    public ConversationLine[] _redMoonLines = [];

    /// <summary>Said on the day after the end of the story.</summary>
    public ConversationLine[] _linesAfterEnd = [];

    /// <summary>Enabled once the next blood moon ends the story.</summary>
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
        // The blood moon may rise on a later day than the one on which it was announced.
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
