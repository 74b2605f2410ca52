namespace Fenholt.Scenes;

/// <summary>The equipment beyond the walls and its positions, in the order in which it appears.</summary>
static class FindsValues
{
    public static readonly (string Item, float X)[] Order =
    [
        ("leather_cap", 101), ("axe-1", -96.5f), ("leather_vest", 122), ("leather_bracers", -115), ("Spear-1", 130), ("iron_helmet", -120),
        ("chain_mail", 138), ("halberd-1", -124), ("iron_bracers", 157), ("knight_helmet", 174), ("knight_bracers", -96.5f),
        ("knight_armour", 181), ("knight_sword", -115),
    ];

    public const float HalfWidth = 2.5f, SecondsToHint = 25;

    public static readonly Phrase ToTheLeft = Phrase.Of("find.left"), ToTheRight = Phrase.Of("find.right");
}
