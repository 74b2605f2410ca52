namespace Fenholt.Meta;

static class SetPreparation
{
    /// <summary>
    /// The running try of a set, ready for a level to start with it. A map that was never played gets its settlement,
    /// and a day that was left midway goes on at its hour.
    /// </summary>
    public static SetTryProgressData PrepareSetTry(this UserDataAccessService data, string mapId, string setId)
    {
        var set = data.tryGetSetData(mapId, setId) ?? throw new InvalidOperationException($"Set \"{setId}\" of map \"{mapId}\" not found");
        var mapConfig = data.configs.getMapConfigData(mapId) ?? throw new InvalidOperationException($"Config of map \"{mapId}\" not found");
        var map = data.GetMapData(mapId)!;
        var setTry = set.progress.curren_set_try ??= new SetTryProgressData();
        if (!map.initialized)
        {
            setTry.skip_day = true;
            setTry.difficultyMultiplier = 1;
            map.SetDefaultProgress(mapConfig, data);
            map.SetInitializedTrue();
        }
        // The fire burns from the first moment on: the map counts its beds, as the village does.
        map.MakeRoomAtFire(setTry, GameMapDataAccessor.BedsAtFire);
        return setTry;
    }
}
