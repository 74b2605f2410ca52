namespace Fenholt.Buildings;

/// <summary>Widens the town once a building stands: a fence rises, and what belongs to the new quarter appears.</summary>
public sealed class TownExpandModule : Component, IOrderedInitializable
{
    public required Building buildingThatInvokesTownExpand;
    public AppearFromGroundOnStart? fence;
    public SceneObject[] thingsThatActivatesOnExpand = [];

    public bool cityIsExpanded { get; private set; }
    public InitOrder initOrder => InitOrder.TownExpandModules;

    [Inject]
    public void Construct(GlobalInitSystems globalInit) => globalInit.order.AddToInitOrder(this);

    public void PerformInit(LevelStart start)
    {
        thingsThatActivatesOnExpand = Array.FindAll(thingsThatActivatesOnExpand, static thing => thing.Alive());
        var building = buildingThatInvokesTownExpand;
        building.onStateChanged.AddListener(CheckIfCityShouldExpand);
        if (building.state == Building.State.NotConstructed || building is { state: Building.State.InConstruction, level: 0 })
        {
            fence?.Disable();
            foreach (var thing in thingsThatActivatesOnExpand) thing.SetActive(false);
        }
        else if (building.state == Building.State.Idle) ExpandCity(permanent: true);
    }

    public void CheckIfCityShouldExpand(Building.State state)
    {
        if (state == Building.State.Idle) ExpandCity(permanent: false);
    }

    public void ExpandCity(bool permanent)
    {
        if (cityIsExpanded) return;
        fence?.Enable(permanent);
        foreach (var thing in thingsThatActivatesOnExpand) thing.SetActive(true);
        cityIsExpanded = true;
    }
}
