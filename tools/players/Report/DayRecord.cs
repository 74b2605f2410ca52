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

    /// <summary>The share that the hero had left at his worst, and of the town hall.</summary>
    public float Health { get; set; } = 1;
    public float Hall { get; set; } = 1;

    /// <summary>What the weaker of the two inner walls had left in the night.</summary>
    public float Wall { get; set; } = 1;
    public int MostFoes { get; set; }
    public int Walls { get; set; }
    public int Pigs { get; set; }
    public int Earned { get; set; }
    public int Spent { get; set; }
    public int GemsEarned { get; set; }
    public int GemsSpent { get; set; }

    /// <summary>Left over when the night ends, before its reward.</summary>
    public int Coins { get; set; }
    public int Gems { get; set; }
    public float Seconds { get; set; }

    /// <summary>In which there was nothing to do.</summary>
    public float Waited { get; set; }
    public List<string> Bought { get; set; } = [];
    public List<string> Errors { get; set; } = [];

    public bool IsWon => End == "won";

    /// <summary>For a moment it could have gone either way.</summary>
    public bool WasInDoubt => Wall < 1 / 3f || Hall < 1 || Health < 0.5f;
}
