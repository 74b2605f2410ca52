namespace Fenholt.Level;

/// <summary>A module that is initialized once from the saved game when a level starts.</summary>
public interface IOrderedInitializable
{
    /// <summary>Read only when the module registers.</summary>
    InitOrder initOrder { get; }

    void PerformInit(LevelStart start);
}

/// <summary>The order in which a level's modules are initialized.</summary>
public enum InitOrder
{
    Tutorial = 1,
    MainModules,
    Buildings,
    ProductionBases,
    TownExpandModules,
    DefenceLines,
    Units,
    UnitsGlobalManager,
    RecruitmentSystems,
    Other,
}
