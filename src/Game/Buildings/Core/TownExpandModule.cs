/*
 * Keeps the fence and the objects of a quarter hidden until its building is finished, then shows
 * them once. PerformInit reads the state of the building, which must be restored by then, and
 * later state changes arrive in CheckIfCityShouldExpand.
 */
namespace Fenholt.Buildings;

/// <summary>Extends the town when a building is finished: a fence rises, and the objects of the new quarter appear.</summary>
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
        // Objects that no longer exist are dropped first, because the loops below and in
        // ExpandCity call SetActive on the rest.
        thingsThatActivatesOnExpand = Array.FindAll(thingsThatActivatesOnExpand, static thing => thing.Alive());
        var building = buildingThatInvokesTownExpand;
        building.onStateChanged.AddListener(CheckIfCityShouldExpand);
        // An upgrade from level 1 or higher does not hide the quarter. States such as Destroyed
        // match neither branch, and the expansion waits for the next Idle.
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
        // Idle also returns after repairs and upgrades, so the fence must not rise again.
        if (cityIsExpanded) return;
        fence?.Enable(permanent);
        foreach (var thing in thingsThatActivatesOnExpand) thing.SetActive(true);
        cityIsExpanded = true;
    }
}
