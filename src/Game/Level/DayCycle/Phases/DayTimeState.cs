namespace Fenholt.Level;

/// <summary>Peace: the land is heard, and no music of battle.</summary>
public sealed class DayTimeState : State
{
    public BloodMoonState bloodMoonState = null!;
    public NightState battleState = null!;
    public BloodMoonController bloodMoonController = null!;
    public BigWaveAlertController? bigWaveAlert;

    AmbientMusicSys _ambienceController = null!;
    DayNightCycle _dayCycle = null!;
    GameManager _gameManager = null!;

    [Inject]
    public void Construct(AmbientMusicSys ambienceController, DayNightCycle dayCycle, GameManager gameManager) =>
        (_ambienceController, _dayCycle, _gameManager) = (ambienceController, dayCycle, gameManager);

    public override State RunCurrentState()
    {
        if (bigWaveAlert is { BigWaveRunning: true } || _gameManager.Player.InDungeon) return LeavePeace(battleState);
        if (bloodMoonController.IsItsNight(_dayCycle)) return LeavePeace(bloodMoonState);
        // A day that has been decided pauses the game, and the silence after it is meant.
        if (!World.Time.IsPaused) _ambienceController.Resume();
        return this;
    }

    State LeavePeace(State next)
    {
        _ambienceController.StopAmbience();
        return next;
    }
}
