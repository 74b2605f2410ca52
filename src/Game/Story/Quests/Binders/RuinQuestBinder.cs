namespace Fenholt.Story;

/// <summary>The quest to rebuild a wall.</summary>
public sealed class RuinQuestBinder : QuestBinder
{
    public required BuildingBarricade _building;

    bool _lay;

    public override bool IsDone => _building.state.Stands();
    public override bool IsDue => _building.level > 0
        && (_building.state == Building.State.InReconstruction || _building.IsForgotten || _building.state == Building.State.Destroyed && CanPay(_building));

    protected override void OnEnabled() => _building.onStateChanged.AddListener(Look);
    protected override void OnDisabled() => _building.onStateChanged.RemoveListener(Look);

    // Only counts if the wall was down before, and not after a normal repair.
    void Look(Building.State state)
    {
        if (IsDone && _lay) CompleteBindedQuest();
        _lay = !IsDone;
    }
}
