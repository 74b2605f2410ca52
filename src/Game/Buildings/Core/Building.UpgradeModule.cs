/*
 * Counts down the building time of a level and looks up the plans and requirements of levels. Init
 * has to run first, since it supplies the record, the config and the day cycle.
 * StartConstructionTimer then subscribes ConstructionTick to the cycle, and each tick takes off
 * time according to the build power of the zone. Completion, FinishBuilding and Abandon meet in
 * EndConstruction, which stops the ticks and clears the saved time; only Abandon leaves out the
 * callback that lets Building complete the work.
 */
namespace Fenholt.Buildings;

partial class Building
{
    /// <summary>The current construction, which only progresses while builders work on it.</summary>
    public sealed class UpgradeModule
    {
        /// <summary>Null only for buildings that are never built.</summary>
        public ConstructionGroup? buildZone { get; set; }

        UserStructureDataAccessor? structureData;
        StructureConfigDataAccessor strucutreConfig = null!;
        DayNightCycle dayNightCycle = null!;
        Action? onFinishCallback;
        bool _isRunning;

        /// <summary>Raised with the seconds that are left.</summary>
        public event Action<float>? onConstructionTimeChange;

        public float buildingDuration { get; private set; }
        public float buildingTimeRemains { get; private set; }

        public void Init(
            UserStructureDataAccessor structureData, StructureConfigDataAccessor strucutreConfig, DayNightCycle dayNightCycle, Building building)
        {
            (this.structureData, this.strucutreConfig, this.dayNightCycle) = (structureData, strucutreConfig, dayNightCycle);
            buildZone?.Init(building);
        }

        /// <summary>Continues a saved construction, if there is one in the record.</summary>
        public void StartConstructionTimer(StructureLevelDataConfAccessor upgrade, Action onFinishCallback)
        {
            var saved = structureData!.build_time_remains;
            // A saved time of 40 for a level that takes 120 sets both values to 40, so after
            // loading the duration is what was left, not the full 120. A saved 0 takes build_time.
            buildingDuration = buildingTimeRemains = saved >= 1 ? saved : upgrade.build_time;
            onConstructionTimeChange?.Invoke(buildingTimeRemains);
            this.onFinishCallback = onFinishCallback;
            // A second start replaces the time and the callback but must not subscribe again, or
            // each tick would be taken off twice.
            if (_isRunning) return;
            _isRunning = true;
            dayNightCycle.timePassEvent.onTimeTick += ConstructionTick;
            buildZone?.StartConstruction();
        }

        public void ConstructionTick(float timePassed)
        {
            // Without a zone or build power the time stands still. A power of 2 and a tick of 0.5
            // take off 1 second.
            buildingTimeRemains -= (buildZone?.buildPower ?? 0) * timePassed;
            onConstructionTimeChange?.Invoke(MathF.Max(buildingTimeRemains, 0));
            if (buildingTimeRemains <= 0) EndConstruction(onFinishCallback);
        }

        public void FinishBuilding()
        {
            buildingTimeRemains = 0;
            onConstructionTimeChange?.Invoke(0);
            EndConstruction(onFinishCallback);
        }

        public void SpeedUpBuilding()
        {
            // Only the remaining time is halved, for example from 80 to 40. The duration stays,
            // and the next tick checks for the end.
            buildingTimeRemains *= 0.5f;
            onConstructionTimeChange?.Invoke(buildingTimeRemains);
        }

        /// <summary>Called when the site is destroyed.</summary>
        public void Abandon()
        {
            // Without the callback Building.FinishConstruction does not run, so the level is not
            // raised.
            if (_isRunning) EndConstruction(finished: null);
        }

        /// <summary>Rounds the time up, because a saved 0 would restart the construction.</summary>
        public void SaveState()
        {
            if (structureData is null) Log.Error("structure build time remains didn't save");
            else structureData.build_time_remains = _isRunning ? (int)MathF.Ceiling(buildingTimeRemains) : 0;
        }

        public void SetBuildingStatsForLevel(int levelID, Building building)
        {
            if (strucutreConfig.getLevelDataOfStructure(levelID) is not { } stats)
            {
                Log.Error($"StructureLevelDataAccessor in config for level {levelID} of building \"{building.buildingTypeID}\" does not exist " +
                    "SetBuildingStatsForLevel failed");
                return;
            }
            // A max_hp of 0 in the config gives 100. Building.InitLocalState assigns the saved
            // health only after this method has set up the integrity.
            float maxHp = stats.max_hp == 0 ? 100 : stats.max_hp;
            building.integrity.Init(maxHp, maxHp, stats.full_repair_time);
            building.currentVisuals?.ResetVisualState();
        }

        public StructureLevelDataConfAccessor? getNextLevelUpgradeRequirements() =>
            strucutreConfig.getLevelDataOfStructure(structureData!.level + 1);

        /// <summary>Whether the purse covers the first construction, or that of a ruin.</summary>
        public bool CanBePaidFrom(ResourceDataAccess purse) =>
            GetCurrentUpgradeRequirements()?.cost.Values.FirstOrDefault() is not { } price || purse.tryGetResourceCount(price.type) >= price.value;

        /// <summary>
        /// Level 0 is raised to 1, so an unbuilt site gets the plan of level 1, while a ruin of
        /// level 3 gets that of level 3 again.
        /// </summary>
        public StructureLevelDataConfAccessor? GetCurrentUpgradeRequirements() =>
            strucutreConfig.getLevelDataOfStructure(Math.Max(structureData!.level, 1));

        public bool isItPossibleToUpgrade() => getNextLevelUpgradeRequirements() is not null;
        public bool isItPossibleToUpgrade(int levelID) => StatusCheck.isActive(strucutreConfig.getLevelDataOfStructure(levelID)?.status);

        /// <summary>Whether other buildings have reached the levels that the next level requires.</summary>
        public bool CheckNextLevelUpgradeRequirements(StructuresOnMapManger structuresManager)
        {
            if (getNextLevelUpgradeRequirements() is not { } next) return false;
            foreach (var requirement in next.requirements.Values)
            {
                // Requirements of other types are passed over here and do not block the upgrade.
                if (requirement.type != DataStrings.Structures.Requirements.structureLevelRequirement) continue;
                if (structuresManager.findStructureByID(requirement.id) is { } other)
                {
                    if (other.level < requirement.value) return false;
                }
                else
                {
                    EngineHelper.ColorLog($"In requirements for level {structureData!.level} in building \"{structureData.id}\"" +
                        $"appears requirement for level of building \"{requirement.id}\". Building \"{requirement.id}\" not found. " +
                        "Skipping this requirement");
                }
            }
            return true;
        }

        void EndConstruction(Action? finished)
        {
            _isRunning = false;
            dayNightCycle.timePassEvent.onTimeTick -= ConstructionTick;
            // A time left in the record would be taken by the next StartConstructionTimer in place
            // of the build_time of its plan.
            structureData!.build_time_remains = 0;
            // The callback comes before the zone finishes, so by then Building has already set its
            // new level and state.
            finished?.Invoke();
            buildZone?.FinishConstruction();
        }
    }
}
