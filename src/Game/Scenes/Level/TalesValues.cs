/*
 * Holds the spoken lines and sign texts of the level, together with the x positions of a sign on
 * either side.
 */
namespace Fenholt.Scenes;

static class TalesValues
{
    /// <summary>
    /// Both lie outside the fence, which runs from FenceLeft at -61 to FenceRight at 60 in
    /// TownValues, so a longer fence means moving these as well.
    /// </summary>
    public const float LeftSign = -64, RightSign = 64;

    public static readonly string[] LeavingLeft = ["Do we really have to go out there?", "I only came for the coins.", "If I squeal, run.", "My mother wanted me to be a baker."];
    public static readonly string[] LeavingRight = ["Smells of mushrooms.", "That is not mushrooms.", "Stay close to the hero!", "Last one back cleans the trough."];

    public const string ToTheGraves = "Graveyard. Visitors tend to stay.", ToTheWilds = "Here ends Fenholt. Please shut the gate!";

    // Told once and for all, until the program ends.
    public static readonly ConversationLine FromTheStump = new("Psst! There is nobody in this stump.");

    public static readonly ConversationLine[] OfTheTemple =
    [
        new("Our old temple! A pig who kneels at its door goes into the light, as soon as you have lit the fire."),
        new("They say that after the third one a monk comes out, and that vampires fear him more than the sun."),
    ];
}
