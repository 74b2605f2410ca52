namespace Fenholt.Story;

/// <summary>A short animation that shows one action of the player, with a line of text.</summary>
/// <param name="Name">The name under which the device saves that it was shown.</param>
/// <param name="VideoClip">Plays as long as it exists.</param>
public sealed record VideoTutorial(string Name, ConversationLine Line, Template VideoClip)
{
    public Phrase Text => Line.Text;
}
