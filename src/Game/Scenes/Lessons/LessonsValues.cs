namespace Fenholt.Scenes;

static class LessonsValues
{
    /// <summary>The clock stops here on the first evening, until all enemies are beaten.</summary>
    public static readonly DayTime FirstEveningStands = new(0, 23, 0, 0);

    /// <summary>How far from the town hall the hero may go on the first evening.</summary>
    public const float FirstEveningReach = 110;

    public const float AtSign = 3;

    /// <summary>Counted from 0.</summary>
    public const int DayOfGrenades = 2, HourOfGrenades = 9;

    /// <summary>Position of the woodcutter on the first day.</summary>
    public const float WoodcutterWaits = 7;

    /// <summary>Distance, in pixels, from the button that speeds up the day to the arrow that points to it.</summary>
    public const float ArrowBesideButton = 165;

    /// <summary>
    /// Positions at which the elder's frame covers the buttons below the cards completely. The second one leaves the exit button visible.
    /// </summary>
    public static readonly Vector2 OverSpins = new(0, 56), BesideWayOut = new(-176, 12);
}
