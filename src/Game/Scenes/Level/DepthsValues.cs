namespace Fenholt.Scenes;

/// <summary>Where the ways down are, what waits there, and what is said about it.</summary>
static class DepthsValues
{
    /// <summary>So deep that nothing of the strip is seen, heard or felt.</summary>
    public const float Floor = -90;

    /// <summary>At the edge of the graveyard.</summary>
    public const float VampireCrypt = -140, CryptWidth = 46;
    public const int ZombiesBehindGate = 2;

    /// <summary>Seconds on the ground, after the first time.</summary>
    public const float VampiresLieFor = 12;
    public const int QuietDays = 2;

    /// <summary>Seconds.</summary>
    public const float CageCallsEvery = 4;
    public static readonly ChamberLight CryptLight = new(Color.Hex("#8078a4"), Color.Hex("#2a2438"), Color.Hex("#b9a0d8"));

    public static readonly ConversationLine EngineersOffer = new("That door? Three good blows. Call me over and send me to it!");
    public static readonly ConversationLine[] FromTheCage = [new("Psst! Up here!"), new("Don't step on the sign. Or do, but get me out first!"), new("They say I am for Sunday.")];
    public static readonly ConversationLine[] HateSpeech = [new("You call that a blow?"), new("We have died before. It passes."), new("Pork. At last."), new("Who left the door open?")];
    public static readonly ConversationLine[] TheyGetUp =
    [
        new("They get up again! Blows alone are not enough for a vampire."),
        new("It takes a stake, or a monk. I have heard of a stake in a mound, down in the hole beyond our right wall."),
    ];
    public static readonly ConversationLine[] LordsWords = [new("My children! Who was that? A pig? I shall remember your face, and the moon shall be red when I come for it.")];
    public static readonly ConversationLine[] EldersWarning =
    [
        new("So he is back. My grandmother spoke of him, and she never joked."),
        new("A red moon will rise tomorrow night. Mend the walls, and put everybody behind them who can hold a fork."),
    ];

    /// <summary>Between the first cocoons.</summary>
    public const float SpiderDen = 201, DenWidth = 56;
    public const int CoinsInDen = 14;
    public static readonly ChamberLight DenLight = new(Color.Hex("#7a6aa0"), Color.Hex("#2c2440"), Color.Hex("#c9a8f0"));

    public const float Hole = 85, HoleWidth = 30;
    public const int ZombiesInHole = 4;

    /// <summary>Seconds between two calls for help.</summary>
    public const float HoleCallsEvery = 9;
    public static readonly ConversationLine[] FromTheHole = [new("Help! We are down here!"), new("Is anybody up there? Anybody with a ladder?"), new("It is dark, and something is scratching.")];
    public static readonly ConversationLine[] FoundInHole = [new("You came! Quick, up the ladder. They are right behind us!")];
    public const string StakeFound = "A stake!";
    public static readonly ChamberLight HoleLight = new(Color.Hex("#8f7480"), Color.Hex("#3d2838"), Color.Hex("#c79a78"));
}
