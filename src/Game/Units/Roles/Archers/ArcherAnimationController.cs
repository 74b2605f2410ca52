/*
 * Gives archers three idle variations; the base class does the rest.
 */
namespace Fenholt.Units;

public class ArcherAnimationController : RecruitRangedAnimationController
{
    protected override int IdleVariations => 3;
}
