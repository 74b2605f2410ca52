namespace Fenholt.Story;

/// <summary>A wall that stopped nobody stands again. Nobody is asked for what he cannot pay.</summary>
public sealed class RuinQuestBinder : QuestBinder
{
    public required BuildingBarricade _building;

    [Inject] readonly UserDataAccessService _data = null!;

    public override bool IsDone => _building.state.Stands();
    public override bool IsDue =>
        _building.state == Building.State.InReconstruction || _building.IsForgotten || _building.state == Building.State.Destroyed && CanPay;

    bool CanPay =>
        _building.upgradesModule.GetCurrentUpgradeRequirements()?.cost.Values.FirstOrDefault() is not { } price
        || _data.resources.tryGetResourceCount(price.type) >= price.value;

    protected override void OnEnabled() => _building.onStateChanged.AddListener(Look);
    protected override void OnDisabled() => _building.onStateChanged.RemoveListener(Look);

    void Look(Building.State state)
    {
        if (IsDone) CompleteBindedQuest();
    }
}
