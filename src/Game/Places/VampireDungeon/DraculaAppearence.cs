namespace Fenholt.Places;

/// <summary>The lord of the vampires comes in a flash, has a few words with the hero, and is gone.</summary>
public sealed class DraculaAppearence : Component
{
    const float Flash = 0.25f;

    /// <summary>Hidden until then.</summary>
    public SceneObject _vampireObject = null!;
    public ParticleSystem _appearParticles = null!;
    public ConversationLine[] _draculaLines = [];
    public QuestConfiguration _killVamipersQuest = null!;
    public float _timeToCloseDialogue = 7;
    public float _timeForDraculaDisappear = 2;
    public float _timeDelayBeforeDracula = 5;
    public AudioSource _draculaAppearSound = null!;
    public AudioSource _draculaLaughSound = null!;
    public AudioSource _draculaDisappearSound = null!;

    StoryTeller _story = null!;
    QuestCallBack _draculaQuestCallBack = null!;
    Action? _onDraculaConversationDone;

    [Inject]
    void Construct(QuestSystem questSystem, StoryTeller story) => (_draculaQuestCallBack, _story) = (new(questSystem), story);

    protected override void OnCreated() => _vampireObject.SetActive(false);

    public void AddCallBackOnEnd(Action callback) => _onDraculaConversationDone += callback;
    public void AppearDracula() => StartRoutine(Appear());

    public IEnumerator<Wait> Appear()
    {
        yield return Wait.Seconds(_timeDelayBeforeDracula);
        _appearParticles.Play();
        _draculaAppearSound.Play();
        yield return Wait.Seconds(Flash);
        _vampireObject.SetActive(true);
        _draculaLaughSound.Play();
        var isHeard = false;
        _story.Tell(_draculaLines, then: () => isHeard = true, MajorDialogueBox.Speaker.VampireLord, _timeToCloseDialogue);
        while (!isHeard) yield return Wait.NextFrame;
        yield return Wait.Seconds(_timeForDraculaDisappear);
        _appearParticles.Play();
        _draculaDisappearSound.Play();
        yield return Wait.Seconds(Flash);
        _vampireObject.SetActive(false);
        _draculaQuestCallBack.MarkAsDone(_killVamipersQuest);
        _onDraculaConversationDone?.Invoke();
    }
}
