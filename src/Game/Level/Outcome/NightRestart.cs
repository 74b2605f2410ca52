namespace Fenholt.Level;

static class NightRestart
{
    /// <summary>
    /// Returns the settlement and the hero's condition to the save of nightfall. Money and belongings stay. Scene objects that hold records of the
    /// settlement must be destroyed.
    /// </summary>
    /// <returns>False if there is no such save. Then nothing changes.</returns>
    public static bool TryRestartNight(this UserDataAccessService data)
    {
        if (data.LastSaveFailed || data.ReadLastSave()?.user_progress is not { maps: { } maps, user_heroes: { } heroes }) return false;
        data.CurrentMap!.Restore(maps[data.progress.current_active_map]);
        if (data.progress.getCurrentChoosedHero() is { } hero && heroes.GetValueOrDefault(data.choosedHeroId) is { } saved)
            (hero.hp, hero.posX) = (saved.hp, saved.pos_x);
        return true;
    }
}
