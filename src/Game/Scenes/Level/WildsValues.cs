using Fenholt.Graves;

namespace Fenholt.Scenes;

/// <summary>Where graves grow, how many, and where the spiders keep their young.</summary>
static class WildsValues
{
    public const float GraveyardLeft = -330, GraveyardRight = -130;

    /// <summary>Nights are counted from 1; from the fourth on, every grave sends somebody along with the waves.</summary>
    public static readonly GravesSpawnPressetsContainer Graveyard = new(
        "Graveyard",
        new GravesSpawnPresset(1, new GraveLevel(2, Templates.ZombieGrave)),
        new GravesSpawnPresset(6, new GraveLevel(3, Templates.ZombieGrave)),
        new GravesSpawnPresset(9, new GraveLevel(2, Templates.ZombieGrave), new GraveLevel(1, Templates.JuggernautGrave)));

    public static readonly float[] Cocoons = [188, 214, 292];
}
