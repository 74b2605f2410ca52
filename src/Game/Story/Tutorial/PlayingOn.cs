namespace Fenholt.Story;

/// <summary>
/// Closes the frame of a lesson when the player starts to move again, so that he does not have to look for a button. While the game is running, the
/// frame also closes by itself.
/// </summary>
public sealed class PlayingOn : Component
{
    const double SecondsToBegin = 0.5, SecondsALetter = 0.04, LongestInPlay = 10;

    public required Button next;
    public required Label text;

    VirtualStick[] _sticks = [];
    double _shownAt;
    bool _wantsOn;

    [Inject]
    void Construct(PlayerControls controls) => _sticks = [controls.Move, controls.Recruit];

    protected override void OnEnabled()
    {
        BeginToRead();
        foreach (var stick in _sticks) stick.OnJoysticClicked += GoOn;
        next.onClick.AddListener(BeginToRead);
        UseKey.Open(this, PressNext);
    }

    protected override void OnDisabled()
    {
        foreach (var stick in _sticks) stick.OnJoysticClicked -= GoOn;
        next.onClick.RemoveListener(BeginToRead);
        UseKey.Close(this);
    }

    protected override void OnFrame()
    {
        var wait = _wantsOn ? SecondsToBegin + SecondsALetter * text.Text.Length : World.Time.IsPaused ? double.MaxValue : LongestInPlay;
        if (World.Time.Real - _shownAt > wait) PressNext();
    }

    void PressNext()
    {
        if (next.IsActiveAndEnabled) next.onClick.Invoke();
    }

    /// <summary>Does nothing after the end of the day, because the player may still hold the stick from the last fight.</summary>
    void GoOn() => _wantsOn = Object.Scene!.Find<LevelProgressStateHandler>() is not { Outcome: not DayOutcome.Open };
    void BeginToRead() => (_shownAt, _wantsOn) = (World.Time.Real, false);
}
