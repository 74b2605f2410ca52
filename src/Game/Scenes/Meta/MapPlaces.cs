namespace Fenholt.Scenes;

/// <summary>Where the days of a set stand on the map, measured from its middle.</summary>
static class MapPlaces
{
    public static readonly Vector2[] Days =
    [
        new(-770, -104), new(-560, -259), new(-300, -302), new(-120, -152), new(-262, 28),
        new(-30, 156), new(236, 94), new(330, -146), new(580, -256), new(742, 26),
    ];
}
