namespace Fenholt.UI;

/// <summary>Lets the button on its object do what a key does. While a lesson has the keys, it is grey.</summary>
public abstract class PlayerInputButton : Component
{
    Player _player = null!;
    PlayerInput? _input;
    Button _button = null!;

    [Inject]
    void Construct(Player player) => _player = player;

    protected abstract void Press(PlayerInput input);

    protected override void OnCreated()
    {
        _input = _player.Object.GetBelow<PlayerInput>(includeInactive: true);
        _button = Require<Button>();
        _button.onClick.AddListener(() =>
        {
            if (_input is not null) Press(_input);
        });
    }

    protected override void OnFrame() => _button.Interactable = _input is not { IsTaught: true };
}
