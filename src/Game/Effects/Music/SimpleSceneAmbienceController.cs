/*
 * Works out in each frame which piece is due and acts only when it differs from the last one, kept
 * in _now. Due makes the choice, and OnFrame passes it to the shared AmbientMusicSys. Ordinary
 * music changes with a slow fade, defeat plays once, and victory runs a routine that goes on to
 * the music for the way home.
 */
namespace Fenholt.Effects;

/// <summary>Decides which music a level plays, depending first on its outcome, then on its phase, then on the hour.</summary>
public sealed class SimpleSceneAmbienceController : Component
{
    const float VolumeAfterWin = 0.35f;

    public AmbienceClip nightMusicClip = AmbienceClip.Nighttime;
    public required StateManager phases;
    public required LevelProgressStateHandler outcome;

    AmbientMusicSys _ambientMusicSys = null!;
    DayNightCycle _dayCycle = null!;
    AmbienceClip? _now;

    [Inject]
    public void Construct(AmbientMusicSys ambientMusicSys, DayNightCycle dayCycle) => (_ambientMusicSys, _dayCycle) = (ambientMusicSys, dayCycle);

    protected override void OnFrame()
    {
        // Null leaves _now untouched, so a piece that is due again after such a gap is not started
        // anew.
        if (Due() is not { } due || due == _now) return;
        _now = due;
        if (due == AmbienceClip.Victory) StartRoutine(Celebrate());
        else if (due == AmbienceClip.Defeat) _ambientMusicSys.PlaySingleClipWithDelay(due, 0);
        else _ambientMusicSys.ChangeTo(due);
    }

    /// <returns>Null: the current music continues.</returns>
    AmbienceClip? Due() => outcome.Outcome switch
    {
        DayOutcome.Won or DayOutcome.SetWon => AmbienceClip.Victory,
        DayOutcome.Fallen or DayOutcome.Lost or DayOutcome.BegunAnew => AmbienceClip.Defeat,
        DayOutcome.Left => null,
        _ => phases.CurrentState switch
        {
            BloodMoonState => AmbienceClip.BloodMoon,
            NightState => AmbienceClip.Battle,
            _ when _dayCycle.CurrentPhase == DayPhase.Default => null,
            _ => _dayCycle.IsNightfall ? nightMusicClip : AmbienceClip.Daytime,
        },
    };

    /// <summary>Plays the fanfare and then quiet music for the way home.</summary>
    IEnumerator<Wait> Celebrate()
    {
        _ambientMusicSys.PlaySingleClipWithDelay(AmbienceClip.Victory, 0);
        // LengthOf returns 0 if no clip is found, so the music for the way home then follows
        // without the wait for a fanfare.
        yield return Wait.RealSeconds(_ambientMusicSys.LengthOf(AmbienceClip.Victory));
        _ambientMusicSys.PlayClipLooped(AmbienceClip.ReturningHome);
        // Has to follow PlayClipLooped, which puts the volume back to its default.
        _ambientMusicSys.ChangeVolume(VolumeAfterWin);
    }
}
