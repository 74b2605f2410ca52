namespace Fenholt.Scenes;

static class NestViewValues
{
    public const float SeenFrom = 20;

    /// <summary>In seconds. The camera needs one second for each way.</summary>
    public const float Lasts = 4.2f, LooksUntil = 3.2f;

    /// <summary>The camera of a room gets a higher priority with each door that the hero uses.</summary>
    public const int AboveAllDoors = 1000;

    /// <summary>Field of view in degrees.</summary>
    public const float Closer = 24;
    public const float LooksDown = 1.5f;

    // Static, so that a line that was shown once is not written letter by letter again in later levels.
    public static readonly ConversationLine[] News = [new(Phrase.Of("nest.news"))];
}
