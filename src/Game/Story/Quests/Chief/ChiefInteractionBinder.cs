namespace Fenholt.Story;

/// <summary>
/// Knows what the chief does, and changes it when the hero comes, asks or runs away. Newcomers get his first quests by themselves,
/// everybody else with the use key.
/// </summary>
public sealed class ChiefInteractionBinder : Component
{
    const float BetweenLooks = 0.5f, ToFirstQuest = 1;

    public required KeyboardInteractable _interactable;
    public required LightWeightSpotRange _spot;

    /// <summary>Where he is heard, and how much farther by whoever has been sent to him: on his right the same key pays for the town hall.</summary>
    public required BoxCollider _zone;
    public float _reachesFarther;
    public required ChiefContext _context;
    public StateManager _questMachine = null!;
    public StateManager _tutorialQuestMachine = null!;

    /// <summary>For those who come when there is nothing to do, or no time for it.</summary>
    public ConversationLine[] _smallTalk = [], _nightTalk = [];

    /// <summary>For an errand, with so many coins.</summary>
    public ConversationLine[] _thanks = [];
    public Treasure? purse;
    public int reward;

    /// <summary>Where he can be spoken to.</summary>
    public SceneObject talk = null!;

    /// <summary>Promises something to do.</summary>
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

    /// <summary>The hero still stands there, and need not hear the same again.</summary>
    bool _isHeardOut;

    public enum Elder
    {
        /// <summary>The hero has lessons, and nobody else has anything to say to him.</summary>
        Waits,

        /// <summary>He can be spoken to, and has the hero called, if it matters.</summary>
        Calls,
        Greets,
        Listens,

        /// <summary>He says what he wants, to somebody who stands before him.</summary>
        Speaks,
    }

    public Elder Now { get; private set; }
    public SessionPersistantInfo? PersistantInfo { get; private set; }

    /// <summary>He has had the first quests, on whatever day and however often the program was started since.</summary>
    public bool IsTaught => PersistantInfo is { TutorialCompleted: true } || _preferences.GetInt(TaughtKey) == 1;

    public bool IsBeforeHero => _spot.CollidedWithObstacle;

    string TaughtKey => $"First_Quests_{_data.dataAccessor.uid}";

    /// <summary>The last of them only waits for the evening.</summary>
    bool HasLessons => TutorialManager.isActive && (_lessons!.dayID == 0 || _lessons.CurrentState is not (null or SkipNightTutorialState));

    StateManager Machine => IsTaught ? _questMachine : _tutorialQuestMachine;

    [Inject]
    void Construct(Preferences preferences, UserDataAccessService data, StoryTeller story, QuestSystem quests) =>
        (_preferences, _data, _story, _quests) = (preferences, data, story, quests);

    protected override void OnCreated() =>
        (PersistantInfo, _usualWidth) = (World.Scenes.Find<SessionPersistantInfo>(includeInactive: true), _zone.Size.X);

    protected override void OnFirstRun()
    {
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
        // He has done it all already, and only hears where there is more.
        if (_context.firstQuests.CurrentQuest is null) Await(_tutorialQuestMachine);
        else Wake(_tutorialQuestMachine);
        // Who has just been greeted stands there to hear more.
        if (IsBeforeHero) GiverIn(_tutorialQuestMachine).Answer();
    }

    public void DisableTutorialQuest()
    {
        _preferences.SetInt(TaughtKey, 1);
        _tutorialQuestMachine.Object.SetActive(false);
    }

    /// <summary>The hunt, or whatever else he has on his mind.</summary>
    /// <param name="isAsked">The player has pressed the use key.</param>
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
        // Nobody is called away from the walls.
        mark?.Enabled = !_context.IsDark;
        if (Now == Elder.Calls && _context.IsDark) EndInvitation();
        if (_questMachine.Object.Active)
        {
            if (_context.IsAtRest) PutErrandAside();
        }
        else if (Now == Elder.Listens && _context.HuntsBelow && IsTaught) StartVampireQuest();
        // Whoever has heard him out needs the key for whatever else stands there, and in a fight nobody sits down to talk.
        _interactable.Enabled = (!_isHeardOut || _context.OwesThanks) && !_story.IsInFight;
        if (!IsBeforeHero) Reach(_quests.QuestPointer.Destination == place ? _reachesFarther : 0);
        if (Now != Elder.Waits || _story.IsInterrupted || HasLessons) return;
        if (IsTaught) _context.LookAtPresent();
        if (!(IsTaught ? _context.HasBegun : _context.GoOnTeaching()))
        {
            Turn(Elder.Calls);
            return;
        }
        // He knows what for.
        Turn(Elder.Listens);
        if (!IsTaught) StartTutorialQuest();
        else if (_context.OwesThanks)
        {
            _context.quests.Begin([], [], comeForCompletion: true, isKnown: true);
            Await(_questMachine);
        }
        else StartVampireQuest();
    }

    /// <summary>Until the morning.</summary>
    void PutErrandAside()
    {
        // What has just been done leaves the screen by itself.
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

    /// <summary>The one place where he changes, with all that hangs on it: who may speak to him, who is called, and what is still being said.</summary>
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

    /// <summary>The use key. Who has forgotten what he wants, or has run away in the middle of a sentence, hears it again.</summary>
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

    /// <summary>Whoever runs off in the middle of it has his coins.</summary>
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
        // Whoever asks again before he has been heard does not make him say more.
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
