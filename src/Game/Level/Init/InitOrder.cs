namespace Fenholt.Level;

/// <summary>A module of the level that is set up once, in its turn, from the saved game.</summary>
public interface IOrderedInitializable
{
    /// <summary>Read when the module registers, and only then.</summary>
    InitOrder initOrder { get; }

    void PerformInit(LevelStart start);
}

/// <summary>Whose turn it is when a level is set up.</summary>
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
