/*
 * Switches the groups of lamps on or off when a phase change finds them in the wrong state for the
 * darkness. The groups of all levels are switched, whichever one SwithToLevel has chosen; that
 * choice is only stored in currentLightGroup. Each group remembers its state in enabled, so it is
 * not switched twice the same way. Enabling the component just subscribes, so the lamps wait for
 * the next phase change.
 */
namespace Fenholt.Effects;

/// <summary>The lamps and fires of a building. They are lit from sunset to morning.</summary>
public sealed class TimedLights : Component
{
    /// <summary>One group for each level of the building.</summary>
    public LightsGroup[] lightDependOnLevelGroups = [];

    DayNightCycle _dayCycle = null!;

    public LightsGroup? currentLightGroup { get; private set; }

    [Inject]
    void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    protected override void OnCreated()
    {
        foreach (var group in lightDependOnLevelGroups)
            foreach (var light in group.lights)
            {
                // Switch uses the entries without a check, so destroyed ones must be gone before
                // the first phase change.
                light.lightSources.RemoveAll(static source => !source.Alive());
                light.lightParticles.RemoveAll(static particles => !particles.Alive());
            }
    }

    protected override void OnEnabled() => DayNightCycle.OnPhaseChanged += FollowPhase;
    protected override void OnDisabled() => DayNightCycle.OnPhaseChanged -= FollowPhase;

    public void SwithToLevel(int level)
    {
        // Levels count from 1, so level 1 takes index 0. A level out of range is logged and the
        // former group stays.
        if (level >= 1 && level <= lightDependOnLevelGroups.Length) currentLightGroup = lightDependOnLevelGroups[level - 1];
        else Log.Error($"Not found lights group for level {level} of building");
    }

    void FollowPhase()
    {
        // In the default phase the lamps keep their state.
        if (_dayCycle.CurrentPhase == DayPhase.Default) return;
        var isDark = _dayCycle.IsDark;
        foreach (var group in lightDependOnLevelGroups)
            if (group.enabled != isDark)
                group.Switch(isDark);
    }

    public sealed class LightsGroup
    {
        public string name = "level 0";
        public LightWithEffects[] lights = [];

        public int damageLevel { get; private set; }
        public bool enabled { get; private set; }

        /// <summary>
        /// Only stores the value; Switch does not look at it and handles all entries of lights.
        /// </summary>
        public void SetDamageLevel(int damageLevel) => this.damageLevel = damageLevel;

        internal void Switch(bool on)
        {
            enabled = on;
            foreach (var light in lights)
            {
                foreach (var source in light.lightSources) source.Enabled = on;
                foreach (var particles in light.lightParticles)
                {
                    // Stopped particles are not cleared, so existing ones live out their time.
                    if (on) particles.Play();
                    else particles.Stop();
                }
            }
        }
    }

    public sealed class LightWithEffects
    {
        public string name = "not damaged";
        public List<SceneLight> lightSources = [];
        public List<ParticleSystem> lightParticles = [];
    }
}
