namespace Fenholt.Developer;

/// <summary>
/// Fills the screen with figures for some seconds and finds the quality level at which this computer runs smoothly. On a new device the
/// test starts by itself behind the menu if the player stays there long enough. Otherwise <see cref="FirstLevelWatch"/> measures later.
/// </summary>
public sealed class FPSTester : Component
{
    /// <summary>The highest level without a graphics card, even if the test runs smoothly: a full night has much more to draw.</summary>
    public const int HighestInSoftware = 1;

    const string DoneKey = "QualityLevel";
    const int Crowds = 3, MostPauses = 3;
    const float Pause = 0.5f, WarmUp = 2.5f, Duration = 5;

    /// <summary>Longer frames do not count: they come from the disk, a window that is moved or a computer that was asleep.</summary>
    public const float LongestFrame = 0.5f;

    /// <summary>The frames per second that are needed for each level above the lowest.</summary>
    static readonly float[] s_rates = [20, 30, 40, 50];

    public required Template m_Object;
    public int countOfZombies = 35;

    /// <summary>Starts the test by itself if <see cref="IsDue"/>.</summary>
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

    /// <summary>Whether this device was not tested yet and the player has not chosen a level either.</summary>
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
        // The game limits its frame time to a tenth of a second. With that limit, the test would take minutes on a slow computer.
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
        // Not the mean of the frame rates, because a single very short frame would dominate it.
        var average = frameCount / MathF.Max(measured, Duration - WarmUp);
        var level = LevelFor(average, _host.Display);
        Log.Info($"This computer draws {average:0} frames a second, which suits the quality \"{Drawing.QualityLevels[level]}\"");
        onLevelFound?.Invoke(level);
        // The player may have chosen a level during the test.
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
