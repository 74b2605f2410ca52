namespace Fenholt.Meta;

static class SetPreparation
{
    /// <summary>
    /// Prepares the current try of a set, so that a level can start with it. A map that was never played gets its first settlement. A day that the
    /// player has left continues at the same hour.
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
        // The fire burns from the start, so the map already counts its room for pigs, as the level does.
        map.MakeRoomAtFire(setTry, GameMapDataAccessor.BedsAtFire);
        return setTry;
    }
}
