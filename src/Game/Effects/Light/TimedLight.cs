/*
 * Lights or puts out one lamp when the phase of the day changes. _lightsEnabled holds the wanted
 * state and changes at once, whereas the light, objects and particles come on in Kindle after half
 * a second. Putting out works without a delay. A phase change missed while the component was
 * disabled is made up for in OnEnabled, if checkForNormalConditions is set.
 */
namespace Fenholt.Effects;

/// <summary>A lamp that is lit from sunset to morning.</summary>
public sealed class TimedLight : Component
{
    const float Kindling = 0.5f;

    public bool isActiveLigth2D = true;
    public bool checkForNormalConditions = true;
    public ParticleSystem[] lightParticles = [];

    /// <summary>Objects that are only active while the lamp is lit: its flame, glow and sound.</summary>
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

    /// <summary>
    /// The event is static and would otherwise keep calling a disabled lamp.
    /// </summary>
    protected override void OnDisabled() => DayNightCycle.OnPhaseChanged -= UpdateCurrentStateDependOnCurrentTime;

    /// <summary>Lights the lamps of a post if a pig arrives there in the dark.</summary>
    public static void KindleBelow(SceneObject post)
    {
        // Lamps that are lit or about to be are left alone, so their delay does not start again.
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
            // Stop alone would let the existing particles live out their time.
            particles.Clear();
            particles.Stop();
        }
    }

    public void UpdateCurrentStateDependOnCurrentTime()
    {
        // A phase change that leaves the darkness as it was does nothing.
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
        // The lamp may have been put out during the delay.
        if (!_lightsEnabled) return;
        // Without isActiveLigth2D the lamp still gets its objects and particles, but no light.
        _light.Enabled = isActiveLigth2D;
        fireSounds?.SetActive(true);
        foreach (var particles in lightParticles) particles.Play();
    }
}
