/*
 * Holds the places of the signs and the texts that Tales puts along the road. Phrases are wrapped
 * in a new ConversationLine at each build, whereas the ConversationLine entries are created once
 * and shared by the levels that show them.
 */
namespace Fenholt.Scenes;

static class TalesValues
{
    /// <summary>
    /// Whether the value is negative also decides if Tales mirrors the picture.
    /// </summary>
    public const float LeftSign = -64, RightSign = 64;

    public static readonly Phrase[] LeavingLeft =
    [
        Phrase.Of("tale.leaving-left.1"), Phrase.Of("tale.leaving-left.2"), Phrase.Of("tale.leaving-left.3"),
        Phrase.Of("tale.leaving-left.4"),
    ];
    public static readonly Phrase[] LeavingRight =
    [
        Phrase.Of("tale.leaving-right.1"), Phrase.Of("tale.leaving-right.2"), Phrase.Of("tale.leaving-right.3"),
        Phrase.Of("tale.leaving-right.4"),
    ];

    public static readonly Phrase ToTheGraves = Phrase.Of("tale.sign-to-the-graves"), ToTheWilds = Phrase.Of("tale.sign-to-the-wilds");

    // Static, so that lines that were shown once are not written letter by letter again in later levels.
    public static readonly ConversationLine FromTheStump = new(Phrase.Of("tale.from-the-stump"));

    public static readonly ConversationLine[] OfTheTemple =
    [
        new(Phrase.Of("tale.temple.1")),
        new(Phrase.Of("tale.temple.2")),
    ];
}
