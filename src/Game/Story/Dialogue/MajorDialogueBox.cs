namespace Fenholt.Reusable.DialogueSystem.TextSystem;

/// <summary>The box for the story's conversations.</summary>
public sealed class MajorDialogueBox : Component
{
    public required DialogueAppearer DialogueAppearer { get; init; }
    public required DialogueController DialogueController { get; init; }
}
