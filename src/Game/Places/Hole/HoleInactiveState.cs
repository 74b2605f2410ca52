namespace Fenholt.Places;

/// <summary>The hole is empty for today. The rescued pigs thank the hero.</summary>
public sealed class HoleInactiveState : State
{
    public required HoleDungeonController controller;
    public ConversationLine[] _thanks = [];

    public override void RunOnStart() => controller.LetPigsThank(_thanks);
    public override State RunCurrentState() => this;
}
