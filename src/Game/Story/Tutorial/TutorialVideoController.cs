namespace Fenholt.Story;

/// <summary>Pauses the game and shows tutorial clips one after another. Each player sees each clip once.</summary>
public sealed class TutorialVideoController : Component
{
    const float Seconds = 0.5f;
    const string SeenKey = "Tutorial_Video_";

    public readonly SceneEvent onShown = [];

    /// <summary>The look of the world during a clip.</summary>
    public required PostVolume _volume;
    public required CanvasGroup panel;

    /// <summary>A light behind the clips.</summary>
    public required ScreenTransition _splash;

    /// <summary>The parent of the clips.</summary>
    public required SceneObject _player;
    public required Label _text;
    public SceneObject _toPreviousTutorial = null!;

    readonly List<VideoTutorial> _currentTutorials = [];
    UserDataAccessService _data = null!;
    StoryTeller _story = null!;
    [Inject(Optional = true)] DayNightCycle? _cycle = null;
    SceneObject? _clip;
    bool _tutorialCompleted;
    bool _isOpening;
    int _currentTutorialIndex;
    double _openSince;

    public bool ShowingTutorial { get; private set; }

    [Inject]
    void Construct(UserDataAccessService data, StoryTeller story) => (_data, _story) = (data, story);

    public bool IsNew(VideoTutorial tutorial) => !_data.preferences.Has(SeenKey + tutorial.Name);

    /// <summary>Marks a clip as seen, because the player already knows how to do it.</summary>
    public void SetKnown(VideoTutorial tutorial) => _data.preferences.SetInt(SeenKey + tutorial.Name, 1);

    public void ShowTutorial(VideoTutorial tut)
    {
        if (_tutorialCompleted) return;
        if (!_currentTutorials.Contains(tut)) _currentTutorials.Add(tut);
        Play(_currentTutorials[_currentTutorialIndex]);
        if (!ShowingTutorial && !_isOpening) Open();
    }

    /// <summary>Shows the clips that the player has not seen yet, as soon as no speech is shown.</summary>
    public void ShowSeveralTutorials(IEnumerable<VideoTutorial> tutorials)
    {
        if (!_tutorialCompleted && tutorials.Any(IsNew)) _story.Tell([], then: () => Queue(tutorials), hasTime: true);
    }

    public void ShowNextOrPrevious(bool next)
    {
        // Clips are not repeated, so presses are ignored while the window opens and for a moment afterwards.
        if (_currentTutorials.Count == 0 || _isOpening || World.Time.Real - _openSince < UseKey.Rest) return;
        if (next && _currentTutorialIndex >= _currentTutorials.Count - 1)
        {
            HideTutorial();
            return;
        }
        _currentTutorialIndex = Math.Max(_currentTutorialIndex + (next ? 1 : -1), 0);
        Play(_currentTutorials[_currentTutorialIndex]);
    }

    public void HideTutorial()
    {
        _currentTutorials.Clear();
        _currentTutorialIndex = 0;
        ShowingTutorial = _isOpening = false;
        UseKey.Close(this, Seconds);
        World.Time.Release(this);
        _splash.FadeOut();
        Fade(0, () =>
        {
            _clip?.Destroy();
            _clip = null;
            panel.Object.SetActive(false);
        });
    }

    protected override void OnCreated() =>
        _tutorialCompleted = World.Scenes.Find<SessionPersistantInfo>(includeInactive: true) is { TutorialCompleted: true };

    void Queue(IEnumerable<VideoTutorial> tutorials)
    {
        // Clips are not shown at night. They come on another day.
        if (_cycle is { CurrentPhase: DayPhase.Night }) return;
        _currentTutorials.AddRange(tutorials.Where(IsNew).Except(_currentTutorials).ToArray());
        if (_currentTutorials.Count > 0) ShowTutorial(_currentTutorials[0]);
    }

    void Play(VideoTutorial tutorial)
    {
        SetKnown(tutorial);
        _clip?.Destroy();
        _clip = tutorial.VideoClip.Build();
        _player.Children.Add(_clip);
        _text.Phrase = tutorial.Text;
        _toPreviousTutorial.SetActive(_currentTutorialIndex > 0);
    }

    void Open()
    {
        _isOpening = true;
        UseKey.Open(this, () => ShowNextOrPrevious(true));
        panel.Object.SetActive(true);
        _splash.FadeIn();
        Fade(1, () =>
        {
            (_isOpening, ShowingTutorial, _openSince) = (false, true, World.Time.Real);
            World.Time.Hold(this);
            onShown.Invoke();
        });
    }

    void Fade(float to, Action whenDone)
    {
        World.Tweens.Kill(panel);
        panel.FadeTo(to, Seconds).Unscaled().OnUpdate(() => _volume.Weight = panel.Alpha).OnComplete(whenDone);
    }
}
