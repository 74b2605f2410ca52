namespace Fenholt.Story;

/// <summary>
/// Gives newcomers the chief's first quests by itself. Everybody else gets his quests from him, with the use key.
/// Sleeps until he has greeted the player.
/// </summary>
public sealed class ChiefInteractionBinder : Component
{
    const float ToFirstQuest = 1;

    public KeyboardInteractable _interactable = null!;
    public LightWeightSpotRange _spot = null!;
    public StateManager _questMachine = null!;
    public StateManager _tutorialQuestMachine = null!;
    public ChiefContext _context = null!;

    /// <summary>For those who come when there is nothing to do.</summary>
    public ConversationLine[] _smallTalk = [];

    Preferences _preferences = null!;
    UserDataAccessService _data = null!;
    StoryTeller _story = null!;
    ConversationLine[]? _chat;
    int _chats;
    bool _isTalking;

    public SessionPersistantInfo? PersistantInfo { get; private set; }

    /// <summary>He has had the first quests, on whatever day and however often the program was started since.</summary>
    public bool IsTaught => PersistantInfo is { TutorialCompleted: true } || _preferences.GetInt(TaughtKey) == 1;

    string TaughtKey => $"First_Quests_{_data.dataAccessor.uid}";

    [Inject]
    void Construct(Preferences preferences, UserDataAccessService data, StoryTeller story) => (_preferences, _data, _story) = (preferences, data, story);

    protected override void OnCreated() => PersistantInfo = World.Scenes.Find<SessionPersistantInfo>(includeInactive: true);

    protected override void OnEnabled()
    {
        _interactable.AddCallBack(Talk);
        _spot.OnExit += Leave;
        if (!IsTaught) Delay(ToFirstQuest, StartTutorialQuest);
        else if (_spot.CollidedWithObstacle) Talk();
    }

    protected override void OnDisabled()
    {
        _interactable.RemoveCallBack(Talk);
        _spot.OnExit -= Leave;
    }

    public void StartTutorialQuest()
    {
        Wake(_tutorialQuestMachine);
        // Who has just been greeted stands there to hear more.
        if (_spot.CollidedWithObstacle) GiverIn(_tutorialQuestMachine).Answer(isAsked: true);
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
        var isNew = _context.quests.CurrentQuest is null;
        if (isNew && !_context.TryChoose())
        {
            // Whoever asks again before he has been heard does not make him say more.
            _chat ??= [_smallTalk[(_data.progress.current_active_day + _chats++) % _smallTalk.Length]];
            _story.Tell(_chat, then: () => _chat = null, isAsked: isAsked);
            return;
        }
        if (!Wake(_questMachine) && isNew) _questMachine.SwitchState(GiverIn(_questMachine));
        GiverIn(_questMachine).Answer(isAsked);
    }

    static bool Wake(StateManager machine)
    {
        if (machine.Object.Active) return false;
        machine.Object.SetActive(true);
        machine.Run();
        return true;
    }

    static GiveQuestState GiverIn(StateManager machine) => machine.Require<GiveQuestState>();

    /// <summary>He repeats himself for whoever has forgotten, or has run away in the middle of a sentence.</summary>
    void Talk()
    {
        _isTalking = true;
        if (IsTaught) StartVampireQuest(isAsked: true);
        else if (_tutorialQuestMachine.Object.Active) GiverIn(_tutorialQuestMachine).Answer(isAsked: true);
    }

    void Leave()
    {
        if (!IsTaught) GiverIn(_tutorialQuestMachine).BreakOff();
        else if (_isTalking) GiverIn(_questMachine).BreakOff();
        _isTalking = false;
        if (_chat is null) return;
        _story.Drop(_chat);
        _chat = null;
    }
}
