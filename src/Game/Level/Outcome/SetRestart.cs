namespace Fenholt.Level;

static class SetRestart
{
    /// <summary>
    /// Returns to the set's first day, with a new settlement and a hero without this set's talents and perks.
    /// The difficulty stays. Scene objects that hold records of the old settlement must be destroyed.
    /// </summary>
    public static void RestartSet(
        this UserDataAccessService data, GameMapDataAccessor map, MapConfigDataAccessor mapConfig, SetDataAccessor set)
    {
        if (set.progress.curren_set_try is { } setTry)
        {
            setTry.BeginDay(0);
            setTry.revived_by_add = setTry.bonfire_lit = false;
            setTry.skip_day = true;
            setTry.ForgetStory();
        }
        map.SetDefaultProgress(mapConfig, data);
        if (data.progress.getCurrentChoosedHero() is { } hero)
        {
            hero.hero_stats_upgrades.ClearTalents();
            hero.hero_stats_upgrades.ClearPerks();
            hero.posX = 0;
            hero.hp = hero.stats.maxhealth;
        }
        set.progress.ClearPerks();
        set.progress.ClearTempTalent();
    }
}
