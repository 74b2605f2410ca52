namespace Fenholt.UI;

/// <summary>Makes its button do the same as a key. It is disabled while a lesson controls the keys.</summary>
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
