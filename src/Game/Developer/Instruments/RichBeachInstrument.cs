/*
 * Overwrites the amount of each listed currency in the user's document, and creates the records
 * that are missing.
 */
namespace Fenholt.Developer;

/// <summary>Sets coins and gems to a very high amount.</summary>
public sealed class RichBeachInstrument : DataInstrument
{
    static readonly string[] s_currencies = [DataStrings.Resources.coins, DataStrings.Resources.gems];

    public bool ON = true;
    public int allResourceCount = 100000;

    public override void Activate()
    {
        if (!ON) return;
        var (document, purse) = (dataAccessService.userData!, dataAccessService.dataAccessor.resources);
        var records = document.resources ??= [];
        foreach (var id in s_currencies)
        {
            if (!records.TryGetValue(id, out var record))
            {
                // A new record goes into the document and, wrapped in an accessor, into the purse,
                // so that both know the currency.
                records[id] = record = new() { type = id };
                purse[id] = new(record, dataAccessService.dataAccessor.uid, new(["resources", id], false));
            }
            // Replaces the amount and does not add to it, so a larger one is lowered.
            record.value = allResourceCount;
        }
    }
}
