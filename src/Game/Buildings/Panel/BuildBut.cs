/*
 * Takes the price of a construction from the current upgrade requirements; the variant for ruins
 * inherits this price, but requires the Destroyed state and reconstructs instead.
 */
namespace Fenholt.Buildings;

/// <summary>Starts the first construction.</summary>
public class BuildBut : ConstructionBut
{
    protected override void UpdatePrice() => SetPriceOf(building.upgradesModule.GetCurrentUpgradeRequirements());
}

/// <summary>Rebuilds a ruin.</summary>
public sealed class RestoreDestroyedBuildBut : BuildBut
{
    protected override bool CanPerform => building.state == Building.State.Destroyed;
    protected override void PerformBuy() => building.ReconstructDestroyedBuildingUnsafe();
}
