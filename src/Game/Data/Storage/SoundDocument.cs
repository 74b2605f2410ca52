namespace Fenholt.Data;

/// <summary>Tells a document that can be played on from one that only looks like it.</summary>
static class SoundDocument
{
    /// <summary>A single letter gone wrong can leave a document that reads well, but for the hero or all the money.</summary>
    public static bool HasWhatEverybodyHas(UserFullData document) =>
        document is { resources: { } money, user_progress: { user_inventory: not null, user_heroes: { } heroes, maps: { } maps } }
        && money.GetValueOrDefault(DataStrings.Resources.coins) is not null && money.GetValueOrDefault(DataStrings.Resources.gems) is not null
        && heroes.GetValueOrDefault($"{document.uid}-1") is { talents_stats_sum.Count: > 0 }
        && maps.GetValueOrDefault(
            DataStrings.Levels.genMapIdByNum(1))?.sets?.GetValueOrDefault(DataStrings.Levels.genSetIdByNum(1)) is { days: { Count: > 0 } days }
        && Enumerable.Range(1, days.Count).All(day => days.GetValueOrDefault($"{DataStrings.Levels.dayNameBase}{day}") is not null);
}
