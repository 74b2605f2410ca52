namespace Fenholt.Scenes;

/// <summary>What the elder asks for. Names of keys stand in braces, see <see cref="KeyNames"/>.</summary>
static class ErrandsValues
{
    /// <summary>Between the fire and the town hall, away from the buttons of both.</summary>
    public const float ElderPlace = -5;

    /// <summary>How many he has for one day.</summary>
    public const int EachDay = 2;

    public const float LetterWait = 0.02f;
    public static readonly Color Done = Color.Hex("#b8e07a");

    public const string
        Greeting = "There you are! Sit with me for a moment. My legs are old, but my eyes are good: there is always something to do here.",

        LookIntoBag = "Look into your bag", LookIntoBagAsked = "First of all: do you know what you carry around with you? {bag} opens your bag.",
        ThrowGrenade = "Throw a grenade", ThrowGrenadeAsked = "And those round things on your belt are no turnips. Throw one with {throw}, and please not at me.",
        StandGuard = "Have a pig guard the left wall", StandGuardAsked = "Nobody watches our left wall. Call a pig with {call}, take him there and leave him with {send}.",
        AllLearned = "You will do well. When you look for something to do, come and ask me: {use} is all it takes.",

        FetchSacks = "Search the lost sacks", FetchSacksRight = "Somebody has lost his sacks out there on the right. Take a pig along and have him look: what he finds is yours.",
        FetchSacksLeft = "There are sacks lying out there on the left, far beyond the wall. Have a pig look into them before the rain does.",
        MendHall = "Have the town hall mended", MendHallAsked = "Have you seen our town hall? It rains onto my bed. Send a few pigs to mend it.",
        ManTower = "Send an archer onto the tower", ManTowerAsked = "An empty tower frightens nobody. Take an archer there and send him up with {send}.",
        ComeBack = "Go back to the elder";
}
