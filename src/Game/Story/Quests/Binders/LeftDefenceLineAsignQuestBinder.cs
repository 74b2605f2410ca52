namespace Fenholt.Story;

/// <summary>Somebody stands guard.</summary>
public class LeftDefenceLineAsignQuestBinder : QuestBinder
{
    public RecruitsStacking _stacking = null!;

    protected override void OnEnabled() => _stacking.OnRecruitAdded += Complete;
    protected override void OnDisabled() => _stacking.OnRecruitAdded -= Complete;

    void Complete(UnitObject recruit) => CompleteBindedQuest();
}
