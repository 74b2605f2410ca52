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

    public SessionPersistantInfo? PersistantInfo { get; private set; }

    StateManager Present => PersistantInfo is { TutorialCompleted: true } ? _questMachine : _tutorialQuestMachine;

    protected override void OnCreated() => PersistantInfo = World.Scenes.Find<SessionPersistantInfo>(includeInactive: true);

    protected override void OnEnabled()
    {
        _interactable.AddCallBack(Talk);
        _spot.OnExit += Leave;
        if (PersistantInfo is not { TutorialCompleted: true }) Delay(ToFirstQuest, StartTutorialQuest);
    }

    protected override void OnDisabled()
    {
        _interactable.RemoveCallBack(Talk);
        _spot.OnExit -= Leave;
    }

    public void StartTutorialQuest() => Wake(_tutorialQuestMachine);
    public void DisableTutorialQuest() => _tutorialQuestMachine.Object.SetActive(false);
    public void StartVampireQuest() => Wake(_questMachine);

    static void Wake(StateManager machine)
    {
        if (machine.Object.Active) return;
        machine.Object.SetActive(true);
        machine.Run();
    }

    /// <summary>He repeats himself for whoever has forgotten, or has run away in the middle of a sentence.</summary>
    void Talk()
    {
        if (Present == _questMachine) StartVampireQuest();
        if (Present.Object.Active) Present.Object.Get<GiveQuestState>()!.Ask();
    }

    void Leave()
    {
        if (Present == _questMachine) _questMachine.Object.Get<GiveQuestState>()!.BreakOff();
    }
}
