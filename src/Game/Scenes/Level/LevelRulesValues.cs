namespace Fenholt.Scenes;

/// <summary>What a designer would tune about a day and its night. How long they last, and who comes, stands in the balance table.</summary>
static class LevelRulesValues
{
    public static readonly DayTime Dawn = new(0, 5, 0, 0);
    public static readonly DayTime Sunset = new(0, 17, 0, 0);

    /// <summary>Hours.</summary>
    public const int Twilight = 1;

    /// <summary>How many times faster the day passes for who does not want to wait for the night.</summary>
    public const float HurriedDay = 12;

    /// <summary>A set that was lost begins anew with days won before: they must still pay.</summary>
    public const bool RepeatedDaysPayLess = false;

    /// <summary>How far enemies appear beyond a hero who has left the walls behind him.</summary>
    public const float EnemiesBeyondHero = 50;

    /// <summary>Where they appear, on both sides, in a settlement that has never had a wall.</summary>
    public const float EnemiesWithoutWalls = 90;

    /// <summary>How far the hero may go beyond the outermost walls.</summary>
    public const float MapEndBeyondWalls = 400;

    /// <summary>Where the ends of the map wait until the walls stand.</summary>
    public const float Beyond = 1000;

    /// <summary>Of each kind of enemy, as many are built before the night begins.</summary>
    public const int EnemiesReady = 15;

    /// <summary>Counted from 0: the last day of a set.</summary>
    public const int BloodMoonNight = 9;
    public static readonly DayTime BloodMoonStopsClock = new(0, 23, 0, 0);

    /// <summary>Seconds.</summary>
    public const float BloodMoonRise = 4;

    /// <summary>On top of the red light itself.</summary>
    public static readonly PostValues BloodMoonLook = new() { Contrast = 0.35f, Vignette = 0.5f, Bloom = 1.2f };

    /// <summary>They come on top of the day's own waves.</summary>
    public static List<WaveConfig> BloodMoonWaves { get; } =
    [
        new()
        {
            direction = WaveDirection.Left,
            AlertBigWave = true,
            enemyList = { new("zombie", 3, 0, 3), new("zombie_fast", 2, 10, 3) },
        },
        new()
        {
            direction = WaveDirection.Right,
            AlertBigWave = true,
            enemyList = { new("zombie", 3, 0, 3), new("vampire", 1, 10, 6) },
        },
    ];
}
