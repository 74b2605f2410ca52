/*
 * Holds two shared ammunition containers, for arrows and bolts, both with the same fire arrow.
 */
namespace Fenholt.Scenes;

/// <summary>Ammunition of the settlement's units.</summary>
static class Quivers
{
    public static readonly ArrowContainer Arrows = new(Templates.Arrow, Templates.FireArrow);
    public static readonly ArrowContainer Bolts = new(Templates.Bolt, Templates.FireArrow);
}
