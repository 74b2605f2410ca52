namespace Fenholt.Scenes;

static class ErrandsValues
{
    /// <summary>The elder stands between the fire and the town hall, away from the buttons of both.</summary>
    public const float ElderPlace = -5.6f;

    /// <summary>The hint for the use key: above the elder's question mark, and not in front of the archers on the town hall.</summary>
    public static readonly Vector3 AboveMark = new(-1.3f, 5.6f, 0);

    /// <summary>The height at which an arrow does not cover the name of a heap or of an oak.</summary>
    public const float AboveName = 6, AboveCrown = 7.7f;

    /// <summary>The number of the elder's quests for each day.</summary>
    public const int EachDay = 2;

    /// <summary>The day, counted from 0, on which the quests about the vampires begin. The tutorial is over by then.</summary>
    public const int HuntBegins = 3;

    public const float LetterWait = 0.02f;
    public static readonly Color Done = Color.Hex("#b8e07a");

    // Static, so that lines that were shown once are not written letter by letter again in later levels.
    public static readonly ConversationLine FirstGreeting = new(Phrase.Of("errand.greeting"));

    public static readonly ConversationLine[] Greetings =
    [
        new(Phrase.Of("errand.hello-1")), new(Phrase.Of("errand.hello-2")), new(Phrase.Of("errand.hello-3")),
        new(Phrase.Of("errand.hello-4")), new(Phrase.Of("errand.hello-5")),
    ];

    /// <summary>Coins for each quest.</summary>
    public const int Reward = 5;

    public static readonly ConversationLine[] Thanks =
    [
        new(Phrase.Of("errand.thanks-1")), new(Phrase.Of("errand.thanks-2")), new(Phrase.Of("errand.thanks-3")),
    ];
    public static readonly ConversationLine AtNight = new(Phrase.Of("errand.at-night"));

    public static readonly ConversationLine[] SmallTalk =
    [
        new(Phrase.Of("errand.chat-1")), new(Phrase.Of("errand.chat-2")), new(Phrase.Of("errand.chat-3")),
        new(Phrase.Of("errand.chat-4")), new(Phrase.Of("errand.chat-5")), new(Phrase.Of("errand.chat-6")),
    ];
}
