using Fenholt.Reusable.DialogueSystem.TextSystem;
using Fenholt.UI;

namespace Fenholt.Scenes;

/// <summary>What a designer would tune about the level's interface.</summary>
static class LevelHudValues
{
    public static readonly Color WallInDanger = Color.Hex("#ff5a44");

    /// <summary>In units of the world.</summary>
    public const float DamageLetters = 0.8f, DamageSpread = 0.9f;

    public static FirstStep[] NewcomersSteps =>
    [
        new(0, "Walk with A and D. You strike by yourself.", "Walk with Q and D. You strike by yourself.", "Left stick: walk. You strike by yourself."),
        new(0, "W calls the pigs, 1 throws a grenade.", "Z calls the pigs, 1 throws a grenade.", "Right stick up: call the pigs. X: grenade."),
        new(1, "At a sign, F buys a building.", Gamepad: "At a sign, A buys a building."),
        new(1, "S sends the pigs you lead to build and mend.", Gamepad: "Right stick down sends pigs to build and mend."),
        new(1, "The hourglass hurries a quiet day on."),
    ];

    public static ConversationLine[] LeftWallFell => [new("Our left wall has fallen!")];
    public static ConversationLine[] RightWallFell => [new("Our right wall has fallen!")];
    public static ConversationLine[] MonstersFromLeft => [new("The undead are coming from the left!")];
    public static ConversationLine[] MonstersFromRight => [new("The undead are coming from the right!")];
    public static ConversationLine[] BigWave => [new("There is something in the air. Tonight they will come in crowds.")];
}
