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
    MajorDialogueBox _majorDialogueBox = null!;
    Action? _onDraculaConversationDone;

    [Inject]
    void Construct(QuestSystem questSystem, MajorDialogueBox majorDialogueBox, DialogueInputSubscriber input)
    {
        _majorDialogueBox = majorDialogueBox;
        _story = new(majorDialogueBox, input, questSystem);
    }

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
        _majorDialogueBox.LetSpeak(MajorDialogueBox.Speaker.VampireLord);
        _story.Show(_draculaLines);
        yield return Wait.Seconds(_timeToCloseDialogue);
        _story.Close();
        yield return Wait.Seconds(_timeForDraculaDisappear);
        _majorDialogueBox.LetSpeak(MajorDialogueBox.Speaker.Elder);
        _appearParticles.Play();
        _draculaDisappearSound.Play();
        yield return Wait.Seconds(Flash);
        _vampireObject.SetActive(false);
        _story.EndQuest(_killVamipersQuest);
        _onDraculaConversationDone?.Invoke();
    }
}
