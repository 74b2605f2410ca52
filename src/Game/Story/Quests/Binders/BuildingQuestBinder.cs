namespace Fenholt.Story;

/// <summary>The settlement has something that it lacked.</summary>
public sealed class BuildingQuestBinder : QuestBinder
{
    public required Building _building;

    public override bool IsDone => _building.level > 0;

    protected override void OnEnabled() => _building.onLevelChanged.AddListener(Complete);
    protected override void OnDisabled() => _building.onLevelChanged.RemoveListener(Complete);

    void Complete(int look) => CompleteBindedQuest();
}
