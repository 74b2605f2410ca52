/*
 * Selects the record type of a new structure: ProdBuilding gets ProdBuildingData, otherwise
 * UserStructureData.
 */
namespace Fenholt.Data;

public enum StructureType { Default, ProdBuilding }
