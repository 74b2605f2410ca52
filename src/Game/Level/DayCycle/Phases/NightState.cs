namespace Fenholt.Level;

/// <summary>Battle: a big wave is on its way, or the hero has gone underground.</summary>
public sealed class NightState : State
{
    public BloodMoonState bloodMoonState = null!;
    public DayTimeState peacefulState = null!;
    public BloodMoonController bloodMoonController = null!;

    DayNightCycle _dayCycle = null!;
    GameManager _gameManager = null!;

    [Inject]
    public void Construct(DayNightCycle dayCycle, GameManager gameManager) => (_dayCycle, _gameManager) = (dayCycle, gameManager);

    public override State RunCurrentState()
    {
        if (!_dayCycle.IsDark && !_gameManager.Player.InDungeon) return peacefulState;
        return bloodMoonController.IsItsNight(_dayCycle) ? bloodMoonState : this;
    }
}
