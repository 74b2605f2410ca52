/*
 * Builds the day's waves from the balance data and hands them to the WaveMaster from nightfall on.
 * PerformInit fills Waves and subscribes to the night, StarEnemySpawning then starts HandOver, and
 * this calls CheckForWaves until the list is empty. When the master reports the end of its
 * generation, ReportEnd tells the listeners. Construct must come first, as it supplies the day
 * cycle and registers the component for PerformInit.
 */
namespace Fenholt.Level;

/// <summary>The waves of the day's balance data. It passes them to the wave master when the night begins.</summary>
public sealed class WaveList : Component, IOrderedInitializable
{
    public ObjectPool objectPool = null!;
    public WaveMaster waveManager = null!;

    DayNightCycle _dayCycle = null!;
    DayDataConfigAccessor? _dayDataConfig;
    float _difficultyCoef = 1;
    int _lastDay = 1;
    Routine? _generating;
    bool _allWavesPassedToWaveMaster;

    /// <summary>Raised when all waves have been passed on and their last enemy has appeared.</summary>
    public event Action? onWaveGenerationFinished;

    /// <summary>Waves that have not been passed on, in their order.</summary>
    public List<WaveConfig> Waves { get; } = [];
    public InitOrder initOrder => InitOrder.MainModules;

    [Inject]
    public void Construct(GlobalInitSystems globalInitSys, DayNightCycle dayCycle)
    {
        _dayCycle = dayCycle;
        globalInitSys.order.AddToInitOrder(this);
    }

    protected override void OnDisabled()
    {
        DayNightCycle.onNight -= StarEnemySpawning;
        waveManager.onWaveGenerationEnded -= ReportEnd;
    }

    public void PerformInit(LevelStart start)
    {
        if (start.Day is not { dayDataConfig: { } dayConfig })
        {
            Log.Error("DayArgs is null WaveList init failed");
            return;
        }
        // A missing try gives 0 and so takes the fallback to 1 below. A factor of 0 would turn
        // each enemy count into 0.
        _difficultyCoef = start.Set.progress.curren_set_try?.difficultyMultiplier ?? 0;
        if (_difficultyCoef <= 0)
        {
            Log.Error("WaveList SetTry difficulty coefficient is zero. Using one as dif coef");
            _difficultyCoef = 1;
        }
        _dayDataConfig = dayConfig;
        InitWavesConfigurationFromData(dayConfig, _difficultyCoef);
        objectPool.InitializeObjectPool(dayConfig);
        // During the tutorial waves the list and the pool are filled, but nightfall does not start
        // the handover from here.
        if (TutorialWaveMaster.isActive) return;
        DayNightCycle.onNight += StarEnemySpawning;
        waveManager.onWaveGenerationEnded += ReportEnd;
        EngineHelper.ColorLog("Add listener in wave list");
    }

    public void InitWavesConfigurationFromData(DayDataConfigAccessor dayConfig, float difficultyCoef)
    {
        Waves.Clear();
        for (var i = 0; i < dayConfig.waves.Count; i++)
        {
            var wave = dayConfig.getWave(i) ?? throw new KeyNotFoundException($"The day has no wave {i}");
            Waves.Add(WaveConfig.BuildWave(wave, difficultyCoef));
        }
        // Records the day for which the list was built, so that HandOver can tell when a later one
        // has come.
        _lastDay = _dayCycle.dayTime.D;
    }

    public void StarEnemySpawning()
    {
        // A second routine would take waves from the same list, so a call during a running
        // handover only logs an error.
        if (_generating is { IsOver: false })
            Log.Error("Wave generating process is not ended. But new process start try was performed");
        else
            _generating = StartRoutine(HandOver());
    }

    /// <summary>Passes on the first wave that is due.</summary>
    public void CheckForWaves()
    {
        foreach (var wave in Waves)
        {
            // Day counts from 1 and dayTime.D from 0, so a wave with Day = 3 is due from D = 2 on.
            // An earlier start needs a realTimeOffset, which then replaces waveDelay.
            var isDue = wave.Day - 1 <= _dayCycle.dayTime.D;
            if (!isDue && wave.realTimeOffset == 0) continue;
            waveManager.StartWave(wave, isDue ? wave.waveDelay : wave.realTimeOffset, aiMod: false);
            // Changes the list that the loop is going through, so the method must return right
            // after it; another step of the loop would throw.
            RemoveWave(wave);
            return;
        }
    }

    public void RemoveWave(WaveConfig wave) => Waves.Remove(wave);

    IEnumerator<Wait> HandOver()
    {
        // Handing over empties the list, so on a later day it is built again from the same data.
        // On the same day it is kept, with the enemies added to it since.
        if (_lastDay < _dayCycle.dayTime.D) InitWavesConfigurationFromData(_dayDataConfig!, _difficultyCoef);
        while (Waves.Count > 0)
        {
            CheckForWaves();
            // One wave at most is passed on per frame, and a wave that is not due yet is checked
            // again in the next.
            yield return Wait.EndOfFrame;
        }
        _allWavesPassedToWaveMaster = true;
    }

    void ReportEnd()
    {
        // A report that comes before the list has been emptied does not count as the end of the
        // night's waves.
        if (_allWavesPassedToWaveMaster) onWaveGenerationFinished?.Invoke();
    }
}
