/*
 * Carries the day's number, clock time and phase lengths to the modules, together with the records
 * they were taken from. The constructor that takes plain numbers leaves those records null.
 */
namespace Fenholt.Level;

/// <summary>The data of the current day, for all modules of the level.</summary>
public sealed class DayArgs
{
    /// <summary>
    /// Number and time come from the current try, the durations from the config. They are copied,
    /// so later changes to setTry do not show in dayId or currentTime.
    /// </summary>
    public DayArgs(DayDataConfigAccessor dayConfig, DayDataProgressAccessor dayProgress, SetTryProgressData setTry)
        : this(setTry.day_num, setTry.day_time, dayConfig.day_duration_seconds, dayConfig.night_duration_seconds)
    {
        dayDataConfig = dayConfig;
        dayDataProgress = dayProgress;
        this.setTry = setTry;
    }

    public DayArgs(int dayId, float currentTime, float dayDurationSeconds, float nightDurationSeconds)
    {
        this.dayId = dayId;
        this.currentTime = currentTime;
        this.dayDurationSeconds = dayDurationSeconds;
        this.nightDurationSeconds = nightDurationSeconds;
    }

    public int dayId { get; set; }
    public float currentTime { get; set; }
    public float dayDurationSeconds { get; set; }
    public float nightDurationSeconds { get; set; }
    public DayDataConfigAccessor? dayDataConfig { get; set; }
    public DayDataProgressAccessor? dayDataProgress { get; set; }
    public SetTryProgressData? setTry { get; set; }
}
