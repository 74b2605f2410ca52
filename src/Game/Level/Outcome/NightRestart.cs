namespace Fenholt.Level;

static class NightRestart
{
    /// <summary>
    /// Returns the settlement and the hero's condition to the save of nightfall. Money and items that the player has gained since then stay, and what
    /// he has spent is returned. Scene objects that hold records of the settlement must be destroyed.
    /// </summary>
    /// <returns>False if there is no such save. Then nothing changes.</returns>
    public static bool TryRestartNight(this UserDataAccessService data)
    {
        if (data.ReadLastSave() is not
            { resources: { } money, user_progress: { maps: { } maps, user_heroes: { } heroes, user_inventory: { } items } }) return false;
        data.CurrentMap!.Restore(maps[data.progress.current_active_map]);
        foreach (var (id, hero) in data.dataAccessor.user_progress.user_heroes)
            if (heroes.GetValueOrDefault(id) is { } saved)
                (hero.hp, hero.posX) = (saved.hp, saved.pos_x);
        // Changed without an event, because the coins would still fly to their counter in the next scene.
        foreach (var currency in data.resources.getAll())
            currency.data.value = Math.Max(currency.value, money.GetValueOrDefault(currency.type)?.value ?? 0);
        foreach (var item in data.progress.inventory.items) item.count = Math.Max(item.count, items.GetValueOrDefault(item.item_id)?.count ?? 0);
        return true;
    }
}
