namespace Fenholt.Buildings;

/// <summary>Makes one of two tools, as the player chooses.</summary>
public class DualProductionBase : ProductionBase
{
    public BuildingProductVariant mainProgress = null!;
    public BuildingProductVariant alternateProgress = null!;

    public InstrumentForUnit MainType => mainProgress.instrumentType;
    public InstrumentForUnit AlternateType => alternateProgress.instrumentType;
    public ChooseVariant? chooseVariant => productCounter as ChooseVariant;

    public override void InitLocalState(
        UserStructureDataAccessor structureData, StructureConfigDataAccessor structureConfig, string buildingID, string buildingTypeID)
    {
        if (structureData is not ProdBuildingDataAccessor)
            throw new ArgumentException($"DualProdBase init failed. Dual production base require ProdBuildingDataAccessor as data source during init but passed {structureData.GetType()}");
        base.InitLocalState(structureData, structureConfig, buildingID, buildingTypeID);
    }

    public override void AttachDataSources(InstrumentsForUnitsAccessor isntrumentsStorage)
    {
        foreach (var type in (InstrumentForUnit[])[MainType, AlternateType]) chooseVariant?.AddListenerToVariant(type, ChangeProductType);
        var product = BuildingData!.product == AlternateType ? AlternateType : MainType;
        productsThatBuildingCanMake[0]._productionType = BuildingData.product = product;
        recruitChanger?.ChangeTo(GetUnitIDByType(product), product);
        base.AttachDataSources(isntrumentsStorage);
        foreach (var type in (InstrumentForUnit[])[MainType, AlternateType])
            chooseVariant?.SetVariantToolCount(type, isntrumentsStorage.GetResourceAmount(type), isMax: false);
        chooseVariant?.Init(product);
    }

    /// <summary>What was begun of the other tool is lost.</summary>
    public void ChangeProductType(InstrumentForUnit type)
    {
        if (currentProductToMake is not { } product || product.Type == type) return;
        product.ChangeProduct(type);
        BuildingData!.product = type;
        recruitChanger?.ChangeTo(GetUnitIDByType(type), type);
        SetProductionParameters(progress: 0);
    }

    public string GetUnitIDByType(InstrumentForUnit type) => (type == MainType ? mainProgress : alternateProgress).unitID;
}
