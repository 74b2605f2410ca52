namespace Fenholt.Units;

/// <summary>The story is told: the player has only the pointer left.</summary>
public sealed class Temporary_DemoEndState : State
{
    public required CursorVision cursor;

    public override void RunOnStart() => cursor.ActivateCursor();
    public override void RunOnExit() => cursor.HideCursor();
    public override State RunCurrentState() => this;
}
