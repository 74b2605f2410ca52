namespace Fenholt.Story;

/// <summary>A place that makes somebody tell a story.</summary>
public sealed class DialogueToTriggerZoneBinder : Component
{
    const float ToRestart = 5, EnemiesAreNear = 25;

    public required ConversationLine[] _lines;
    public readonly SceneEvent _callBacksOnConversationEnd = [];

    /// <summary>Tells it again to whoever comes back.</summary>
    public bool _restartTrigger;

    TriggerZone _triggerZone = null!;
    StoryTeller _story = null!;
    [Inject(Optional = true)] GameSceneTutorlalManager? _lessons = null;

    [Inject]
    void Construct(StoryTeller story) => _story = story;

    protected override void OnCreated() => _triggerZone = Require<TriggerZone>();
    protected override void OnEnabled() => _triggerZone.OnEnterZone.AddListener(StartDialogue);
    protected override void OnDisabled() => _triggerZone.OnEnterZone.RemoveListener(StartDialogue);

    public void StartDialogue()
    {
        // The story can wait until the hero comes by again, with nothing else on his mind.
        if (_lessons?.CurrentState is not null || EnemiesNear()) return;
        Log.Info($"Starting dialogue for {Object.Name}");
        _triggerZone.SetActive(false);
        if (_restartTrigger) Delay(ToRestart, () => _triggerZone.SetActive(true));
        _story.Tell(_lines, then: _callBacksOnConversationEnd.Invoke);
    }

    bool EnemiesNear() => Object.Scene!.FindAll<Enemy>().Any(enemy => enemy.health > 0 && MathF.Abs(enemy.Position.X - Position.X) < EnemiesAreNear);
}
