namespace Fenholt.Story;

/// <summary>The quest to get a monk from the temple. The monk then speaks to the hero.</summary>
public sealed class SacrificeQuestBinder : QuestBinder
{
    /// <summary>If there are no vampires left, only the first line is used.</summary>
    public required ConversationLine[] MonkLines { get; set; }

    /// <summary>Where the hero can hear him again.</summary>
    public required KeyboardInteractable _interactable;
    public required LightWeightSpotRange _spot;

    /// <summary>The quests that the monk gives.</summary>
    public required StateManager _monkQuestMachine;

    StoryTeller _story = null!;
    StoryProgress _progress = null!;

    public override bool IsDone => Object.Scene!.Find<Monk>() is not null;
    public override bool IsDue => !IsDone && Object.Scene!.Find<Temple>() is not null;

    [Inject]
    void Construct(StoryTeller story, UserDataAccessService data) => (_story, _progress) = (story, new(data));

    protected override void OnDisabled()
    {
        _interactable.RemoveCallBack(SpeakAgain);
        _spot.OnExit -= Leave;
    }

    public override void CompleteBindedQuest()
    {
        base.CompleteBindedQuest();
        _monkQuestMachine.Object.SetActive(!_progress.IsHuntOver);
    }

    /// <summary>The first monk speaks to the hero, who can then ask him to repeat it.</summary>
    public void Greet()
    {
        var isNeeded = !_progress.IsHuntOver;
        if (!isNeeded) MonkLines = MonkLines[..1];
        _story.Tell(MonkLines, then: () =>
        {
            if (isNeeded) _monkQuestMachine.Run();
            EnableSpot();
        }, MajorDialogueBox.Speaker.Monk);
    }

    public void EnableSpot()
    {
        _spot.Object.SetActive(true);
        _interactable.AddCallBack(SpeakAgain);
        _spot.OnExit += Leave;
    }

    void SpeakAgain() => _story.Tell(MonkLines, then: Leave, MajorDialogueBox.Speaker.Monk, isAsked: true);

    void Leave()
    {
        _story.Drop(MonkLines);
        _spot.Object.SetActive(false);
        Enabled = false;
    }
}
