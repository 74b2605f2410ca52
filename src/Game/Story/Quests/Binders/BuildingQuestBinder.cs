namespace Fenholt.Story;

/// <summary>The quest to construct a building.</summary>
public sealed class BuildingQuestBinder : QuestBinder
{
    /// <summary>If there is room for so many pigs, a tent is not needed.</summary>
    const int Enough = 3;

    public required Building _building;

    /// <summary>Whether the building makes room for pigs.</summary>
    public bool hasBeds;

    public override bool IsDone => _building.level > 0;
    public override bool IsDue => !IsDone && !(hasBeds && Data?.CurrentMap?.units.FreeBeds >= Enough);

    public override bool IsAffordable => CanPay(_building);

    protected override void OnEnabled() => _building.onLevelChanged.AddListener(Complete);
    protected override void OnDisabled() => _building.onLevelChanged.RemoveListener(Complete);

    void Complete(int look) => CompleteBindedQuest();
}
