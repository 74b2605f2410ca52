/*
 * Decides on each run whether the peace lasts. A big wave or a hero in a dungeon leads to
 * battleState, a blood moon night to bloodMoonState.
 */
namespace Fenholt.Level;

/// <summary>Peaceful hours, without battle music.</summary>
public sealed class DayTimeState : State
{
    public required BloodMoonState bloodMoonState;
    public required NightState battleState;
    public required BloodMoonController bloodMoonController;
    public BigWaveAlertController? bigWaveAlert;

    DayNightCycle _dayCycle = null!;
    GameManager _gameManager = null!;

    [Inject]
    public void Construct(DayNightCycle dayCycle, GameManager gameManager) => (_dayCycle, _gameManager) = (dayCycle, gameManager);

    public override State RunCurrentState()
    {
        // Tested first, so the blood moon is then reached through battleState, which checks for it
        // too.
        if (bigWaveAlert is { BigWaveRunning: true } || _gameManager.Player.InDungeon) return battleState;
        return bloodMoonController.IsItsNight(_dayCycle) ? bloodMoonState : this;
    }
}
