namespace Fenholt.Buildings;

// These have no effect of their own. The components concerned check whether they are chosen.

public sealed class AlchemistUpgrade : UpgradeHolder;

public sealed class BonfireHealthBuffUpgrade : UpgradeHolder;

/// <summary>Makes units near the hero stronger.</summary>
public sealed class BuffNearMCUpgrade : UpgradeHolder;

public sealed class CrossbowmanProductionEnabler : UpgradeHolder;

public sealed class GrenadeProductionEnabler : UpgradeHolder;

/// <summary>Puts tar in front of the walls.</summary>
public sealed class TarUpgrade : UpgradeHolder;

public sealed class FasterProductionUpgrade : UpgradeHolder
{
    public float ProdTimeModifier { get; } = 1;
}
