/*
 * Extends a structure record with a product and its progress.
 */
namespace Fenholt.Data;

public sealed class ProdBuildingData : UserStructureData
{
    [CloudKey] public int prod_progress;
    [CloudKey] public InstrumentForUnit product;
}
