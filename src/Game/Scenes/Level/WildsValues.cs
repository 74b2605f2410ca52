namespace Fenholt.Scenes;

/// <summary>The positions and numbers of graves, cocoons and other dangers beyond the walls.</summary>
static class WildsValues
{
    public const float GraveyardLeft = -330, GraveyardRight = -130;

    /// <summary>Additional enemies for each grave on the fourth night and later. Juggernauts from graves would make these nights too hard.</summary>
    public const int ZombiesFromGrave = 1, JuggernautsFromGrave = 0;

    /// <summary>Nights are counted from 1.</summary>
    public static readonly GravesSpawnPressetsContainer Graveyard = new(
        "Graveyard",
        new GravesSpawnPresset(1, new GraveLevel(2, Templates.ZombieGrave)),
        new GravesSpawnPresset(6, new GraveLevel(3, Templates.ZombieGrave)),
        new GravesSpawnPresset(9, new GraveLevel(2, Templates.ZombieGrave), new GraveLevel(1, Templates.JuggernautGrave)));

    /// <summary>The position of a grave that is already open by day. It is far enough from the crypt not to wake its vampires.</summary>
    public const float OldGravePlace = -124.5f;
    public const int OldGraveFrom = 5;

    public static readonly float[] Cocoons = [188, 214, 292];

    /// <summary>Distance from the outermost wall at which enemies hunt the hero at night, and the seconds between two groups.</summary>
    public const float HuntedBeyond = 60, HuntEvery = 25;
    public static WaveConfig LeftPack => new() { direction = WaveDirection.Left, enemyList = { new("zombie", 2, 0, 1.5f), new("zombie_fast", 1, 3) } };
    public static WaveConfig RightPack => new() { direction = WaveDirection.Right, enemyList = { new("zombie", 2, 0, 1.5f), new("zombie_fast", 1, 3) } };

    /// <summary>Entering the fog starts a wave of its own, once a day.</summary>
    public const float GreenFog = 250, FogWidth = 16;
    public static WaveConfig InFog => new() { direction = WaveDirection.Right, enemyList = { new("zombie", 3, 0, 1.2f), new("zombie_fast", 1, 2) } };

    public const float Stump = 108, StumpPigWanders = 8;

    /// <summary>Seconds between two changes of its direction.</summary>
    public const float StumpPigChangesItsMind = 4;

    public static readonly float[] Oaks = [-119, 129];

    /// <summary>In seconds.</summary>
    public const float OakBearsEvery = 75;

    public static readonly float[] FlowerFields = [-102.5f, 228];
    public const float FieldWidth = 11;

    /// <summary>The flowers snap as a warning before the hero is close enough to get hurt.</summary>
    public const float FlowersSnapWithin = 5, FlowersSnapEvery = 2.2f;
    public const int FlowersInField = 12, CoinsInField = 8;
    public const float FlowersHealth = 20;

    /// <summary>Damage per second for each flower.</summary>
    public const float FlowerHurtsHero = 2, FlowerHurtsPigs = 5;
}
