namespace Fenholt.Story;

/// <summary>Pauses the game soon after its object appears, so that the player can read a text.</summary>
public sealed class TutorialFrame : Component
{
    const float SecondsToStop = 1;

    bool _isStopTime = true;
    double _shownAt;

    /// <summary>Whether it has only just appeared, so that a key press was not meant for it.</summary>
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
