namespace Fenholt.Scenes;

/// <summary>Shows the clips about the game at suitable moments. Also stops messages that would repeat the tutorial.</summary>
sealed class LessonMoments : Component
{
    const float Interval = 0.5f;

    public required TutorialVideosBinder videos;
    public required WaveMaster waves;

    /// <summary>The conditions for showing a group of clips.</summary>
    public required List<(Func<bool> HasCome, int Group)> moments;

    /// <summary>If the player does one of these things by himself, he does not need the group of clips.</summary>
    public required List<(Func<bool> IsDone, int Group)> deeds;

    UserDataAccessService _data = null!;

    [Inject]
    void Construct(UserDataAccessService data) => _data = data;

    protected override void OnCreated()
    {
        // A player who has won all ten nights needs no tutorial.
        if (_data.dataAccessor.all_sets_pass_count > 0) World.Scenes.Lasting.Find<SessionPersistantInfo>()?.SetTutorialCompleted(true);
    }

    protected override void OnFirstRun()
    {
        waves.showAlerts = !TutorialWaveMaster.isActive;
        Repeat(Interval, Interval, SeeWhatHeDoes);
        // The first evening has its own tutorial.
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
