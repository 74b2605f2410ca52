/*
 * Keeps the fight going while it is dark or the hero is in a dungeon, then returns to
 * peacefulState. A blood moon night leads to bloodMoonState instead.
 */
namespace Fenholt.Level;

/// <summary>Fights: a big wave is coming, or the hero is underground.</summary>
public sealed class NightState : State
{
    public required BloodMoonState bloodMoonState;
    public DayTimeState peacefulState = null!;
    public required BloodMoonController bloodMoonController;

    DayNightCycle _dayCycle = null!;
    GameManager _gameManager = null!;

    [Inject]
    public void Construct(DayNightCycle dayCycle, GameManager gameManager) => (_dayCycle, _gameManager) = (dayCycle, gameManager);

    public override State RunCurrentState()
    {
        // Both must be over: a hero still underground at daybreak stays in this state.
        if (!_dayCycle.IsDark && !_gameManager.Player.InDungeon) return peacefulState;
        return bloodMoonController.IsItsNight(_dayCycle) ? bloodMoonState : this;
    }
}
