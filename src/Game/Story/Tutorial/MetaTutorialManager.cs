namespace Fenholt.Story;

/// <summary>The lessons between the days. The hint of the last lesson is shown until the day has been played.</summary>
public sealed class MetaTutorialManager : TutorialManager
{
    /// <summary>For developers: repeats the lessons before a day.</summary>
    public void ClearCurrentTutorialPrefs(int day) => Saves.ClearMetaStateByDay(day);
    public void ClearCurrentTutorialPrefs() => ClearCurrentTutorialPrefs(dayID);

    protected override bool IsDue()
    {
        if (!HasLessons || dayID == 0) return false;
        CheckNewAccount("CURRENT_META_PLAYER_KEY", Saves.ClearMetaStateByDay);
        return !Saves.MetaCheckIfComplete(dayID, IsWon);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (!isActive) ViewLastTutorialPoint();
    }

    void ViewLastTutorialPoint()
    {
        var progress = DataService.progress;
        if (setID == 1 && Today is { States: [ILastingHint hint, ..] }
            && DataService.getDayData(progress.current_active_map, progress.current_active_set, dayID) is { Passed: false }) hint.ViewLastStage();
        else Object.SetActive(false);
    }
}
