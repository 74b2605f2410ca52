namespace Fenholt.Effects;

/// <summary>A lamp that burns from sunset to morning.</summary>
public sealed class TimedLight : Component
{
    const float Kindling = 0.5f;

    public bool isActiveLigth2D = true;
    public bool checkForNormalConditions = true;
    public ParticleSystem[] lightParticles = [];

    /// <summary>What shows and sounds only while the lamp burns: its flame, its glow, its crackling.</summary>
    public SceneObject? fireSounds;

    SceneLight _light = null!;
    DayNightCycle _dayCycle = null!;
    bool _lightsEnabled;

    [Inject]
    void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    protected override void OnCreated()
    {
        _light = Require<SceneLight>();
        _light.Enabled = false;
        fireSounds?.SetActive(false);
    }

    protected override void OnEnabled()
    {
        DayNightCycle.OnPhaseChanged += UpdateCurrentStateDependOnCurrentTime;
        if (checkForNormalConditions) UpdateCurrentStateDependOnCurrentTimeWtihoutCurrentState();
    }

    protected override void OnDisabled() => DayNightCycle.OnPhaseChanged -= UpdateCurrentStateDependOnCurrentTime;

    /// <summary>Somebody has come to his post: if it is dark, he lights its lamps.</summary>
    public static void KindleBelow(SceneObject post)
    {
        foreach (var lamp in post.GetAllBelow<TimedLight>())
            if (lamp is { _dayCycle.IsDark: true, _lightsEnabled: false })
                lamp.EnableLight();
    }

    public void EnableLight()
    {
        _lightsEnabled = true;
        this.DoAfterTime(Kindle, Kindling);
    }

    public void DisableLight()
    {
        _lightsEnabled = false;
        _light.Enabled = false;
        fireSounds?.SetActive(false);
        foreach (var particles in lightParticles)
        {
            particles.Clear();
            particles.Stop();
        }
    }

    public void UpdateCurrentStateDependOnCurrentTime()
    {
        if (_lightsEnabled != _dayCycle.IsDark) UpdateCurrentStateDependOnCurrentTimeWtihoutCurrentState();
    }

    public void UpdateCurrentStateDependOnCurrentTimeWtihoutCurrentState()
    {
        if (_dayCycle.CurrentPhase == DayPhase.Default) return;
        if (_dayCycle.IsDark) EnableLight();
        else DisableLight();
    }

    void Kindle()
    {
        if (!_lightsEnabled) return;
        _light.Enabled = isActiveLigth2D;
        fireSounds?.SetActive(true);
        foreach (var particles in lightParticles) particles.Play();
    }
}
