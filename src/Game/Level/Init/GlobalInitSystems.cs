/*
 * Gathers the saved data and configuration of one level into a LevelStart and hands it to the
 * registered modules. Modules enter themselves in order, which groups them by InitOrder; on the
 * first run generateDefaultInitArgs builds the start data and InitializeSystems passes it on stage
 * by stage. A missing map, config or set is logged and stops the start, while a failing module
 * does not. Modules have to be registered before that run to take part in it.
 */
namespace Fenholt.Level;

/// <summary>Initializes all registered modules when a level starts, in their order.</summary>
public sealed class GlobalInitSystems : Component
{
    /// <summary>If null, the first set of the first map is used.</summary>
    public LevelStateModule? level;

    UserDataAccessService _dataAcessSrvc = null!;

    public Order order { get; } = new();

    /// <summary>
    /// Falls back to map 1 also if level is set but its mapId is null.
    /// </summary>
    string MapId => level?.mapId ?? DataStrings.Levels.genMapIdByNum(1);
    string SetId => level?.setId ?? DataStrings.Levels.genSetIdByNum(1);

    [Inject]
    public void Construct(UserDataAccessService dataAcessSrvc) => _dataAcessSrvc = dataAcessSrvc;

    protected override void OnFirstRun()
    {
        if (generateDefaultInitArgs() is { } start) InitializeSystems(start);
        else Log.Error("GlobalInitSystems init failed. initArgs is null");
    }

    public void InitializeSystems(LevelStart start)
    {
        // Modules that register during this loop are not initialized.
        foreach (var module in order.getInitializationOrder().SelectMany(static stage => stage).ToArray())
        {
            // Caught per module, so that one failure does not keep the later modules from
            // starting.
            try { module.PerformInit(start); }
            catch (Exception error) { Log.Error($"Some of init services failed with exception:{error.Message}\n {error.StackTrace}"); }
        }
    }

    public LevelStart? generateDefaultInitArgs()
    {
        if (_dataAcessSrvc.configs.getMapConfigData(MapId) is not { } mapConfig) return Missing("config for map", MapId);
        if (_dataAcessSrvc.GetMapData(MapId) is not { } map) return Missing("map", MapId);
        if (_dataAcessSrvc.tryGetSetData(MapId, SetId) is not { } set) return Missing("set", SetId);
        // The day args may be null here; generateDayArgs has then logged why, and the level still
        // starts.
        return new LevelStart(map, mapConfig, set, generateDayArgs(MapId, SetId, set.progress.curren_set_try));
    }

    public DayArgs? generateDayArgs(string mapId, string setId, SetTryProgressData? setTry)
    {
        if (setTry is null)
        {
            Log.Error("SetTryProgressData shouldn't be null but it is. Please create it before level starting");
            return null;
        }
        // The try's day_num selects both records, and both are needed. If both are missing, the
        // log names only the config.
        var dayProgress = _dataAcessSrvc.getDayData(mapId, setId, setTry.day_num);
        var dayConfig = _dataAcessSrvc.configs.getDayConfigData(mapId, setId, setTry.day_num);
        if (dayConfig is not null && dayProgress is not null) return new DayArgs(dayConfig, dayProgress, setTry);
        Log.Error($"No day {(dayConfig is null ? "config" : "data")} for day {setTry.day_num} in map \"{mapId}\" set \"{setId}\". " +
            "GlobalInitSystems DayArgs generation failed.");
        return null;
    }

    static LevelStart? Missing(string what, string id)
    {
        Log.Error($"can't find {what} \"{id}\" generateDefaultInitArgs failed");
        return null;
    }

    /// <summary>The level's modules in their order. Those with the same <see cref="InitOrder"/> stay in the order of their registration.</summary>
    public sealed class Order
    {
        readonly SortedDictionary<InitOrder, List<IOrderedInitializable>> _modules = [];

        public void AddToInitOrder(IOrderedInitializable module)
        {
            // Read once, so a later change of initOrder does not move the module.
            var turn = module.initOrder;
            if (!_modules.TryGetValue(turn, out var stage)) _modules[turn] = stage = [];
            stage.Add(module);
        }

        /// <summary>
        /// The array is new but holds the live lists, so InitializeSystems has to copy the modules
        /// first, or one registering meanwhile could break its loop.
        /// </summary>
        public List<IOrderedInitializable>[] getInitializationOrder() => [.. _modules.Values];
    }
}
