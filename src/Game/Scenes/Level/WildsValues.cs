namespace Fenholt.Scenes;

/// <summary>Where graves grow, how many, and where the spiders keep their young.</summary>
static class WildsValues
{
    public const float GraveyardLeft = -330, GraveyardRight = -130;

    /// <summary>From the fourth night on, graves send somebody along with the waves. A mountain more would be too much for anybody.</summary>
    public const int ZombiesFromGrave = 1, JuggernautsFromGrave = 0;

    /// <summary>Nights are counted from 1.</summary>
    public static readonly GravesSpawnPressetsContainer Graveyard = new(
        "Graveyard",
        new GravesSpawnPresset(1, new GraveLevel(2, Templates.ZombieGrave)),
        new GravesSpawnPresset(6, new GraveLevel(3, Templates.ZombieGrave)),
        new GravesSpawnPresset(9, new GraveLevel(2, Templates.ZombieGrave), new GraveLevel(1, Templates.JuggernautGrave)));

    /// <summary>Where one grave stands all day, from this day on: so far from the crypt that whoever waits there wakes nobody in it.</summary>
    public const float OldGravePlace = -124.5f;
    public const int OldGraveFrom = 5;

    public static readonly float[] Cocoons = [188, 214, 292];

    /// <summary>How far from his outermost wall the hero is hunted in the dark, and how many seconds lie between two packs.</summary>
    public const float HuntedBeyond = 60, HuntEvery = 25;
    public static WaveConfig LeftPack => new() { direction = WaveDirection.Left, enemyList = { new("zombie", 2, 0, 1.5f), new("zombie_fast", 1, 3) } };
    public static WaveConfig RightPack => new() { direction = WaveDirection.Right, enemyList = { new("zombie", 2, 0, 1.5f), new("zombie_fast", 1, 3) } };

    /// <summary>Whoever walks into it is met by a pack of its own, once a day.</summary>
    public const float GreenFog = 250, FogWidth = 16;
    public static WaveConfig InFog => new() { direction = WaveDirection.Right, enemyList = { new("zombie", 3, 0, 1.2f), new("zombie_fast", 1, 2) } };

    public const float Stump = 108, StumpPigWanders = 8;

    /// <summary>Seconds between two of its ideas where to go.</summary>
    public const float StumpPigChangesItsMind = 4;

    public static readonly float[] Oaks = [-119, 129];

    /// <summary>Seconds.</summary>
    public const float OakBearsEvery = 75;

    public static readonly float[] FlowerFields = [-102.5f, 228];
    public const float FieldWidth = 11;

    /// <summary>They snap at whoever comes so near, before they can hurt him.</summary>
    public const float FlowersSnapWithin = 5, FlowersSnapEvery = 2.2f;
    public const int FlowersInField = 12, CoinsInField = 8;
    public const float FlowersHealth = 20;

    /// <summary>Health a second and flower.</summary>
    public const float FlowerHurtsHero = 2, FlowerHurtsPigs = 5;
}
