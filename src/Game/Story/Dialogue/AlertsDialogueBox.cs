/*
 * Bundles the appearer, player and controller of the alert box, so that one reference reaches all
 * three.
 */
namespace Fenholt.Story;

/// <summary>The box for short alerts.</summary>
public sealed class AlertsDialogueBox : Component
{
    public required DialogueAppearer DialogueAppearer { get; init; }
    public required DialoguePlayer DialoguePlayer { get; init; }
    public required DialogueController DialogueController { get; init; }
}
