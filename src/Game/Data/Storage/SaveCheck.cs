namespace Fenholt.Data;

/// <summary>Checks and repairs documents that are valid JSON but cannot be played.</summary>
static class SaveCheck
{
    /// <summary>Checks the parts that every save has. A single wrong letter in a key can make the hero or all the money disappear.</summary>
    public static bool HasRequiredParts(UserFullData document) =>
        document is { resources: { } money, user_progress: { user_inventory: not null, maps: { } maps } }
        && money.GetValueOrDefault(DataStrings.Resources.coins) is not null && money.GetValueOrDefault(DataStrings.Resources.gems) is not null
        && HeroOf(document) is { talents_stats_sum.Count: > 0 }
        && maps.GetValueOrDefault(
            DataStrings.Levels.genMapIdByNum(1))?.sets?.GetValueOrDefault(DataStrings.Levels.genSetIdByNum(1)) is { days: { Count: > 0 } days }
        && Enumerable.Range(1, days.Count).All(day => days.GetValueOrDefault($"{DataStrings.Levels.dayNameBase}{day}") is not null);

    /// <summary>Null if the document is damaged.</summary>
    public static HeroData? HeroOf(UserFullData document) => document.user_progress?.user_heroes?.GetValueOrDefault($"{document.uid}-1");

    /// <summary>Corrects values that a player may have edited and that the game cannot handle, such as negative coins or a thirtieth day.</summary>
    public static void BringIntoRange(UserFullData document)
    {
        foreach (var currency in document.resources?.Values ?? Enumerable.Empty<GameCurrencyData>()) currency.value = Math.Max(currency.value, 0);
        foreach (var map in document.user_progress?.maps?.Values ?? Enumerable.Empty<GameMapData>())
        {
            foreach (var structure in map.user_structures?.Values ?? Enumerable.Empty<UserStructureData>())
            {
                var lowest = structure.status is "Idle" or "Repearing" ? 1 : 0;
                var highest = document.configs?.structures?.GetValueOrDefault(structure.type ?? "")?.upgrades?.Count ?? int.MaxValue;
                structure.level = Math.Clamp(structure.level, lowest, Math.Max(lowest, highest));
            }
            foreach (var set in map.sets?.Values ?? Enumerable.Empty<SetData>())
            {
                if (set.user_set_progress?.curren_set_try is not { } setTry) continue;
                setTry.day_num = Math.Clamp(setTry.day_num, 0, Math.Max((set.days?.Count ?? 0) - 1, 0));
                setTry.temple_fires = Math.Max(setTry.temple_fires, 0);
            }
        }
    }
}
