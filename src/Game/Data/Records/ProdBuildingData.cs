namespace Fenholt.Data;

public class ProdBuildingData : UserStructureData
{
    [CloudKey] public int prod_progress;
    [CloudKey] public InstrumentForUnit product;
}
