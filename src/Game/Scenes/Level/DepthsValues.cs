namespace Fenholt.Scenes;

/// <summary>The positions, contents and texts of the underground places.</summary>
static class DepthsValues
{
    /// <summary>
    /// The height of the floors. They are so deep that objects on the strip are neither visible nor audible, and do not collide with those below.
    /// </summary>
    public const float Floor = -90;

    /// <summary>The enemies do less damage than on the strip, so that a new hero can survive.</summary>
    public const float ZombiesDamage = 5, VampiresDamage = 7, JuggernautsDamage = 12;

    /// <summary>The crypt is at the edge of the graveyard.</summary>
    public const float VampireCrypt = -140, CryptWidth = 46;

    /// <summary>Position of the pentagram, between the exit and the coffins.</summary>
    public const float VampireSign = VampireCrypt - 13.5f;
    public const int ZombiesBehindGate = 2;
    public static WaveConfig AtCryptDoor => new() { direction = WaveDirection.Random, enemyList = { new("zombie", 2, 0, 2) } };

    /// <summary>Seconds that the vampires stay on the ground, except for the first time.</summary>
    public const float VampiresLieFor = 12;
    public const int QuietDays = 2;

    /// <summary>In seconds.</summary>
    public const float CageCallsEvery = 4;
    public static readonly ChamberLight CryptLight = new(Color.Hex("#8078a4"), Color.Hex("#2a2438"), Color.Hex("#b9a0d8"));

    public static readonly ConversationLine EngineersOffer = new(Phrase.Of("crypt.engineers-offer"));
    public static readonly ConversationLine FromTheOpenCage = new(Phrase.Of("crypt.from-the-open-cage"));
    public static readonly ConversationLine FromTheFreed = new(Phrase.Of("crypt.freed"));
    public static readonly ConversationLine[] FromTheCage =
    [
        new(Phrase.Of("crypt.from-the-cage.1")), new(Phrase.Of("crypt.from-the-cage.2")), new(Phrase.Of("crypt.from-the-cage.3")),
    ];
    public static readonly ConversationLine[] HateSpeech =
    [
        new(Phrase.Of("crypt.vampires.1")), new(Phrase.Of("crypt.vampires.2")), new(Phrase.Of("crypt.vampires.3")),
        new(Phrase.Of("crypt.vampires.4")),
    ];
    public static readonly ConversationLine[] TheyGetUp = [new(Phrase.Of("crypt.they-get-up.1"))];
    public static readonly ConversationLine[] LordsWords = [new(Phrase.Of("crypt.lords-words"))];
    public static readonly ConversationLine[] MorningAfterEnd = [new(Phrase.Of("end.morning-after"))];
    public static readonly ConversationLine[] EldersWarning = [new(Phrase.Of("crypt.elder-about-lord.1"))];

    /// <summary>For the number of nights until the red moon.</summary>
    public static readonly ConversationLine[] RedMoonRises =
    [
        new(Phrase.Of("hunt.moon-tonight")), new(Phrase.Of("crypt.elder-about-lord.2")), new(Phrase.Of("hunt.moon-after-tomorrow")),
    ];

    /// <summary>The den is between the first cocoons.</summary>
    public const float SpiderDen = 201, DenWidth = 56;
    public const int CoinsInDen = 14;
    public static readonly ChamberLight DenLight = new(Color.Hex("#7a6aa0"), Color.Hex("#2c2440"), Color.Hex("#c9a8f0"));

    public const float Hole = 148, HoleWidth = 30;

    /// <summary>Position of the mound with the stake.</summary>
    public const float HoleMound = Hole + 11.5f;
    public const int ZombiesInHole = 3;

    /// <summary>Seconds between two calls for help.</summary>
    public const float HoleCallsEvery = 9;
    public static readonly ConversationLine[] FromTheHole =
    [
        new(Phrase.Of("hole.calling.1")), new(Phrase.Of("hole.calling.2")), new(Phrase.Of("hole.calling.3")),
    ];
    public static readonly ConversationLine[] FoundInHole = [new(Phrase.Of("hole.found"))];
    public static readonly ConversationLine[] SavedFromHole = [new(Phrase.Of("hole.saved.1")), new(Phrase.Of("hole.saved.2"))];
    public static readonly Phrase StakeFound = Phrase.Of("hole.stake-found");
    public static readonly ChamberLight HoleLight = new(Color.Hex("#8f7480"), Color.Hex("#3d2838"), Color.Hex("#c79a78"));
}
