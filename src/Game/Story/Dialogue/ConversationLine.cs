using System.Collections.Concurrent;

namespace Fenholt.Story;

/// <summary>One line of a conversation. Once it has been typed completely, it is shown at once in future.</summary>
public sealed class ConversationLine(params ConversationConfiguration[] parts)
{
    static readonly ConcurrentDictionary<Phrase, ConversationLine> s_kept = [];

    public ConversationLine(Phrase text) : this(new ConversationConfiguration { Text = text }) { }

    /// <summary>Returns the same line for the same text until the program ends, in all scenes.</summary>
    public static ConversationLine Of(Phrase text) => s_kept.GetOrAdd(text, static text => new(text));

    public IReadOnlyList<ConversationConfiguration> ConversationConfigurations => parts;
    public Phrase Text => parts[0].LocalizedText;
    public bool ConversationDone { get; private set; }

    public void SetConversationDone(bool isDone) => ConversationDone = isDone;
}
