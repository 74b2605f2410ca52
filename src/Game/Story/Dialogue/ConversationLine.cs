namespace Fenholt.Story;

/// <summary>One line of a conversation. What was shown once to its end is shown whole from then on.</summary>
public sealed class ConversationLine(params ConversationConfiguration[] parts)
{
    public ConversationLine(Phrase text) : this(new ConversationConfiguration { Text = text }) { }

    public IReadOnlyList<ConversationConfiguration> ConversationConfigurations => parts;
    public Phrase Text => parts[0].LocalizedText;
    public bool ConversationDone { get; private set; }

    public void SetConversationDone(bool isDone) => ConversationDone = isDone;
}
