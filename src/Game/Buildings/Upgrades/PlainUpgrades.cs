namespace Fenholt.Buildings;

// These do nothing themselves: whoever they concern asks whether they are chosen.

public sealed class AlchemistUpgrade : UpgradeHolder;

public sealed class BonfireHealthBuffUpgrade : UpgradeHolder;

/// <summary>Units near the hero are stronger.</summary>
public sealed class BuffNearMCUpgrade : UpgradeHolder;

public sealed class CrossbowmanProductionEnabler : UpgradeHolder;

public sealed class GrenadeProductionEnabler : UpgradeHolder;

/// <summary>Tar lies before the walls.</summary>
public sealed class TarUpgrade : UpgradeHolder;

public sealed class FasterProductionUpgrade : UpgradeHolder
{
    public float ProdTimeModifier { get; } = 1;
}
