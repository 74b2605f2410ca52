namespace Fenholt.Data;

/// <summary>
/// Fields from older saves that describe a day that was left. They are converted to the new day memory once
/// and never written again.
/// </summary>
public abstract class DayBeforeMemoryData : UpdatableData
{
    const FieldVisibility ReadOnly = FieldVisibility.ReadFromFirestoreData;

    [DataObjectField(FieldVisibility = ReadOnly)] public List<string>? taken_today; // the treasure's name, once for each part that was taken
    [DataObjectField(FieldVisibility = ReadOnly)] public int gathered_acorns, gathered_mushrooms;
    [DataObjectField(FieldVisibility = ReadOnly)] public List<float>? fallen_acorns, fallen_coins, coins_below;

    protected void CarryOver(OrderedDictionary<string, List<float>> memory)
    {
        foreach (var treasure in (taken_today ?? []).GroupBy(static taken => taken)) memory[treasure.Key] = [treasure.Count()];
        if (gathered_acorns + gathered_mushrooms > 0) memory["harvest"] = [gathered_acorns, gathered_mushrooms];
        if (fallen_acorns is { Count: > 0 }) memory["Acorn"] = [.. Lying(fallen_acorns, below: 0)];
        if (coins_below is not null) memory["Coin"] = [.. Lying(fallen_coins, below: 0), .. Lying(coins_below, below: 1)];
        Forget();
    }

    protected void Forget()
    {
        taken_today = null;
        gathered_acorns = gathered_mushrooms = 0;
        fallen_acorns = fallen_coins = coins_below = null;
    }

    static IEnumerable<float> Lying(List<float>? places, float below) => (places ?? []).SelectMany(x => (float[])[x, below]);
}
