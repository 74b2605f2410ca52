namespace Fenholt.Players;

/// <summary>The results of one day.</summary>
public sealed class DayRecord
{
    public int Seed { get; set; }
    public int Set { get; set; }

    /// <summary>Counted from 1.</summary>
    public int Day { get; set; }

    /// <summary>"won", "hero" or "hall". Empty while the day is running.</summary>
    public string End { get; set; } = "";

    /// <summary>The lowest health of the hero and of the town hall, as a share.</summary>
    public float Health { get; set; } = 1;
    public float Hall { get; set; } = 1;

    /// <summary>The lowest health of the two inner walls in the night, as a share.</summary>
    public float Wall { get; set; } = 1;
    public int MostFoes { get; set; }
    public int Walls { get; set; }
    public int Pigs { get; set; }
    public int Earned { get; set; }
    public int Spent { get; set; }
    public int GemsEarned { get; set; }
    public int GemsSpent { get; set; }

    /// <summary>The coins at the end of the night, without its reward.</summary>
    public int Coins { get; set; }
    public int Gems { get; set; }
    public float Seconds { get; set; }

    /// <summary>Seconds in which there was nothing to do.</summary>
    public float Waited { get; set; }
    public List<string> Bought { get; set; } = [];
    public List<string> Errors { get; set; } = [];

    public bool IsWon => End == "won";

    /// <summary>Whether the day could have been lost.</summary>
    public bool WasInDoubt => Wall < 1 / 3f || Hall < 1 || Health < 0.5f;
}
