namespace Fenholt.Level;

/// <summary>A module of the level that is set up once, in its place in the order, from the saved game.</summary>
public interface IOrderedInitializable
{
    /// <summary>Read when the module registers, and only then.</summary>
    int initOrder { get; }

    void PerformInit(IReadOnlyDictionary<string, object?> initializeArgs);
}

public enum InitOrder
{
    Tutorial,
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

public static class InitOrderValues
{
    static readonly Dictionary<string, int> Numbers = new()
    {
        ["Tutorial"] = 1,
        ["MainModules"] = 2,
        ["Buildings"] = 3,
        ["ProductionBases"] = 4,
        ["TownExpandModules"] = 5,
        ["DefenceLines"] = 6,
        ["Units"] = 7,
        ["UnitsGlobalManager"] = 8,
        ["RecruitmentSystems"] = 9,
        ["Other"] = 10,
    };

    public static int getInitNumByTypeString(string name) => Numbers.GetValueOrDefault(name);
}

/// <summary>A module's stage, which a scene may change.</summary>
public sealed class InitOrderByType(InitOrder initType)
{
    public InitOrder initType = initType;

    public int order => InitOrderValues.getInitNumByTypeString(initType.ToString());
}

/// <summary>For a module that needs a number outside the table.</summary>
public sealed class InitOrderByNum(int initNum)
{
    public int initNum = initNum;

    public int initOrder => initNum;
}

/// <summary>The keys of the arguments that every module receives.</summary>
public enum LevelConfigArgs { Map, MapConfig, Set, Day }
