namespace Fenholt.Buildings;

/// <summary>
/// A structure of the settlement that can be built, upgraded, damaged, repaired, destroyed and rebuilt. Only its saved record holds its level.
/// </summary>
public partial class Building : BaseEntity, IHears<SaveStateEvent>
{
    /// <summary>Saves contain these names, so they must not be renamed.</summary>
    public enum State { Idle, Repearing, InReconstruction, InConstruction, NotConstructed, Destroyed }

    /// <summary>Raised with the index of the new look, which is the level minus one.</summary>
    public readonly SceneEvent<int> onLevelChanged = [];
    public readonly SceneEvent<State> onStateChanged = [];

    public string buildingTypeID = "";
    public string buildingID = "";
    public StateChangeEffects stateChangeEffects = new();

    /// <summary>One look for each level. Their number is the highest level.</summary>
    public BuildingLevelVisualPresset[] VisualStates = [];
    public BuildingLevelVisualPresset notConstructedVisual = new();

    /// <summary>Shown at every level above 0.</summary>
    public SceneObject? constructedAdditionalVisuals;

    /// <summary>The position of the defence line's group relative to the building. It is mirrored on the left side.</summary>
    public Vector3 defenceLineOffset { get; set; }

    /// <summary>Lets enemies notice the building. While it is disabled, they walk past.</summary>
    public Collider? enemyDetectionCollider;
    public ArcherDefencePost? archerDefencePos { get; set; }

    protected DayNightCycle dayNightCycle = null!;
    protected GameManager gameManager = null!;

    State _state;

    public State state
    {
        get => _state;
        private set
        {
            buildingData?.status = value.ToString();
            _state = value;
            onStateChanged.InvokeEach(value);
        }
    }

    public int level => buildingData?.level ?? 0;
    public Integrity integrity { get; } = new();
    public UpgradeModule upgradesModule { get; } = new();
    public BuildingLevelVisualPresset? currentVisuals { get; private set; }
    public UserStructureDataAccessor? buildingData { get; private set; }
    public StructureConfigDataAccessor? structureConfig { get; private set; }

    [Inject]
    public void Construct(DayNightCycle dayNightCycle, GameManager gameManager, GameEventBus eventBus)
    {
        (this.dayNightCycle, this.gameManager) = (dayNightCycle, gameManager);
        eventBus.Register(this);
    }

    /// <summary>
    /// Restores the building from its record. Damage effects are connected before the level is set and repairs after the health, so that loading does
    /// not count as damage.
    /// </summary>
    public virtual void InitLocalState(
        UserStructureDataAccessor structureData, StructureConfigDataAccessor structureConfig, string buildingID, string buildingTypeID)
    {
        (this.buildingID, this.buildingTypeID) = (buildingID, buildingTypeID);
        (buildingData, this.structureConfig) = (structureData, structureConfig);
        archerDefencePos?.Init(this);
        upgradesModule.Init(structureData, structureConfig, dayNightCycle, this);
        notConstructedVisual.Attach(this, stateChangeEffects.shakeEffect);
        foreach (var look in VisualStates)
        {
            look.Attach(this, stateChangeEffects.shakeEffect);
            look.Deactivate();
        }
        integrity.onHealthChange += stateChangeEffects.HealthChanged;
        integrity.onHealthEnd += stateChangeEffects.Destroyed;
        integrity.onHealthEnd += DestroyBuilding;
        currentVisuals = notConstructedVisual;
        SetLevelOfBuilding(structureData.level, sendOnLevelChangeCallback: false);
        onLevelChanged.AddListener(stateChangeEffects.LevelChanged);

        var restored = _state = Restore(ReadStatus(structureData.status), structureData);
        if (restored != State.NotConstructed) gameManager.structures.Add(this);
        state = restored;
        integrity.health = structureData.hp;
        currentVisuals.Init(restored);
        integrity.onHealthChange += GoIntoRepairModeUponDamageRecieved;
    }

    /// <summary>Buildings have no armour.</summary>
    public override bool ReceiveDamage(float damage, DamageType dmgtype) => integrity.doDamage(damage);

    public void DealTenPercentDamage() => ReceiveDamage(integrity.maxHp / 10, DamageType.Natural);

    /// <summary>Whether there is a next level, and other buildings meet its requirements.</summary>
    public bool CanUpgrade(StructuresOnMapManger structuresManager) =>
        level < VisualStates.Length && upgradesModule.isItPossibleToUpgrade(level + 1) && upgradesModule.CheckNextLevelUpgradeRequirements(structuresManager);

    /// <summary>Starts the construction of the next level, also of the first.</summary>
    public void StartUpgrade()
    {
        if (state is State.InConstruction or State.InReconstruction || level >= VisualStates.Length) return;
        BeginConstruction(State.InConstruction, upgradesModule.getNextLevelUpgradeRequirements());
    }

    public void tryStartRepair()
    {
        if (state == State.Repearing) return;
        state = State.Repearing;
        integrity.onHealthChange -= CheckRepairFinish;
        integrity.onHealthChange += CheckRepairFinish;
    }

    public void ReconstructDestroyedBuilding()
    {
        if (state == State.Destroyed) ReconstructDestroyedBuildingUnsafe();
    }

    /// <summary>For callers that have already checked the state.</summary>
    public void ReconstructDestroyedBuildingUnsafe() =>
        BeginConstruction(State.InReconstruction, upgradesModule.GetCurrentUpgradeRequirements());

    public void DestroyBuilding()
    {
        DisableEnemyDetection();
        upgradesModule.Abandon();
        integrity.onHealthChange -= CheckRepairFinish;
        state = State.Destroyed;
        currentVisuals?.SetVisualByState(State.Destroyed);
    }

    /// <summary>A standing building is saved with at least 1 health, because with 0 it would be loaded as a ruin.</summary>
    public void OnEvent(SaveStateEvent message)
    {
        if (buildingData is not null) buildingData.hp = integrity.health > 0 ? Math.Max((int)integrity.health, 1) : 0;
        upgradesModule.SaveState();
    }

    public void EnableEnemyDetection() => enemyDetectionCollider?.Enabled = true;
    public void DisableEnemyDetection() => enemyDetectionCollider?.Enabled = false;

    State Restore(State saved, UserStructureDataAccessor record)
    {
        // The building had full health when it was saved, but the balance table may have changed since.
        if (saved == State.Idle && record.hp > 0) record.hp = (int)integrity.maxHp;
        if (saved.Stands() && record.hp <= 0)
        {
            Log.Error("Building init error. Building hp is zero or less than zero but state to init is repairing");
            // A building without health could be neither hit nor destroyed.
            (saved, record.hp) = (State.Repearing, 1);
        }
        switch (saved)
        {
            case State.Repearing:
                tryStartRepair();
                break;
            case State.InReconstruction:
                ReconstructDestroyedBuildingUnsafe();
                record.hp = 0;
                break;
            case State.InConstruction:
                StartUpgrade();
                return state;
            case State.Destroyed:
                DisableEnemyDetection();
                record.hp = 0;
                break;
        }
        return saved;
    }

    static State ReadStatus(string status)
    {
        if (Enum.GetNames<State>().Contains(status)) return Enum.Parse<State>(status);
        Log.Info("Building status is not in correct format");
        return State.Idle;
    }

    void SetLevelOfBuilding(int level, bool sendOnLevelChangeCallback)
    {
        constructedAdditionalVisuals?.SetActive(level > 0);
        currentVisuals?.Deactivate();
        currentVisuals = level > 0 ? VisualStates[level - 1] : notConstructedVisual;
        currentVisuals.Activate();
        upgradesModule.SetBuildingStatsForLevel(Math.Max(level, 1), this);
        if (sendOnLevelChangeCallback) onLevelChanged.InvokeEach(level - 1);
        if (level > 0) EnableEnemyDetection();
        else DisableEnemyDetection();
    }

    void BeginConstruction(State kind, StructureLevelDataConfAccessor? plan)
    {
        if (plan is null)
        {
            Log.Error($"Building \"{buildingID}\" has no plan for its next level");
            return;
        }
        DisableEnemyDetection();
        state = kind;
        currentVisuals?.SetVisualByState(kind);
        upgradesModule.StartConstructionTimer(plan, FinishConstruction);
    }

    void FinishConstruction()
    {
        if (level > VisualStates.Length || state is not (State.InConstruction or State.InReconstruction)) return;
        if (state == State.InReconstruction || level == 0) gameManager.structures.Add(this);
        if (state == State.InConstruction) buildingData!.level++;
        currentVisuals?.SetVisualByState(State.Idle);
        SetLevelOfBuilding(level, sendOnLevelChangeCallback: true);
        state = State.Idle;
        AnalyticsEvents.BaseBuilt(Object.Name);
    }

    void GoIntoRepairModeUponDamageRecieved(float fraction, float change)
    {
        if (state == State.Idle && fraction > 0 && change < 0) tryStartRepair();
    }

    void CheckRepairFinish(float fraction, float change)
    {
        if (fraction != 1) return;
        integrity.onHealthChange -= CheckRepairFinish;
        state = State.Idle;
    }
}

public static class BuildingStates
{
    /// <summary>Whether the building is in use, whole or damaged. Building sites and ruins are not.</summary>
    public static bool Stands(this Building.State state) => state is Building.State.Idle or Building.State.Repearing;
}
