/*
 * Follows a level from start to end. LevelPlayAttemptPerformed has to come first, because it sets
 * the start time from which a win or a loss calculates the play time. After the win of the last
 * day, SetPassedCollectAttribution derives the set's summary from its days.
 */
namespace Fenholt.Data;

/// <summary>Counts attempts, wins, deaths and play time of a level, for its day, its set and in total.</summary>
public sealed class UserPlayStatisticsRecorder(UserDataAccessService dataAccessService, SetDataAccessor set, DayDataProgressAccessor dayProgress)
{
    readonly UserFullDataAccessor _fullData = dataAccessService.dataAccessor;
    DateTime _levelStartTime;

    public void LevelPlayAttemptPerformed(DateTime levelStartTime)
    {
        _levelStartTime = levelStartTime;
        _fullData.all_attempts_count++;
        dayProgress.CountOfAttempts++;
    }

    public void LevelAttemptFinishedWinPerformed(WinRulePassedEvent win)
    {
        // Only the first win of a day raises the user's totals, so this check has to come before
        // Passed is set below.
        if (!dayProgress.Passed)
        {
            _fullData.all_days_pass_by_first_attempt_count++;
            _fullData.all_days_pass_count++;
            dayProgress.PassByFirstAttempt = true;
        }
        dayProgress.Passed = true;
        AddPlayTime(win.invokeTime);
    }

    public void LevelAttemptFinishedLoosePerformed(LooseLevelRulePassedEvent loss) => AddPlayTime(loss.invokeTime);

    public void PlayerDied() => dayProgress.Statistics.DeathCount++;

    /// <summary>Must be called when the last day of the set is won.</summary>
    public void SetPassedCollectAttribution()
    {
        set.attribution.AttemptsCount++;
        // Once the set has this mark it is not judged again, so the user's total rises at most
        // once for each set.
        if (!set.attribution.PassByFirstAttepmt) JudgeFirstPass();
        _fullData.all_sets_pass_count++;
    }

    void JudgeFirstPass()
    {
        if (set.days.Values.All(day => day.PassByFirstAttempt))
        {
            set.attribution.PassByFirstAttepmt = true;
            _fullData.all_sets_pass_by_first_attempt_count++;
        }
        // 0 means that no duration is stored yet. Later passes keep the first sum: days of 60, 90
        // and 30 seconds give 180.
        if (set.attribution.SetPassDuration == 0)
            set.attribution.SetPassDuration = set.days.Values.Sum(day => day.day_pass_attempts_duration);
    }

    void AddPlayTime(DateTime end)
    {
        // Both times must come from the same clock, as the subtraction ignores time zones. From
        // 10:00:00 to 10:01:30 it gives 90.
        var seconds = (float)(end - _levelStartTime).TotalSeconds;
        dayProgress.day_pass_attempts_duration += seconds;
        _fullData.all_pass_duration += seconds;
    }
}
