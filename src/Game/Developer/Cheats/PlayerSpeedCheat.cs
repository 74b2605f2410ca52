namespace Fenholt.Developer;

/// <summary>Multiplies the speed instead of setting it, because potions and sprints may start or end while it is on.</summary>
public sealed class PlayerSpeedCheat : CheatWithToggle
{
    public float _newMaxSpeed = 100;

    Movement _movement = null!;
    float _factor;

    public override ButtonInfo ButtonInfo => Info("SpeedHack");

    [Inject]
    void Construct(Player player)
    {
        _movement = player.movement;
        _factor = _newMaxSpeed / _movement.MaxSpeed;
    }

    protected override void OnToggled(bool newValue) => _movement.MaxSpeed *= newValue ? _factor : 1 / _factor;
}
