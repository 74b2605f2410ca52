/*
 * Extends UserStructureData with a product and its progress.
 */
namespace Fenholt.Data;

public sealed class ProdBuildingData : UserStructureData
{
    [DataObjectField] public int prod_progress;
    [DataObjectField] public InstrumentForUnit product;
}
