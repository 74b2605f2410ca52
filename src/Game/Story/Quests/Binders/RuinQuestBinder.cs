namespace Fenholt.Story;

/// <summary>What has fallen stands again.</summary>
public sealed class RuinQuestBinder : QuestBinder
{
    public required Building _building;

    public override bool IsDone => _building.state is not (Building.State.Destroyed or Building.State.InReconstruction);

    protected override void OnEnabled() => _building.onStateChanged.AddListener(Look);
    protected override void OnDisabled() => _building.onStateChanged.RemoveListener(Look);

    void Look(Building.State state)
    {
        if (IsDone) CompleteBindedQuest();
    }
}
