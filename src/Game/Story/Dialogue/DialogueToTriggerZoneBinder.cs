namespace Fenholt.Story;

/// <summary>A place where a story is told while the hero stays near.</summary>
public sealed class DialogueToTriggerZoneBinder : Component
{
    const float ToRestart = 5, Earshot = 11;

    public required ConversationLine[] _lines;
    public readonly SceneEvent _callBacksOnConversationEnd = [];

    /// <summary>Whether a hero who comes back hears the rest of the story.</summary>
    public bool _restartTrigger;

    ConversationLine[] _rest = [];
    TriggerZone _triggerZone = null!;
    StoryTeller _story = null!;
    Player _player = null!;
    [Inject(Optional = true)] GameSceneTutorlalManager? _lessons = null;
    [Inject(Optional = true)] DayNightCycle? _cycle = null;

    [Inject]
    void Construct(StoryTeller story, Player player) => (_story, _player) = (story, player);

    protected override void OnCreated() => (_triggerZone, _rest) = (Require<TriggerZone>(), _lines);
    protected override void OnEnabled() => _triggerZone.OnEnterZone.AddListener(StartDialogue);
    protected override void OnDisabled() => _triggerZone.OnEnterZone.RemoveListener(StartDialogue);

    public void StartDialogue()
    {
        // The story is told on a later visit, when the hero has time for it.
        if (_lessons?.CurrentState is not null || _story.IsInFight || _cycle is { IsDark: true }) return;
        Log.Info($"Starting dialogue for {Object.Name}");
        _triggerZone.SetActive(false);
        if (_restartTrigger) Delay(ToRestart, () => _triggerZone.SetActive(_restartTrigger));
        _story.Tell(_rest, then: _callBacksOnConversationEnd.Invoke);
    }

    protected override void OnFrame()
    {
        if (_story.IsTelling(_rest) && MathF.Abs(_player.Position.X - Position.X) > Earshot) _rest = _rest[_story.Drop(_rest)..];
    }
}
