/*
 * Reads what a building produces and how long it takes, in seconds.
 */
namespace Fenholt.Data;

public sealed class BuildingProdDataConfigAccessor(BuildingProductionDataConfig data) : DataAccessorSimple
{
    public string product_type => data.product_type ?? "";
    public float production_time => Milliseconds.ToSeconds(data.production_time);
}
