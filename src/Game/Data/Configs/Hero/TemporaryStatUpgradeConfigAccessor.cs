/*
 * Reads a temporary stat upgrade. During construction it builds an accessor for each quality,
 * which in turn builds those for its prices. The remaining values are read from the records on
 * each call.
 */
namespace Fenholt.Data;

public sealed class TemporaryStatUpgradeConfigAccessor(TemporaryStatUpgradeConfig data, string userID, FirestoreDataPosition dataPos)
    : DataAccessorSimple
{
    /// <summary>
    /// Keyed as in the config's "quality" dictionary. It is filled once, so qualities added to the
    /// record later do not appear here.
    /// </summary>
    public OrderedDictionary<string, TempStatUpgradeQualityConfgAccessor> qualities { get; } =
        fillDataAccessorsDict(data.quality, "quality", dataPos, userID,
            (record, user, pos) => new TempStatUpgradeQualityConfgAccessor(record, user, pos));

    public string id => data.id ?? "";
}

public sealed class TempStatUpgradeQualityConfgAccessor(TemporaryStatUpgradeQualityConfig data, string userID, FirestoreDataPosition dataPos)
    : DataAccessorSimple
{
    public OrderedDictionary<string, ResourceDataAccessor> price { get; } =
        fillDataAccessorsDict(data.price, "price", dataPos, userID, (record, user, pos) => new ResourceDataAccessor(record, user, pos));

    public int bonus => data.bonus;
    public float odds_ratio => data.odds_ratio;
    public string type => data.type ?? "";
}
