/*
 * Makes FacesHero follow the recruit's Occupied flag, read afresh each time.
 */
namespace Fenholt.Units;

public sealed class ArcherIdleState : RecruitRangedIdleState
{
    protected override bool FacesHero => recruit.Occupied;
}
