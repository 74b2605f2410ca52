/*
 * Lets one key press pick the nearest building in reach and start whatever its state calls for.
 * Order puts the building or its repair zone on one of two lists, and OnFrame works through both.
 * Repairs advance every frame, while building sites are visited once per blow. An entry leaves its
 * list as soon as its site takes no more work.
 */
using Fenholt.Effects;
using Fenholt.Level;

namespace Fenholt.Buildings;

/// <summary>
/// For developers: one key has the building beside the hero built, upgraded, repaired or rebuilt, for nothing,
/// by a builder whom nobody sees and who works at all these places at once.
/// </summary>
public sealed class BuildersStandIn : Component
{
    const float Reach = 5;
    const float BlowEvery = 0.9f;

    public Key key;
    public Building[] buildings = [];
    public AudioPool? blows;

    readonly StandInBuilder _builder = new();
    readonly List<Building> _sites = [];
    readonly List<BaseRepairZone> _repairs = [];
    GameManager _gameManager = null!;
    float _blowIn;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    protected override void OnFrame()
    {
        if (World.Input.IsPressed(key) && Nearest() is { } chosen) Order(chosen);
        Repair(World.Time.Delta);
        if ((_blowIn -= World.Time.Delta) > 0) return;
        _blowIn = BlowEvery;
        // Runs backwards because RemoveAt moves later entries down, and a forward loop would skip
        // one.
        for (var i = _sites.Count - 1; i >= 0; i--)
            if (!Build(_sites[i]))
                _sites.RemoveAt(i);
    }

    /// <summary>What a building needs next.</summary>
    public void Order(Building building)
    {
        switch (building.state)
        {
            case Building.State.NotConstructed or Building.State.Idle:
                building.StartUpgrade();
                break;
            case Building.State.Destroyed:
                building.ReconstructDestroyedBuilding();
                break;
            case Building.State.Repearing when building.Object.GetBelow<BaseRepairZone>() is { repairIsAllowed: true } zone && !_repairs.Contains(zone):
                _repairs.Add(zone);
                return;
        }
        // Also reached when a building under repair has no zone to add; Build then drops it at the
        // next blow unless its site is available.
        if (!_sites.Contains(building)) _sites.Add(building);
    }

    Building? Nearest()
    {
        var x = _gameManager.Player.Position.X;
        var nearest = buildings.MinBy(building => MathF.Abs(building.Position.X - x));
        return nearest is not null && MathF.Abs(nearest.Position.X - x) < Reach ? nearest : null;
    }

    bool Build(Building building)
    {
        // Asked again at each blow: Builders.TryAttach answers true for a builder it already has
        // and adds no second entry.
        if (building.upgradesModule.buildZone is not { available: true } site || !site.tryAttachWorker(null, _builder)) return false;
        site.ShakeScaffolds(0.01f, 0.25f, 0.15f, 50);
        Knock(site);
        return true;
    }

    void Repair(float seconds)
    {
        for (var i = _repairs.Count - 1; i >= 0; i--)
        {
            var zone = _repairs[i];
            // OnFrame lowers _blowIn only after this call, so the test looks ahead: with 0.01 left
            // and a frame of 0.016 the blow falls in this frame, and the knock with it.
            if (!zone.needToRepair || !zone.Repair(seconds, repairCoef: 1)) _repairs.RemoveAt(i);
            else if (_blowIn <= seconds) Knock(zone);
        }
    }

    void Knock(Component site) => site.Object.GetBelow<AudioSource>()?.PlayOneShot(blows?.RandomClip);

    sealed class StandInBuilder : WorkerUnit;
}
