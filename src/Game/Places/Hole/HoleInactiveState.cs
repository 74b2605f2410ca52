namespace Fenholt.Places;

/// <summary>Nobody is left in the hole today. Those who were saved know whom they owe it to.</summary>
public sealed class HoleInactiveState : State
{
    public required HoleDungeonController controller;
    public ConversationLine[] _thanks = [];

    public override void RunOnStart() => controller.LetPigsThank(_thanks);
    public override State RunCurrentState() => this;
}
