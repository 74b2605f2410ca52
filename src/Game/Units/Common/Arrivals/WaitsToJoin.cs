namespace Fenholt.Units;

/// <summary>Stands in the level until the hero calls it, and belongs to the settlement from then on: it is still there tomorrow, and no longer here.</summary>
public sealed class WaitsToJoin : Component, IOrderedInitializable
{
    public required UnitObject unit;
    public required string unitType;

    /// <summary>What it says as long as it is here.</summary>
    public SceneObject? offer;

    GameManager _gameManager = null!;
    UnitsGlobalManager _units = null!;
    UserDataAccessService _userData = null!;

    public InitOrder initOrder => InitOrder.Units;

    [Inject]
    void Construct(GlobalInitSystems init, GameManager gameManager, UnitsGlobalManager units, UserDataAccessService userData)
    {
        (_gameManager, _units, _userData) = (gameManager, units, userData);
        init.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        if (start.Map.units.getCountOfUnitsOfType(unitType) > 0)
        {
            offer?.SetActive(false);
            Object.Destroy();
            return;
        }
        if (_userData.configs.GetUnitConfig(unitType) is { } config) unit.SetStats(config);
        unit.OnSquaded += Join;
        // He hides from enemies, for he knows no wall to run to.
        Object.Layer = CollisionLayers.Zone;
        unit.OnDie.Bind(() => offer?.SetActive(false));
    }

    void Join(UnitObject joined)
    {
        unit.OnSquaded -= Join;
        Object.Layer = CollisionLayers.Unit;
        offer?.SetActive(false);
        if (unit.blockRecruitCountChange) _gameManager.Pigs.RecruitCount.ChangeValue(1);
        unit.blockRecruitCountChange = false;
        _units.spawner.Enlist(unit);
    }
}
