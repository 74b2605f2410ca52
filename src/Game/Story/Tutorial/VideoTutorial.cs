namespace Fenholt.Story;

/// <summary>A short scene that shows one thing which the player can do, with a line about it.</summary>
/// <param name="Name">Under which the device remembers it.</param>
/// <param name="VideoClip">Plays as long as it stands.</param>
public sealed record VideoTutorial(string Name, ConversationLine Line, Template VideoClip)
{
    public Phrase Text => Line.Text;
}
