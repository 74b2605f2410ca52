using System.Collections.Concurrent;

namespace Fenholt.Story;

/// <summary>One line of a conversation. What was shown once to its end is shown whole from then on.</summary>
public sealed class ConversationLine(params ConversationConfiguration[] parts)
{
    static readonly ConcurrentDictionary<Phrase, ConversationLine> s_kept = [];

    public ConversationLine(Phrase text) : this(new ConversationConfiguration { Text = text }) { }

    /// <summary>The same one for the rest of the program's run, however many scenes are built with it.</summary>
    public static ConversationLine Of(Phrase text) => s_kept.GetOrAdd(text, static text => new(text));

    public IReadOnlyList<ConversationConfiguration> ConversationConfigurations => parts;
    public Phrase Text => parts[0].LocalizedText;
    public bool ConversationDone { get; private set; }

    public void SetConversationDone(bool isDone) => ConversationDone = isDone;
}
