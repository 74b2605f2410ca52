namespace Fenholt.UI;

/// <summary>The key that the player uses for everything goes on here, too, while the game stands still.</summary>
public sealed class PressedByUseKey : Component
{
    PlayerControls _controls = null!;
    Button _button = null!;

    [Inject]
    void Construct(PlayerControls controls) => _controls = controls;

    protected override void OnCreated() => _button = Require<Button>();

    protected override void OnFrame()
    {
        if (World.Time.IsPaused && _controls.Use.Pressed) _button.onClick.Invoke();
    }
}
