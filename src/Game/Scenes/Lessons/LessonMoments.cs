namespace Fenholt.Scenes;

/// <summary>Asks for the next clips as soon as there is a reason to, and keeps those quiet who would say the same as a lesson.</summary>
sealed class LessonMoments : Component
{
    const float Interval = 0.5f;

    public required TutorialVideosBinder videos;
    public required WaveMaster waves;

    /// <summary>One for each group of clips, in their order.</summary>
    public required Func<bool>[] moments;

    UserDataAccessService _data = null!;
    int _next;

    [Inject]
    void Construct(UserDataAccessService data) => _data = data;

    protected override void OnCreated()
    {
        // Whoever has held a village for ten days knows it all.
        if (_data.dataAccessor.all_sets_pass_count > 0) World.Scenes.Lasting.Find<SessionPersistantInfo>()?.SetTutorialCompleted(true);
    }

    protected override void OnFirstRun()
    {
        waves.showAlerts = !TutorialWaveMaster.isActive;
        if (!TutorialWaveMaster.isActive) Repeat(Interval, Interval, Look);
    }

    void Look()
    {
        if (_next == moments.Length || !moments[_next]()) return;
        _next++;
        videos.ShowTutorial();
    }
}
