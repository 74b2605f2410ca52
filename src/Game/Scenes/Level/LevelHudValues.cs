namespace Fenholt.Scenes;

/// <summary>What a designer would tune about the level's interface.</summary>
static class LevelHudValues
{
    public static readonly Color WallInDanger = Color.Hex("#ff5a44");

    /// <summary>In units of the world.</summary>
    public const float DamageLetters = 0.8f, DamageSpread = 0.9f, DamageStep = 0.6f;

    public static ConversationLine[] LeftWallFell => [new("Our left wall has fallen!")];
    public static ConversationLine[] RightWallFell => [new("Our right wall has fallen!")];
    public static ConversationLine[] MonstersFromLeft => [new("The undead are coming from the left!")];
    public static ConversationLine[] MonstersFromRight => [new("The undead are coming from the right!")];
    public static ConversationLine[] BigWave => [new("There is something in the air. Tonight they will come in crowds.")];
}
