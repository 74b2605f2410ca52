/*
 * Fixed colours, sizes and warning texts for the level's interface; LevelNews takes the warnings
 * and HallInDanger from here through a static using and hands them to the components that show
 * them.
 */
namespace Fenholt.Scenes;

/// <summary>Values for tuning the level's interface.</summary>
static class LevelHudValues
{
    public static readonly Color HallInDanger = Color.Hex("#ff5a44"), WallInDanger = Color.Hex("#ff1408"), HealthLeft = Color.Hex("#dc4a4c");

    /// <summary>In units of the world.</summary>
    public const float DamageLetters = 0.8f, DamageSpread = 0.5f, DamageStep = 0.6f;

    /// <summary>A popup is wide enough for a whole sentence in the largest size.</summary>
    public const float PopupWidth = 16;

    /// <summary>
    /// Each read builds a new array with a new line, so two readers do not share one. The same
    /// holds for the warnings below. Phrase.Of gets a key here, not the sentence itself, so a
    /// renamed key must change in the texts too.
    /// </summary>
    public static ConversationLine[] LeftWallFell => [new(Phrase.Of("alert.left-wall-fell"))];
    public static ConversationLine[] RightWallFell => [new(Phrase.Of("alert.right-wall-fell"))];
    public static ConversationLine[] LastLeftWallFell => [new(Phrase.Of("alert.last-left-wall-fell"))];
    public static ConversationLine[] LastRightWallFell => [new(Phrase.Of("alert.last-right-wall-fell"))];
    public static ConversationLine[] HallAttacked => [new(Phrase.Of("alert.hall-attacked"))];
    public static ConversationLine[] MonstersFromLeft => [new(Phrase.Of("alert.monsters-left"))];
    public static ConversationLine[] MonstersFromRight => [new(Phrase.Of("alert.monsters-right"))];
    public static ConversationLine[] BareHands => [new(Phrase.Of("alert.bare-hands"))];
    public static ConversationLine[] BigWave => [new(Phrase.Of("alert.big-wave"))];
}
