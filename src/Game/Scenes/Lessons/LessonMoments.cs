namespace Fenholt.Scenes;

/// <summary>Asks for the next clips as soon as there is a reason to, and keeps those quiet who would say the same as a lesson.</summary>
sealed class LessonMoments : Component
{
    const float Interval = 0.5f;

    public required TutorialVideosBinder videos;
    public required WaveMaster waves;

    /// <summary>When which group of clips is due.</summary>
    public required List<(Func<bool> HasCome, int Group)> moments;

    /// <summary>Whoever does this needs no such clips.</summary>
    public required List<(Func<bool> IsDone, int Group)> deeds;

    UserDataAccessService _data = null!;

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
        Repeat(Interval, Interval, SeeWhatHeDoes);
        // The first evening has its own teacher.
        if (!TutorialWaveMaster.isActive) Repeat(Interval, Interval, SeeWhatIsDue);
    }

    void SeeWhatHeDoes()
    {
        if (deeds.FindIndex(static deed => deed.IsDone()) is not (var done and >= 0)) return;
        videos.SetKnown(deeds[done].Group);
        deeds.RemoveAt(done);
    }

    void SeeWhatIsDue()
    {
        var due = moments.FindIndex(static moment => moment.HasCome());
        if (due < 0) return;
        videos.ShowTutorial(moments[due].Group);
        moments.RemoveAt(due);
    }
}
