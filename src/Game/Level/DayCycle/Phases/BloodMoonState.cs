namespace Fenholt.Level;

/// <summary>The night of the blood moon. From a certain hour on the clock stands still, and the night ends only when all enemies are dead.</summary>
public sealed class BloodMoonState : State
{
    public DayTimeState peacefulState = null!;
    public required BloodMoonController bloodMoonController;
    public DemoEndSequenceEnabler? demoEnd;
    public required PostVolume normalLook;
    public required PostVolume bloodMoonLook;
    public float transitionTime = 3;

    /// <summary>The time of day at which the clock stops.</summary>
    public DayTime timeToStopTime;

    DayNightCycle _dayCycle = null!;

    [Inject]
    public void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    public override void RunOnStart()
    {
        if (demoEnd is { Object.ActiveInHierarchy: true }) demoEnd.EnableLastDemoSequence();
        Change(from: normalLook, to: bloodMoonLook);
        bloodMoonController.StartBloodMoon();
    }

    public override State RunCurrentState()
    {
        if (_dayCycle.CurrentPhase == DayPhase.Morning)
        {
            bloodMoonController.EndBloodMoon();
            return peacefulState;
        }
        var isHeld = _dayCycle.dayTime.ToSec(ignoreDays: true) >= timeToStopTime.ToSec(ignoreDays: true) && bloodMoonController.gameWaveMaster.Enabled;
        if (isHeld) _dayCycle.ChangeTickRate(0);
        // A developer has disabled the waves.
        else if (_dayCycle.CurrentTick == 0) _dayCycle.ChangeTickRate(_dayCycle.DefaultTick);
        return this;
    }

    public override void RunOnExit() => Change(from: bloodMoonLook, to: normalLook);

    // Unscaled, because the game may be paused to show the moon.
    void Change(PostVolume from, PostVolume to) =>
        World.Tweens.Run(this, 0, 1, transitionTime, share => (from.Weight, to.Weight) = (1 - share, share)).Unscaled();
}

/// <summary>Plays the music of the blood moon. The clock stands still.</summary>
public sealed class BloodMoonStateMusicOny : State
{
    public required AudioController musicController;
    public required AudioController bloodMoonMusic;

    DayNightCycle _dayCycle = null!;

    [Inject]
    public void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    public override void RunOnStart()
    {
        musicController.FadeOut();
        bloodMoonMusic.PlayAnyTrack();
    }

    public override State RunCurrentState()
    {
        _dayCycle.ChangeTickRate(0);
        bloodMoonMusic.KeepPlaying();
        return this;
    }
}
