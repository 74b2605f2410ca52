namespace Fenholt.Story;

/// <summary>The quest to destroy all graves. When it is done, a scream is heard and the elder comments on it.</summary>
public sealed class ClearGravesQuestBinder : QuestBinder
{
    const float Pause = 1;

    /// <summary>If empty, all graves that exist when the quest is given.</summary>
    public List<DamageableObject> _graves = [];

    /// <summary>The state machine of the day's phases, and the state to which it switches. Null: the day continues normally.</summary>
    public StateManager? _gameManagerStateManager;
    public BloodMoonStateMusicOny? _bloodMoonState;
    public ConversationLine[] _lines = [];
    public required AudioManager _audioMag;
    public AudioClip? _screamClip;

    StoryTeller _story = null!;

    [Inject]
    void Construct(StoryTeller story) => _story = story;

    public override bool IsDone => !Standing.Any();

    IEnumerable<DamageableObject> Standing =>
        Object.Scene!.FindAll<Grave>().Where(static grave => grave.DamageableObject.Health > 0).Select(static grave => grave.DamageableObject);

    public override void Prepare()
    {
        base.Prepare();
        _graves = [.. Standing];
    }

    /// <summary>Opens the graves, and lets workers help to clear them.</summary>
    public void EnableGraves()
    {
        foreach (var grave in _graves)
        {
            grave.Object.GetBelow<FarmResources>(includeInactive: true)?.Object.SetActive(true);
            grave.Object.GetBelow<DamageSourcesApplier>(includeInactive: true)?.Object.SetActive(true);
            grave.Object.GetBelow<UnitsEmitter>()?.StartEmission();
        }
    }

    protected override void OnFrame()
    {
        if (_graves.Count == 0 || _graves.Exists(static grave => grave.Alive() && grave.Object.Active)) return;
        _graves = [];
        _story.Tell(_lines, then: () =>
        {
            ShowNextClips();
            Delay(Pause, CompleteBindedQuest);
        });
        if (_bloodMoonState is not null) _gameManagerStateManager?.SwitchState(_bloodMoonState);
        _audioMag.PlayAudio(_screamClip);
    }
}
