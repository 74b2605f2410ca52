namespace Fenholt.UI;

/// <summary>Presses its button after a key has been held for a moment, because the action cannot be undone.</summary>
public sealed class PressedByHolding : Component
{
    const float Seconds = 0.7f;

    public required Func<PlayerControls, Controlls> key;

    /// <summary>Fills while the key is held.</summary>
    public required Image ring;

    PlayerControls _controls = null!;
    Button _button = null!;
    bool _isPressed;

    [Inject]
    void Construct(PlayerControls controls) => _controls = controls;

    protected override void OnCreated() => _button = Require<Button>();

    protected override void OnFrame()
    {
        var control = key(_controls);
        var share = control.Hold && !World.Time.IsPaused && _button.IsUsable ? control.HeldFor / Seconds : 0;
        ring.FillAmount = MathF.Min(share, 1);
        if (share >= 1 && !_isPressed) _button.onClick.Invoke();
        _isPressed = share >= 1;
    }
}
