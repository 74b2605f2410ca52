namespace Fenholt.Story;

/// <summary>
/// Controls the state of the elder, which changes when the hero comes, asks or leaves. Newcomers get his first quests automatically, and all other
/// players with the use key.
/// </summary>
public sealed class ChiefInteractionBinder : Component
{
    const float BetweenLooks = 0.5f, ToFirstQuest = 1;

    public required KeyboardInteractable _interactable;
    public required LightWeightSpotRange _spot;

    /// <summary>
    /// The area in which he can be spoken to, and how much wider it is if the hero has been sent to him. To his right, the same key pays for the town
    /// hall.
    /// </summary>
    public required BoxCollider _zone;
    public float _reachesFarther;
    public required ChiefContext _context;
    public StateManager _questMachine = null!;
    public StateManager _tutorialQuestMachine = null!;

    /// <summary>Said when there is nothing to do, and at night.</summary>
    public ConversationLine[] _smallTalk = [], _nightTalk = [];

    /// <summary>Said after an errand, together with a reward.</summary>
    public ConversationLine[] _thanks = [];
    public Treasure? purse;
    public int reward;

    /// <summary>Active while he can be spoken to.</summary>
    public SceneObject talk = null!;

    /// <summary>Shows that he has a task.</summary>
    public PictureRenderer? mark;
    public required ChiefStartDialogue greeting;
    public required QuestConfiguration invitation;
    public required QuestDestination place;

    Preferences _preferences = null!;
    UserDataAccessService _data = null!;
    StoryTeller _story = null!;
    QuestSystem _quests = null!;
    [Inject(Optional = true)] GameSceneTutorlalManager? _lessons = null;
    ConversationLine[]? _chat;
    int _chats, _thanked;
    float _usualWidth;

    /// <summary>Whether the hero still stands there after he has heard everything.</summary>
    bool _isHeardOut;

    public enum Elder
    {
        /// <summary>The hero has lessons, which must not be disturbed.</summary>
        Waits,

        /// <summary>He can be spoken to, and sends for the hero if it is important.</summary>
        Calls,
        Greets,
        Listens,

        /// <summary>He explains his task to a hero who stands in front of him.</summary>
        Speaks,
    }

    public Elder Now { get; private set; }
    public SessionPersistantInfo? PersistantInfo { get; private set; }

    /// <summary>Whether the player has completed the first quests, on any day and in any program run.</summary>
    public bool IsTaught => PersistantInfo is { TutorialCompleted: true } || _preferences.GetInt(TaughtKey) == 1;

    public bool IsBeforeHero => _spot.CollidedWithObstacle;

    string TaughtKey => $"First_Quests_{_data.dataAccessor.uid}";

    /// <summary>The last lesson does not count, because it only waits for the evening.</summary>
    bool HasLessons => TutorialManager.isActive && (_lessons!.dayID == 0 || _lessons.CurrentState is not (null or SkipNightTutorialState));

    StateManager Machine => IsTaught ? _questMachine : _tutorialQuestMachine;

    [Inject]
    void Construct(Preferences preferences, UserDataAccessService data, StoryTeller story, QuestSystem quests) =>
        (_preferences, _data, _story, _quests) = (preferences, data, story, quests);

    protected override void OnCreated() =>
        (PersistantInfo, _usualWidth) = (World.Scenes.Find<SessionPersistantInfo>(includeInactive: true), _zone.Size.X);

    protected override void OnFirstRun()
    {
        // The first quests may have been done on another computer.
        if (_context.HasTasks) _preferences.SetInt(TaughtKey, 1);
        _interactable.AddCallBack(Answer);
        _spot.OnExit += Leave;
        foreach (var machine in new[] { _questMachine, _tutorialQuestMachine })
        {
            GiverIn(machine)._isBeforeHero = () => IsBeforeHero;
            GiverIn(machine).OnAsk += EndInvitation;
            GiverIn(machine).OnAsk += FaceHero;
            GiverIn(machine).OnGiven += () =>
            {
                _isHeardOut = Now == Elder.Speaks;
                Turn(Elder.Listens);
            };
        }
        Turn(Elder.Waits);
        Repeat(0, BetweenLooks, LookForHero);
    }

    public void StartTutorialQuest()
    {
        // All first quests are already done, so only the hint about further tasks is left.
        if (_context.firstQuests.CurrentQuest is null) Await(_tutorialQuestMachine);
        else Wake(_tutorialQuestMachine);
        // A hero who was just greeted wants to hear more.
        if (IsBeforeHero) GiverIn(_tutorialQuestMachine).Answer();
    }

    public void DisableTutorialQuest()
    {
        _preferences.SetInt(TaughtKey, 1);
        _tutorialQuestMachine.Object.SetActive(false);
    }

    /// <summary>Starts the hunt or another task.</summary>
    /// <param name="isAsked">Whether the player has pressed the use key.</param>
    public void StartVampireQuest(bool isAsked = false)
    {
        if (isAsked && _context.OwesThanks)
        {
            Thank();
            return;
        }
        if (_context.IsAtRest && !isAsked) return;
        var isNew = _context.quests.CurrentQuest is null;
        if (_context.IsAtRest || isNew && !_context.TryChoose())
        {
            Say(Choose(_context.IsDark ? _nightTalk : _smallTalk, _chats++), isAsked);
            return;
        }
        if (isNew) BeginAnew(_questMachine);
        else Wake(_questMachine);
        if (isAsked) GiverIn(_questMachine).Answer();
    }

    void LookForHero()
    {
        if (!_context.KnowsHour) return;
        // The hero is not called away from the walls at night.
        mark?.Enabled = !_context.IsDark;
        if (_context.IsDark) EndInvitation();
        if (_questMachine.Object.Active)
        {
            if (_context.IsAtRest) PutErrandAside();
        }
        else if (Now == Elder.Listens && _context.HuntsBelow && IsTaught) StartVampireQuest();
        // When everything has been said, the use key is free for other objects. During a fight the elder cannot be spoken to.
        _interactable.Enabled = (!_isHeardOut || _context.OwesThanks) && !_story.IsInFight;
        if (!IsBeforeHero) Reach(_quests.QuestPointer.Destination == place ? _reachesFarther : 0);
        if (Now != Elder.Waits || _story.IsInterrupted || HasLessons) return;
        if (IsTaught) _context.LookAtPresent();
        if (!(IsTaught ? _context.HasBegun : _context.GoOnTeaching()))
        {
            Turn(Elder.Calls);
            return;
        }
        // The hero already knows his task.
        Turn(Elder.Listens);
        if (!IsTaught) StartTutorialQuest();
        else if (_context.OwesThanks)
        {
            _context.quests.Begin([], [], comeForCompletion: true, isKnown: true);
            Await(_questMachine);
        }
        else StartVampireQuest();
    }

    /// <summary>Removes the errand from the screen until the morning.</summary>
    void PutErrandAside()
    {
        // A quest that has just been done disappears by itself.
        if (_context.quests.CurrentQuest is { State: QuestState.Ended }) return;
        _questMachine.Object.SetActive(false);
        if (_context.quests.CurrentQuest is { } errand) _quests.PutAside(errand);
        if (_context.quests.TalkBackQuest is { } reward) _quests.PutAside(reward);
        _context.quests.Begin([], [], comeForCompletion: true, isKnown: true);
    }

    void Reach(float farther)
    {
        var width = _usualWidth + 2 * farther;
        if (_zone.Size.X != width) _zone.Size = _zone.Size with { X = width };
    }

    /// <summary>
    /// The only method that changes the elder's state, with all consequences: whether he can be spoken to, whether the hero is called, and what he
    /// stops saying.
    /// </summary>
    void Turn(Elder next)
    {
        (var before, Now) = (Now, next);
        talk.SetActive(next != Elder.Waits);
        if (before == next) return;
        if (before == Elder.Calls) EndInvitation();
        else if (before == Elder.Greets) greeting.BreakOff();
        else if (before == Elder.Speaks) FallSilent();
        if (next == Elder.Greets) greeting.Greet(IsTaught, then: Begin);
        else if (next == Elder.Calls && (!IsTaught || _context.IsHuntDue)) Invite();
    }

    /// <summary>Called by the use key. The elder repeats his task if the player asks again.</summary>
    void Answer()
    {
        if (Now == Elder.Calls) Turn(Elder.Greets);
        else if (Now == Elder.Greets) return;
        else if (IsTaught) StartVampireQuest(isAsked: true);
        else if (_tutorialQuestMachine.Object.Active) GiverIn(_tutorialQuestMachine).Answer();
    }

    void Leave()
    {
        _isHeardOut = false;
        if (Now == Elder.Greets) Turn(Elder.Calls);
        else if (Now == Elder.Speaks) Turn(Elder.Listens);
    }

    void Begin()
    {
        Turn(Elder.Listens);
        if (!IsTaught) Delay(ToFirstQuest, StartTutorialQuest);
        else if (IsBeforeHero) StartVampireQuest(isAsked: true);
    }

    void Invite()
    {
        if (_context.IsDark) return;
        invitation.SetState(QuestState.NotStarted);
        _quests.EnableQuest(invitation);
        _quests.QuestPointer.SetDestination(place);
    }

    void EndInvitation()
    {
        if (!_quests.ActiveQuests.Contains(invitation)) return;
        new QuestCallBack(_quests).MarkAsDone(invitation);
        _quests.QuestPointer.SetDestination(null);
        _quests.QuestCompleteTextBehaviour();
    }

    /// <summary>Pays the reward first, so that the player gets it even if he leaves during the thanks.</summary>
    void Thank()
    {
        _context.Thank();
        _questMachine.Require<WaitForRewardState>().OnInteractable();
        purse?.Pour(reward);
        Say(Choose(_thanks, _thanked++), isAsked: true, then: () =>
        {
            if (!_context.OwesThanks && !_context.TryChoose()) return;
            FaceHero();
            StartVampireQuest(isAsked: true);
        });
    }

    ConversationLine Choose(ConversationLine[] lines, int said) => lines[(_data.progress.current_active_day + said) % lines.Length];

    void Say(ConversationLine line, bool isAsked, Action? then = null)
    {
        FaceHero();
        // If the player asks again before the line has been shown, no further line is added.
        _chat ??= [line];
        _story.Tell(_chat, then: () =>
        {
            _chat = null;
            Turn(Elder.Listens);
            then?.Invoke();
        }, isAsked: isAsked);
    }

    void FaceHero()
    {
        if (IsBeforeHero) Turn(Elder.Speaks);
    }

    void FallSilent()
    {
        if (GiverIn(Machine).BreakOff()) Invite();
        if (_chat is null) return;
        _story.Drop(_chat);
        _chat = null;
    }

    static void Wake(StateManager machine)
    {
        if (machine.Object.Active) return;
        machine.Object.SetActive(true);
        machine.Run();
    }

    static void BeginAnew(StateManager machine)
    {
        machine.Object.SetActive(true);
        if (machine.CurrentState == GiverIn(machine)) machine.Run();
        else machine.SwitchState(GiverIn(machine));
    }

    static void Await(StateManager machine)
    {
        machine.Object.SetActive(true);
        machine.SwitchState(machine.Require<WaitForRewardState>());
    }

    static GiveQuestState GiverIn(StateManager machine) => machine.Require<GiveQuestState>();
}
