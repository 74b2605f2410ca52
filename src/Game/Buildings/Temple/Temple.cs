namespace Fenholt.Buildings;

/// <summary>Pigs that are sent here are sacrificed, and the hero lights the fire. After enough fires a monk appears, who can finish off vampires.</summary>
public sealed class Temple : Component
{
    const float ToKneel = 0.4f, ToPray = 0.15f;
    const float CoolDown = 3;
    const float ToMonk = 3, MonkAppears = 0.25f;

    /// <summary>Seconds that the lights need to change from one stage to the next.</summary>
    const float ToShine = 1;

    /// <summary>Raised with the number of fires since the last monk.</summary>
    public readonly SceneEvent<int> onStage = [];
    public required TempleParameters _parameters;
    public required TempleInteractionZone templeZone;
    public required KeyboardInteractable fire;

    /// <summary>A pig that kneels at the door until the fire is lit.</summary>
    public required SceneObject defaultPig;

    /// <summary>Shown while there is a fire to light.</summary>
    public required SceneObject hint;
    public SwitchableHintBar? hintBar;
    public required ParticleSystem tornado;
    public required ParticleSystem bonFire;
    public required ParticleSystem firePillar;
    public required ParticleSystem monkSpawnEffect;
    public required AudioManager audioManager;
    public required AudioPool _transformationAudio;
    public required AudioPool screamAudio;
    public required AudioPool burstAudio;

    /// <summary>Completes the quest with each monk. The first monk also speaks.</summary>
    public SacrificeQuestBinder? _sacrificeQuestBinder;

    /// <summary>Shown when the hero has heard of the temple.</summary>
    public VideoTutorial[] _tutorials = [];

    /// <summary>Seconds from the lighting of the fire until the pig is gone.</summary>
    public float executeTime;

    UnitsGlobalManager _unitsManager = null!;
    StoryProgress _progress = null!;
    Rig _look = null!;
    [Inject(Optional = true)] TutorialVideoController? _tutController = null;
    [Inject(Optional = true)] StoryTeller? _story = null;
    bool _firstTimeCreated;

    public bool RecruitOnPole { get; private set; }

    /// <summary>The number of fires since the last monk. It is saved, so that leaving the day loses no sacrifice.</summary>
    int Stage
    {
        get;
        set
        {
            _progress.TempleFires = field = value;
            onStage.Invoke(value);
        }
    }

    bool IsMonkDue => Stage + 1 >= _parameters.stagesCount;

    [Inject]
    void Construct(UnitsGlobalManager unitsManager, UserDataAccessService data) => (_unitsManager, _progress) = (unitsManager, new(data));

    protected override void OnCreated()
    {
        _look = Require<Rig>();
        foreach (var light in _parameters.AllLights) (_look[light].Visible, _look[light].Color) = (true, Color.White.WithAlpha(0));
    }

    protected override void OnFirstRun()
    {
        Enter(_progress.TempleFires);
        if (!_progress.HasPigAtTemple) return;
        RecruitOnPole = true;
        defaultPig.SetActive(true);
        OfferFire();
    }

    public void ShowTutorials()
    {
        if (_tutorials.Length > 0) _story?.Tell([], then: () => _tutController?.ShowSeveralTutorials(_tutorials));
    }

    public void SwitchRecruit(UnitObject rec)
    {
        if (RecruitOnPole) return;
        RecruitOnPole = true;
        // A player who has sent a pig here does not need the tutorial any more.
        foreach (var clip in _tutorials) _tutController?.SetKnown(clip);
        tornado.Play();
        audioManager.PlayAudio(_transformationAudio);
        StartRoutine(TakeIn(rec));
    }

    public void StartFire()
    {
        fire.RemoveCallBack(StartFire);
        _progress.HasPigAtTemple = false;
        hint.SetActive(false);
        bonFire.Play();
        audioManager.PlayAudio(screamAudio);
        Enter(Stage + 1);
        Delay(executeTime, Execute);
    }

    IEnumerator<Wait> TakeIn(UnitObject rec)
    {
        yield return Wait.Seconds(ToKneel);
        if (rec.Alive()) _unitsManager.EraseUnit(rec);
        _progress.HasPigAtTemple = true;
        defaultPig.SetActive(true);
        yield return Wait.Seconds(ToPray);
        OfferFire();
    }

    void OfferFire()
    {
        // Not added earlier, because the use key stays free for other objects until the pig kneels.
        fire.AddCallBack(StartFire);
        hint.SetActive(true);
        hintBar?.SwitchPanel();
    }

    void Enter(int stage)
    {
        Stage = stage;
        StartRoutine(Show(stage));
        if (IsMonkDue) StartRoutine(CreateMonk());
    }

    void Execute()
    {
        firePillar.Play();
        bonFire.Stop();
        audioManager.PlayAudio(burstAudio);
        defaultPig.SetActive(false);
        Delay(CoolDown, () =>
        {
            // Until now the temple refuses other pigs.
            RecruitOnPole = false;
            hintBar?.SwitchPanel();
        });
    }

    IEnumerator<Wait> CreateMonk()
    {
        yield return Wait.Seconds(ToMonk);
        _sacrificeQuestBinder?.CompleteBindedQuest();
        monkSpawnEffect.Play();
        yield return Wait.Seconds(MonkAppears);
        _unitsManager.spawner.CreateAndSpawnUnit(DataStrings.Units.Monk, Position.X);
        Enter(0);
        if (_firstTimeCreated) yield break;
        _firstTimeCreated = true;
        _sacrificeQuestBinder?.Greet();
    }

    IEnumerator<Wait> Show(int stage)
    {
        if (!_parameters.TryGetStageParameters(stage, out var shown)) yield break;
        var lights = Array.ConvertAll(
            _parameters.AllLights,
            light => (Part: _look[light], From: _look[light].Color.A, To: shown.Lights.Contains(light) ? 1 : 0));
        for (var passed = World.Time.Delta; ; passed += World.Time.Delta)
        {
            var share = MathF.Min(passed / ToShine, 1);
            foreach (var (part, from, to) in lights) part.Color = part.Color.WithAlpha(float.Lerp(from, to, share));
            if (share == 1) yield break;
            yield return Wait.NextFrame;
        }
    }
}
