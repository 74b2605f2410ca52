namespace Fenholt.Scenes;

static class LessonsValues
{
    /// <summary>The first night lasts until its enemies are beaten.</summary>
    public static readonly DayTime FirstEveningStands = new(0, 23, 0, 0);

    /// <summary>How far the hero may go from the town hall on his first evening.</summary>
    public const float FirstEveningReach = 110;

    public const float AtSign = 3;

    /// <summary>Counted from 0.</summary>
    public const int DayOfGrenades = 2;

    public static readonly Vector2 AboveWindows = new(220, 882);
}
