/*
 * Copies the toggle's state to the injected player's immortality flag, so switching it off clears
 * the flag again.
 */
namespace Fenholt.Developer;

public sealed class PlayerImmortalityCheat : CheatWithToggle
{
    Player _player = null!;

    public override ButtonInfo ButtonInfo => Info("Player Immortality");

    [Inject]
    void Construct(Player player) => _player = player;

    protected override void OnToggled(bool newValue) => _player.IsImmortal = newValue;
}
