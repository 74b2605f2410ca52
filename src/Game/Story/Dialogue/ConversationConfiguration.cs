namespace Fenholt.Story;

/// <summary>A part of a line with a colour and a speed of its own.</summary>
public sealed class ConversationConfiguration
{
    public string Text { get; init; } = "";
    public DialogueTextSettings TextSettings { get; init; } = DialogueTextSettings.Usual;

    /// <summary>The text in the player's language.</summary>
    public Func<string>? LocalizedString { get; init; }

    public string LocalizedText => LocalizedString?.Invoke() ?? Text;
}
