namespace Fenholt.UI;

/// <summary>Hides the pointer while the player uses keys or gamepad, and shows it when the mouse moves.</summary>
public sealed class LockCursorOnButtonKeyPress : Component
{
    public required CursorVision _vision;

    PlayerControls _controls = null!;
    Vector2 _pointer;

    [Inject]
    void Construct(PlayerControls controls) => _controls = controls;

    protected override void OnFirstRun() => _pointer = World.Input.Pointer;

    protected override void OnFrame()
    {
        if (_controls.Move.Horizontal != 0 || _controls.Recruit.Vertical != 0) _vision.HideCursor();
        if (World.Input.Pointer == _pointer) return;
        _pointer = World.Input.Pointer;
        _vision.ActivateCursor();
    }
}
