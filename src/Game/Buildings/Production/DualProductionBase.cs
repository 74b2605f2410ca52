/*
 * Lets a workplace switch between a main and an optional alternate product. AttachDataSources
 * settles the first product from the building's data, the tool saved for its type or the main one,
 * and connects the choice buttons to ChangeProductType. Both methods store the type in
 * BuildingData and call ShowVariant, which points Progress, the bars and the recruit changer at
 * it. With no alternate, the same code runs with one variant.
 */
namespace Fenholt.Buildings;

/// <summary>Makes one of two products, as the player chooses, or its only product.</summary>
public class DualProductionBase : ProductionBase
{
    public BuildingProductVariant mainProgress = null!;
    public BuildingProductVariant? alternateProgress;

    ToolStateSaver? _tools;

    public InstrumentForUnit MainType => mainProgress.instrumentType;
    /// <summary>
    /// Falls back to the main type, so comparisons with it also work for a building with one
    /// product.
    /// </summary>
    public InstrumentForUnit AlternateType => (alternateProgress ?? mainProgress).instrumentType;
    public ChooseVariant? chooseVariant => productCounter as ChooseVariant;

    protected override IEnumerable<InstrumentForUnit> Products => Variants.Select(static variant => variant.instrumentType);

    BuildingProductVariant[] Variants => alternateProgress is null ? [mainProgress] : [mainProgress, alternateProgress];

    [Inject(Optional = true)]
    void Remember(UserDataAccessService? player) => _tools = player is null ? null : new(player.preferences);

    public override void InitLocalState(
        UserStructureDataAccessor structureData, StructureConfigDataAccessor structureConfig, string buildingID, string buildingTypeID)
    {
        if (structureData is not ProdBuildingDataAccessor)
            throw new ArgumentException(
                "DualProdBase init failed. Dual production base require ProdBuildingDataAccessor as data source during init " +
                $"but passed {structureData.GetType()}");
        base.InitLocalState(structureData, structureConfig, buildingID, buildingTypeID);
    }

    public override void AttachDataSources(InstrumentsForUnitsAccessor isntrumentsStorage)
    {
        foreach (var variant in Variants) chooseVariant?.AddListenerToVariant(variant.instrumentType, ChangeProductType);
        var chosen = BuildingData!.product;
        if (!Products.Contains(chosen)) chosen = _tools?.GetSavedTool(buildingTypeID) ?? MainType;
        var product = chosen == AlternateType ? AlternateType : MainType;
        // The base takes its current product from the first entry and its bar from Progress, so
        // both are set before it is called. The list must not be empty here.
        productsThatBuildingCanMake[0].Type = BuildingData.product = product;
        ShowVariant(product);
        base.AttachDataSources(isntrumentsStorage);
        chooseVariant?.Init(product);
    }

    /// <summary>The progress on the previous product is lost.</summary>
    public void ChangeProductType(InstrumentForUnit type)
    {
        // Nothing is current before AttachDataSources, and choosing the same type again must not
        // reset its progress.
        if (currentProductToMake is not { } product || product.Type == type) return;
        product.ChangeProduct(type);
        BuildingData!.product = type;
        _tools?.CreateNewSave(buildingTypeID, type);
        ShowVariant(type);
        SetProductionParameters(progress: 0);
    }

    public string GetUnitIDByType(InstrumentForUnit type) => VariantOf(type).unitID;

    protected override void ShowStock()
    {
        base.ShowStock();
        foreach (var variant in Variants) chooseVariant?.SetVariantToolCount(variant.instrumentType, InStock(variant.instrumentType), isMax: false);
    }

    /// <summary>
    /// A type other than the main one yields the alternate, so callers must pass one of Products.
    /// </summary>
    BuildingProductVariant VariantOf(InstrumentForUnit type) => type == MainType ? mainProgress : alternateProgress!;

    void ShowVariant(InstrumentForUnit type)
    {
        Progress = VariantOf(type).progressBar;
        foreach (var variant in Variants) variant.progressBar.Object.SetActive(IsActive && variant.instrumentType == type);
        RecruitChanger?.ChangeTo(GetUnitIDByType(type), type);
    }
}
