namespace Fenholt.Story;

/// <summary>Creates a cutscene when it is first needed, and plays it.</summary>
public sealed class CutsceneController : Component
{
    /// <summary>Its root object has the director.</summary>
    public required Template _cutsceneTemplate;
    public bool _playOnCreation;

    Container _container = null!;

    public event Action<PlayableDirector>? CreatedNewDirector;

    public PlayableDirector? CutsceneDirector { get; private set; }

    [Inject]
    void Construct(Container container) => _container = container;

    protected override void OnFirstRun()
    {
        if (_playOnCreation) StartCutscene(0);
    }

    /// <summary>Always starts from the beginning.</summary>
    public void StartCutscene(float delay) => StartRoutine(After(delay, static director =>
    {
        director.Stop();
        director.Play();
    }));

    public void PauseCutscene(float delay) => StartRoutine(After(delay, static director => director.Pause()));
    public void StopCutscene(float delay) => StartRoutine(After(delay, static director => director.Stop()));

    IEnumerator<Wait> After(float delay, Action<PlayableDirector> action)
    {
        yield return Wait.Seconds(delay);
        action(CutsceneDirector ?? Create());
    }

    // Created as a child, so that the cutscene finds the objects that this place provides for it.
    PlayableDirector Create()
    {
        CutsceneDirector = _container.Create(_cutsceneTemplate, Position, parent: Transform).Require<PlayableDirector>();
        CreatedNewDirector?.Invoke(CutsceneDirector);
        return CutsceneDirector;
    }
}
