using Fenholt.Characters.Units.Ranged.States;

namespace Fenholt.Characters.Units.Ranged.Archers.States;

public sealed class ArcherIdleState : RecruitRangedIdleState
{
    protected override bool FacesHero => recruit.Occupied;
}
