namespace Fenholt.Units;

/// <summary>The end of the story: the player can only use the pointer.</summary>
public sealed class Temporary_DemoEndState : State
{
    public required CursorVision cursor;

    public override void RunOnStart() => cursor.ActivateCursor();
    public override void RunOnExit() => cursor.HideCursor();
    public override State RunCurrentState() => this;
}
