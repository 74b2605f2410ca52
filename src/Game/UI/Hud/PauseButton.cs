namespace Fenholt.UI;

/// <summary>Lets the button on its object stop the game, as its key does.</summary>
public sealed class PauseButton : Component
{
    Player _player = null!;

    [Inject]
    void Construct(Player player) => _player = player;

    protected override void OnCreated() => Require<Button>().onClick.AddListener(() => _player.Object.GetBelow<PlayerInput>()?.OpenMenu());
}
