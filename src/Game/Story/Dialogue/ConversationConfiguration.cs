namespace Fenholt.Story;

/// <summary>A part of a line with its own colour and speed.</summary>
public sealed class ConversationConfiguration
{
    public Phrase Text { get; init; } = Phrase.Empty;
    public DialogueTextSettings TextSettings { get; init; } = DialogueTextSettings.Usual;

    public static implicit operator ConversationConfiguration(Phrase text) => new() { Text = text };

    public Phrase LocalizedText
    {
        get
        {
            if (Text.IsPlain && Text != Phrase.Empty) Log.Info($"There's no localized version of {Text}");
            return Text;
        }
    }
}
