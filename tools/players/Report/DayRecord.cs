namespace Fenholt.Players;

/// <summary>How a day went.</summary>
public sealed class DayRecord
{
    public int Seed { get; set; }
    public int Set { get; set; }

    /// <summary>Counted from 1.</summary>
    public int Day { get; set; }

    /// <summary>"won", or what was lost.</summary>
    public string End { get; set; } = "";

    /// <summary>The lowest health of hero and town hall, as a fraction.</summary>
    public float Health { get; set; } = 1;
    public float Hall { get; set; } = 1;

    /// <summary>The lowest health of an inner wall in the night, as a fraction.</summary>
    public float Wall { get; set; } = 1;
    public int MostFoes { get; set; }
    public int Walls { get; set; }
    public int Pigs { get; set; }
    public int Earned { get; set; }
    public int Spent { get; set; }
    public int GemsEarned { get; set; }
    public int GemsSpent { get; set; }

    /// <summary>Left at the end of the night, before the reward.</summary>
    public int Coins { get; set; }
    public int Gems { get; set; }
    public float Seconds { get; set; }

    /// <summary>Seconds in which the player had nothing to do.</summary>
    public float Waited { get; set; }
    public List<string> Bought { get; set; } = [];
    public List<string> Errors { get; set; } = [];

    public bool IsWon => End == "won";

    /// <summary>A wall nearly fell, the town hall was hit, or the hero nearly died.</summary>
    public bool WasInDoubt => Wall < 1 / 3f || Hall < 1 || Health < 0.5f;
}
