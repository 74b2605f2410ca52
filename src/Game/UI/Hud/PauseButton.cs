namespace Fenholt.UI;

/// <summary>Lets the button on its object stop the game, as its key does.</summary>
public sealed class PauseButton : Component
{
    Player _player = null!;
    PlayerInput? _input;
    Button _button = null!;

    [Inject]
    void Construct(Player player) => _player = player;

    protected override void OnCreated()
    {
        _input = _player.Object.GetBelow<PlayerInput>(includeInactive: true);
        _button = Require<Button>();
        _button.onClick.AddListener(() => _input?.OpenMenu());
    }

    protected override void OnFrame() => _button.Interactable = _input is not { IsTaught: true };
}
