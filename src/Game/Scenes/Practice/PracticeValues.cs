/*
 * Holds the numbers that the practice field is laid out and balanced with: places along the road,
 * the purse, the health of structures and the enemy waves, which a small helper builds once when
 * the class is initialised.
 */
namespace Fenholt.Scenes;

/// <summary>Values for tuning the practice field.</summary>
static class PracticeValues
{
    public const float Left = -120, Right = 120;
    public const float Hall = 0, LeftWall = -25, RightWall = 25, Tower = -19, SpareGround = 20;
    public const float Exit = 15, ArcheryRange = 32, Elder = -13.4f, Sleepers = -52, Skull = -32;

    /// <summary>Places with work for farm workers.</summary>
    public const float Stall = 10, Acorns = 48, Rubbish = 57;

    public const int Purse = 150;

    /// <summary>Appear along the road when the left wall has been built.</summary>
    public static readonly float[] Lamps = [-9, -16, -22];
    public static readonly string[] Pupils =
    [
        DataStrings.Units.Archer, DataStrings.Units.Archer, DataStrings.Units.CrossbowMan, DataStrings.Units.villager_worker,
    ];
    /// <summary>
    /// SimpleStructures gives the plain health to a structure that can still be replaced and the
    /// strong one to its successor, so a wall has 300 and the next one 450.
    /// </summary>
    public const float WallHealth = 300, StrongWallHealth = 450, TowerHealth = 400, StrongTowerHealth = 600, RepairedEachSecond = 15;

    /// <summary>Counted from the first wave.</summary>
    public const float SecondsUntilExit = 60;

    public static readonly WaveConfig[] Waves =
    [
        Wave(("zombie", 2)), Wave(("zombie", 3), ("zombie_spider", 1)), Wave(("zombie", 2)),
    ];
    public static readonly WaveConfig[] SmallWaves = [Wave(("zombie", 2))];

    /// <summary>
    /// Each pair becomes one entry in the order given, so the second wave lists three zombies and
    /// then one spider.
    /// </summary>
    static WaveConfig Wave(params (string Id, int Count)[] enemies)
    {
        var wave = new WaveConfig { Day = 1, direction = WaveDirection.Left };
        foreach (var (id, count) in enemies) wave.enemyList.Add(new(id, count, waitBetweenEnemyTypes: 0, waitEnemy: 1.2f));
        return wave;
    }
}
