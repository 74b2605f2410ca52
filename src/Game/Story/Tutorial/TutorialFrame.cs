namespace Fenholt.Story;

/// <summary>Stops the game soon after its object shows, so that a text can be read in peace.</summary>
public sealed class TutorialFrame : Component
{
    const float SecondsToStop = 1;

    bool _isStopTime = true;
    double _shownAt;

    /// <summary>Whoever presses a key now has not seen it yet.</summary>
    public bool IsNew => World.Time.Real - _shownAt < UseKey.Rest;

    public void SetStopTimeState(bool isStop) => _isStopTime = isStop;

    protected override void OnEnabled()
    {
        _shownAt = World.Time.Real;
        StartRoutine(StopTime());
    }

    protected override void OnDisabled()
    {
        StopAllRoutines();
        World.Time.Release(this);
    }

    IEnumerator<Wait> StopTime()
    {
        yield return Wait.Seconds(SecondsToStop);
        if (_isStopTime) World.Time.Hold(this);
    }
}
