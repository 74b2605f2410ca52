namespace Fenholt.Story;

/// <summary>Somebody stands guard.</summary>
public class LeftDefenceLineAsignQuestBinder : QuestBinder
{
    public RecruitsStacking _stacking = null!;

    /// <summary>An archer climbs onto it instead of standing behind it.</summary>
    public ArcherDefencePost? _wall;

    protected override void OnEnabled()
    {
        _stacking.OnRecruitAdded += Complete;
        _wall?.onRecruitEquipped += CompleteBindedQuest;
    }

    protected override void OnDisabled()
    {
        _stacking.OnRecruitAdded -= Complete;
        _wall?.onRecruitEquipped -= CompleteBindedQuest;
    }

    void Complete(UnitObject recruit) => CompleteBindedQuest();
}
