using Fenholt.Reusable.DialogueSystem.TextSystem;

namespace Fenholt.Scenes;

/// <summary>Where the ways down are, what waits there, and what is said about it.</summary>
static class DepthsValues
{
    /// <summary>So deep that nothing of the strip is seen, heard or felt.</summary>
    public const float Floor = -90;

    public const float Hole = 73, HoleWidth = 30;
    public const int ZombiesInHole = 4;

    /// <summary>Seconds between two calls for help.</summary>
    public const float HoleCallsEvery = 9;
    public static readonly ConversationLine[] FromTheHole = [new("Help! We are down here!"), new("Is anybody up there? Anybody with a ladder?"), new("It is dark, and something is scratching.")];
    public static readonly ConversationLine[] FoundInHole = [new("You came! Quick, up the ladder. They are right behind us!")];
    public static readonly ChamberLight HoleLight = new(Color.Hex("#8f7480"), Color.Hex("#3d2838"), Color.Hex("#c79a78"));
}
