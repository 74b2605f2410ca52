namespace Fenholt.Buildings;

/// <summary>Makes a building the town hall: the centre of the settlement, with archers on its balconies. The day is lost when it falls.</summary>
public sealed class TownHallModule : Component
{
    public Building? attachedToBuilding;
    public UnitTurret[] turrets = [];

    /// <summary>One entry for each level.</summary>
    public TurretsPositions[] turretsPositionsByLevel = [];

    GameEventBus _gameEventBus = null!;
    GameMapDataAccessor? _mapData;
    GameManager _gameManager = null!;

    [Inject]
    public void Construct(UserDataAccessService dataAcessService, GameManager gameManager, GameEventBus gameEventBus)
    {
        (_gameEventBus, _gameManager) = (gameEventBus, gameManager);
        gameManager.AttachTownHall(this);
        _mapData = dataAcessService.CurrentMap;
        if (attachedToBuilding is not { } building) return;
        // Added before the building's own listeners, so that the loss is reported before the building becomes a ruin.
        building.integrity.onHealthEnd += TownHallDestroyed;
        building.onStateChanged.AddListener(StateChanged);
        building.onLevelChanged.AddListener(AddUnitCount);
        building.onLevelChanged.AddListener(TellTown);
    }

    /// <summary>Each level of the town hall makes room for more units.</summary>
    public void AddUnitCount(int level)
    {
        if (attachedToBuilding!.upgradesModule.GetCurrentUpgradeRequirements() is { } stats) _mapData?.units.IncreaseUnitMaxCount(stats.additional_units);
    }

    void TellTown(int level) => _gameManager.NextGameStateLevel();

    public void StateChanged(Building.State state)
    {
        if (state.Stands()) ActivateTurrets(attachedToBuilding!.level);
        else if (state == Building.State.Destroyed)
            foreach (var turret in turrets) turret.Disable();
        else
        {
            DeactivateTurrets();
            // Enemies can still attack the town hall during an upgrade, so that an upgrade does not protect it for a night.
            attachedToBuilding!.EnableEnemyDetection();
        }
    }

    public void ActivateTurrets(int level)
    {
        var places = turretsPositionsByLevel[level - 1].positionsToSet;
        var arms = attachedToBuilding!.upgradesModule.GetCurrentUpgradeRequirements()?.GetAttackParams();
        for (var i = 0; i < places.Length; i++)
        {
            if (i >= turrets.Length)
            {
                Log.Error($"Positions on level {level} of town hall are more than available turrets");
                return;
            }
            turrets[i].Enable();
            turrets[i].ActivateAttack();
            turrets[i].Position = places[i].Position;
            if (arms is not null) turrets[i].SetAttackParams(arms);
        }
        TimedLight.KindleBelow(Object);
    }

    public void DeactivateTurrets()
    {
        foreach (var turret in turrets) turret.DeactivateAttack();
    }

    public void TownHallDestroyed() =>
        _gameEventBus.PostEvent(new LooseLevelRulePassedEvent(LooseType.TownHallDestroyed, World.Clock.GetLocalNow().DateTime, this));

    public sealed class TurretsPositions
    {
        public List<Transform> awailablePositions = [];

        public Transform[] positionsToSet => [.. awailablePositions];
    }
}
