namespace Fenholt.Scenes;

static class NestViewValues
{
    public const float SeenFrom = 20;

    /// <summary>Seconds. The eye needs one for each way.</summary>
    public const float Lasts = 4.2f, LooksUntil = 3.2f;

    /// <summary>With each door that the hero uses, the camera behind it gets a higher priority.</summary>
    public const int AboveAllDoors = 1000;

    /// <summary>Degrees from the lower to the upper edge of the screen.</summary>
    public const float Closer = 24;
    public const float LooksDown = 1.5f;

    // Told once, until the program ends.
    public static readonly ConversationLine[] News = [new(Phrase.Of("nest.news"))];
}
