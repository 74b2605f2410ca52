namespace Fenholt.Scenes;

static class ErrandsValues
{
    /// <summary>Between the fire and the town hall, away from the buttons of both.</summary>
    public const float ElderPlace = -5.6f;

    /// <summary>Over the question mark that he shows; nobody on the town hall stands behind it.</summary>
    public static readonly Vector3 AboveMark = new(-1.3f, 5.6f, 0);

    /// <summary>Where an arrow leaves the name of a heap free, or that of an oak.</summary>
    public const float AboveName = 6, AboveCrown = 7.7f;

    /// <summary>How many he has for one day.</summary>
    public const int EachDay = 2;

    /// <summary>The day, counted from 0, on which he speaks of the vampires: nobody has lessons any more.</summary>
    public const int HuntBegins = 3;

    public const float LetterWait = 0.02f;
    public static readonly Color Done = Color.Hex("#b8e07a");

    // Whoever has heard them once sees them whole, until the program ends.
    public static readonly ConversationLine FirstGreeting = new(Phrase.Of("errand.greeting"));

    public static readonly ConversationLine[] Greetings =
    [
        new(Phrase.Of("errand.hello-1")), new(Phrase.Of("errand.hello-2")), new(Phrase.Of("errand.hello-3")),
        new(Phrase.Of("errand.hello-4")), new(Phrase.Of("errand.hello-5")),
    ];

    /// <summary>Coins for an errand.</summary>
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
