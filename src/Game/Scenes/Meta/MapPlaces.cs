namespace Fenholt.Scenes;

/// <summary>The positions of the days on the map, relative to its middle, and the road that connects them.</summary>
static class MapPlaces
{
    public static readonly Vector2[] Days =
    [
        new(-770, -104), new(-560, -259), new(-300, -302), new(-120, -152), new(-262, 28),
        new(-30, 156), new(236, 94), new(330, -146), new(580, -256), new(742, 26),
    ];

    /// <summary>How wide the bends of the road are.</summary>
    const float Swing = 1.1f / 3;

    /// <param name="share">Fraction of the way to the next day.</param>
    public static Vector2 OnRoad(int from, float share)
    {
        var (start, end) = (Days[from], Days[from + 1]);
        var (before, after) = (Days[Math.Max(from - 1, 0)], Days[Math.Min(from + 2, Days.Length - 1)]);
        var (out1, in2) = (start + (end - before) * Swing, end - (after - start) * Swing);
        var left = 1 - share;
        return left * left * left * start + 3 * left * left * share * out1 + 3 * left * share * share * in2 + share * share * share * end;
    }
}
