namespace Fenholt.Story;

/// <summary>The chief leaves the hero alone while he has lessons. Then he has him called, if it matters, and greets him when he comes.</summary>
public sealed class ChiefDay : Component
{
    const float SecondsBetweenLooks = 0.5f;

    public required ChiefInteractionBinder binder;

    /// <summary>Where he can be spoken to.</summary>
    public required SceneObject talk;
    public required ChiefStartDialogue greeting;
    public required QuestConfiguration invitation;
    public required QuestDestination place;

    QuestSystem _quests = null!;
    StoryTeller _story = null!;
    [Inject(Optional = true)] GameSceneTutorlalManager? _lessons = null;
    bool _isAwake;

    [Inject]
    void Construct(QuestSystem quests, StoryTeller story) => (_quests, _story) = (quests, story);

    protected override void OnFirstRun()
    {
        talk.SetActive(false);
        Repeat(0, SecondsBetweenLooks, LookForHero);
    }

    /// <summary>The last of them only waits for the evening.</summary>
    bool HasLessons => TutorialManager.isActive && (_lessons!.dayID == 0 || _lessons.CurrentState is not (null or SkipNightTutorialState));

    void LookForHero()
    {
        if (_isAwake || _story.IsInterrupted || HasLessons) return;
        _isAwake = true;
        talk.SetActive(true);
        if (binder.IsTaught && binder._context.IsHunting) GoOnWithHunt();
        else Await();
    }

    void Await()
    {
        binder._interactable.AddCallBack(Greet);
        if (!binder.IsTaught || binder._context.IsHuntDue) Call();
    }

    /// <summary>The hero knows what for.</summary>
    void GoOnWithHunt()
    {
        binder._questMachine.Require<GiveQuestState>()._openBoxOnStart = false;
        binder.Enabled = true;
        binder.StartVampireQuest();
    }

    void Call()
    {
        _quests.EnableQuest(invitation);
        _quests.QuestPointer.SetDestination(place);
    }

    void Greet()
    {
        binder._interactable.RemoveCallBack(Greet);
        if (_quests.ActiveQuests.Contains(invitation))
        {
            new QuestCallBack(_quests).MarkAsDone(invitation);
            _quests.QuestPointer.SetDestination(null);
            _quests.QuestCompleteTextBehaviour();
        }
        binder._spot.OnExit += TurnAway;
        if (greeting.IsActiveAndEnabled) greeting.Greet();
        else greeting.Object.SetActive(true);
    }

    /// <summary>Whoever runs off in the middle of the greeting is greeted again.</summary>
    void TurnAway()
    {
        binder._spot.OnExit -= TurnAway;
        if (!greeting.BreakOff()) return;
        invitation.SetState(QuestState.NotStarted);
        Await();
    }
}
