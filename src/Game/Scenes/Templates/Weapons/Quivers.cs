namespace Fenholt.Scenes;

/// <summary>What the settlement shoots.</summary>
static class Quivers
{
    public static readonly ArrowContainer Arrows = new(Templates.Arrow, Templates.FireArrow);
    public static readonly ArrowContainer Bolts = new(Templates.Bolt, Templates.FireArrow);
}
