/*
 * Completes the quest when the tower reports an equipped recruit, and listens for this only while
 * it is enabled.
 */
namespace Fenholt.Story;

/// <summary>Somebody shoots from the tower.</summary>
public sealed class AssignOntoTower : QuestBinder
{
    public ArcherDefencePost _tower = null!;

    protected override void OnEnabled() => _tower.onRecruitEquipped += CompleteBindedQuest;
    protected override void OnDisabled() => _tower.onRecruitEquipped -= CompleteBindedQuest;
}
