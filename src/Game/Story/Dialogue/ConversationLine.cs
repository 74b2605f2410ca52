namespace Fenholt.Reusable.DialogueSystem.TextSystem;

/// <summary>One line of a conversation.</summary>
public sealed class ConversationLine(string text)
{
    public string Text { get; } = text;
}
