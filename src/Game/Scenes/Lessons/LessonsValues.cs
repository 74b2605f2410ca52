namespace Fenholt.Scenes;

static class LessonsValues
{
    /// <summary>The first night lasts until its enemies are beaten.</summary>
    public static readonly DayTime FirstEveningStands = new(0, 23, 0, 0);

    /// <summary>How far the hero may go from the town hall on his first evening.</summary>
    public const float FirstEveningReach = 110;

    public const float AtSign = 3;

    /// <summary>Counted from 0.</summary>
    public const int DayOfGrenades = 2, HourOfGrenades = 9;

    /// <summary>Where the woodcutter waits on the first day.</summary>
    public const float WoodcutterWaits = 7;

    /// <summary>Pixels between the button that hurries the day on and the arrow that points at it.</summary>
    public const float ArrowBesideButton = 165;

    /// <summary>Where the elder covers the buttons below a window's cards wholly, and not by half; the second leaves the way out free.</summary>
    public static readonly Vector2 OverSpins = new(0, 56), BesideWayOut = new(-176, 12);
}
