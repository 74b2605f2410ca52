namespace Fenholt.Scenes;

/// <summary>Values for tuning the day and the night. Their length and their enemies are in the balance table.</summary>
static class LevelRulesValues
{
    public static readonly DayTime Dawn = new(0, 5, 0, 0);
    public static readonly DayTime Sunset = new(0, 17, 0, 0);

    /// <summary>In hours.</summary>
    public const int Twilight = 1;

    /// <summary>How many times faster the day passes when the player speeds it up.</summary>
    public const float HurriedDay = 12;

    /// <summary>A lost set starts again with days that were already won. They still have to pay the full reward.</summary>
    public const bool RepeatedDaysPayLess = false;

    /// <summary>How far from the hero enemies appear when he is outside the walls.</summary>
    public const float EnemiesBeyondHero = 50;

    /// <summary>Where enemies appear on both sides while the settlement has no walls.</summary>
    public const float EnemiesWithoutWalls = 90;

    /// <summary>How far the hero may go beyond the outermost walls.</summary>
    public const float MapEndBeyondWalls = 400;

    /// <summary>Where the ends of the map are until there are walls.</summary>
    public const float Beyond = 1000;

    /// <summary>The number of enemies of each kind that are created before the night.</summary>
    public const int EnemiesReady = 15;

    /// <summary>Counted from 0: the last day of a set.</summary>
    public const int BloodMoonNight = SetData.DayCount - 1;
    public static readonly DayTime BloodMoonStopsClock = new(0, 23, 0, 0);

    /// <summary>In seconds.</summary>
    public const float BloodMoonRise = 4;

    /// <summary>Effects in addition to the red light.</summary>
    public static readonly PostValues BloodMoonLook = new() { Contrast = 0.35f, Vignette = 0.5f, Bloom = 1.2f };

    /// <summary>These waves come in addition to those of the day.</summary>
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
