namespace Fenholt.Story;

/// <summary>The settlement has something that it lacked.</summary>
public sealed class BuildingQuestBinder : QuestBinder
{
    /// <summary>A tent is of no use to a village in which so many beds are free.</summary>
    const int Enough = 3;

    public required Building _building;

    /// <summary>Pigs sleep in it.</summary>
    public bool hasBeds;

    public override bool IsDone => _building.level > 0;
    public override bool IsDue => !IsDone && !(hasBeds && Data?.CurrentMap?.units.FreeBeds >= Enough);

    public override bool IsAffordable => CanPay(_building);

    protected override void OnEnabled() => _building.onLevelChanged.AddListener(Complete);
    protected override void OnDisabled() => _building.onLevelChanged.RemoveListener(Complete);

    void Complete(int look) => CompleteBindedQuest();
}
