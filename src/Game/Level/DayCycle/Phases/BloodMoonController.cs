namespace Fenholt.Level;

/// <summary>The night on which the moon turns red and additional waves come all at once.</summary>
public sealed class BloodMoonController : Component
{
    public readonly SceneEvent onRise = [];

    public Celestial? moon;

    /// <summary>The name of a picture in the art library.</summary>
    public string bloodMoonSprite = "";
    public WaveMaster gameWaveMaster = null!;
    public List<WaveConfig> bloodMoonWaves = [];

    /// <summary>The day of the set, counted from 0. If the blood moon repeats, the number of days between two of them.</summary>
    public int bloodMoonNight = 1;

    public bool loopBloodMoon { get; set; }

    /// <summary>The story may have moved the blood moon on an earlier day.</summary>
    [Inject(Optional = true)]
    void Construct(UserDataAccessService? data)
    {
        if (data is not null && new StoryProgress(data).RedMoonNight is { } night) bloodMoonNight = night;
    }

    public void SetBloodMoonNight(int nightNumber) => bloodMoonNight = nightNumber;

    public bool IsItsDay(DayNightCycle cycle) =>
        loopBloodMoon ? (cycle.dayTime.D + 1) % bloodMoonNight == 0 : cycle.dayTime.D == bloodMoonNight;

    public bool IsItsNight(DayNightCycle cycle) => cycle.CurrentPhase == DayPhase.Night && IsItsDay(cycle);

    public void StartBloodMoon()
    {
        if (World.Drawing.Art?.Sprite(bloodMoonSprite) is { } red) moon?.ChangeSprite(red);
        foreach (var wave in bloodMoonWaves) gameWaveMaster.StartWave(wave, delay: 0, aiMod: false);
        onRise.Invoke();
    }

    public void EndBloodMoon() => moon?.ChangeToDefaultSprite();
}
