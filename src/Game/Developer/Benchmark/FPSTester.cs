namespace Fenholt.Developer;

/// <summary>
/// Fills the picture with figures for some seconds and finds the quality level at which this computer stays smooth.
/// On a new device it does so by itself behind the menu, as soon as the player stays there for long enough; whoever is quicker meets
/// <see cref="FirstLevelWatch"/>.
/// </summary>
public sealed class FPSTester : Component
{
    /// <summary>However smooth the test may be: the crowds of a full night have far more to be drawn.</summary>
    public const int HighestInSoftware = 1;

    const string DoneKey = "QualityLevel";
    const int Crowds = 3, MostPauses = 3;
    const float Pause = 0.5f, WarmUp = 2.5f, Duration = 5;

    /// <summary>What takes longer is no slow drawing but a disk, a window that moves or a computer that slept.</summary>
    public const float LongestFrame = 0.5f;

    /// <summary>The frames a second that each level above the lowest asks for.</summary>
    static readonly float[] s_rates = [20, 30, 40, 50];

    public required Template m_Object;
    public int countOfZombies = 35;

    /// <summary>Tests a device on which nobody has, and nobody has chosen a level either.</summary>
    public bool startsByItself;

    readonly List<SceneObject> instances = [];
    float timer, measured;
    int frameCount, _pauses;
    double _last;

    AppHost _host = null!;
    Preferences _preferences = null!;
    SettingsUI? _settings;

    public event Action<int>? onLevelFound;

    public bool Testing { get; private set; }
    bool IsQualityChosen => _settings is { IsQualityChosen: true };

    /// <summary>Nobody has tested this device, and nobody has chosen a level either.</summary>
    public static bool IsDue(AppHost host, Preferences preferences, SettingsUI? settings) =>
        host.HasPlayer && !preferences.Has(DoneKey) && settings is not { IsQualityChosen: true };

    public static int LevelFor(float framesASecond, Display display) =>
        Math.Min(s_rates.Count(rate => framesASecond >= rate), display.DrawsInSoftware ? HighestInSoftware : s_rates.Length);

    [Inject(Optional = true)]
    public void Construct(AppHost host, Preferences preferences, SettingsUI? settings) => (_host, _preferences, _settings) = (host, preferences, settings);

    public void StartTest()
    {
        if (Testing) return;
        (Testing, _pauses, _last) = (true, 0, World.Time.Real);
        BeginMeasuring();
        StartRoutine(SpawnAll());
    }

    protected override void OnFirstRun()
    {
        if (!startsByItself || !IsDue(_host, _preferences, _settings)) return;
        if (_host.Display.DrawsInSoftware) _settings?._quality.Change(HighestInSoftware);
        StartTest();
    }

    protected override void OnFrame()
    {
        // The game's own frames are never longer than a tenth of a second, which would keep a slow computer here for minutes.
        var seconds = (float)(World.Time.Real - _last);
        _last = World.Time.Real;
        if (!Testing || World.Time.IsPaused) return;
        if (seconds > LongestFrame && _pauses++ < MostPauses)
        {
            BeginMeasuring();
            return;
        }
        timer += seconds;
        if (timer >= Duration) End();
        else if (timer > WarmUp)
        {
            frameCount++;
            measured += seconds;
        }
    }

    void BeginMeasuring() => (timer, measured, frameCount) = (0, 0, 0);

    void End()
    {
        Testing = false;
        foreach (var instance in instances) instance.Destroy();
        instances.Clear();
        // Not the mean of each frame's own rate: a single very short frame would outweigh all others.
        var average = frameCount / MathF.Max(measured, Duration - WarmUp);
        var level = LevelFor(average, _host.Display);
        Log.Info($"This computer draws {average:0} frames a second, which suits the quality \"{Drawing.QualityLevels[level]}\"");
        onLevelFound?.Invoke(level);
        // The player may have been quicker.
        if (!startsByItself || IsQualityChosen) return;
        _settings?.SetQualityValue(level);
        _preferences.SetInt(DoneKey, level);
    }

    IEnumerator<Wait> SpawnAll()
    {
        for (var crowd = 0; crowd < Crowds; crowd++)
        {
            yield return Wait.Seconds(Pause);
            for (var i = 0; i < countOfZombies; i++) instances.Add(Spawn());
        }
    }

    SceneObject Spawn()
    {
        var random = World.Random;
        var place = new Vector3(random.Range(-12.5f, 12.5f), random.Range(-3.5f, 5f), 0);
        return Object.Scene!.Create(
            m_Object, Transform.Position + place, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, random.Range(0, MathF.Tau)), Transform);
    }
}
