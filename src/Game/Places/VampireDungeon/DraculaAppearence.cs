namespace Fenholt.Places;

/// <summary>The vampire lord appears in a flash, talks to the hero and disappears.</summary>
public sealed class DraculaAppearence : Component
{
    const float Flash = 0.25f;

    /// <summary>Distance from the hero.</summary>
    const float Before = 5;

    /// <summary>Hidden until he appears.</summary>
    public required SceneObject _vampireObject;
    public required ParticleSystem _appearParticles;
    public ConversationLine[] _draculaLines = [];
    public required QuestConfiguration _killVamipersQuest;
    public float _timeToCloseDialogue = 7;
    public float _timeForDraculaDisappear = 2;
    public float _timeDelayBeforeDracula = 5;
    public required AudioSource _draculaAppearSound;
    public required AudioSource _draculaLaughSound;
    public required AudioSource _draculaDisappearSound;

    StoryTeller _story = null!;
    QuestCallBack _draculaQuestCallBack = null!;
    Action? _onDraculaConversationDone;
    Player _hero = null!;
    Room _room = null!;
    Routine? _visit;

    [Inject]
    void Construct(QuestSystem questSystem, StoryTeller story, Player hero, Room room) =>
        (_draculaQuestCallBack, _story, _hero, _room) = (new(questSystem), story, hero, room);

    protected override void OnCreated() => _vampireObject.SetActive(false);

    public void AddCallBackOnEnd(Action callback) => _onDraculaConversationDone += callback;
    public void AppearDracula() => _visit = StartRoutine(Appear());

    /// <summary>Ends a visit that is under way. It counts like a complete one.</summary>
    public void CutShort()
    {
        if (_visit is not { IsOver: false }) return;
        _visit.Stop();
        Disappear();
    }

    IEnumerator<Wait> Appear()
    {
        yield return Wait.Seconds(_timeDelayBeforeDracula);
        if (_room.Holds(_hero)) FaceHero();
        _appearParticles.Play();
        _draculaAppearSound.Play();
        yield return Wait.Seconds(Flash);
        _vampireObject.SetActive(true);
        _draculaLaughSound.Play();
        _story.Tell(_draculaLines, speaker: MajorDialogueBox.Speaker.VampireLord, seconds: _timeToCloseDialogue);
        yield return Wait.Seconds(_timeToCloseDialogue);
        yield return Wait.Seconds(_timeForDraculaDisappear);
        _appearParticles.Play();
        _draculaDisappearSound.Play();
        yield return Wait.Seconds(Flash);
        Disappear();
    }

    void Disappear()
    {
        _vampireObject.SetActive(false);
        _draculaQuestCallBack.MarkAsDone(_killVamipersQuest);
        _onDraculaConversationDone?.Invoke();
    }

    /// <summary>Appears on the side that the hero faces, because his pigs are behind him, or on the other one if the room ends there.</summary>
    void FaceHero()
    {
        var side = MathF.Sign(_hero.movement.Transform.LocalScale.X);
        if (_hero.Position.X + side * Before is var place && (place < _room.MinX || place > _room.MaxX)) side = -side;
        Position = Position with { X = _hero.Position.X + side * Before };
        Transform.LocalScale = new(-side, 1, 1);
    }
}
