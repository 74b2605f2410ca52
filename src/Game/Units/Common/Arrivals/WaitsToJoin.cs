namespace Fenholt.Units;

/// <summary>Waits in the level until the hero calls it, and then joins the settlement for good.</summary>
public sealed class WaitsToJoin : Component, IOrderedInitializable
{
    public required UnitObject unit;
    public required string unitType;

    /// <summary>Shown until it joins.</summary>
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
        // Enemies ignore it, because it has no wall to flee to.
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
