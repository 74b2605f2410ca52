namespace Fenholt.Buildings;

/// <summary>Holds the level's upgrades below its object.</summary>
public sealed class UpgradesManager : Component
{
    UpgradeHolder[]? _allUpgrades;

    public UpgradeHolder[] allUpgrades => _allUpgrades ??= [.. Object.GetAllBelow<UpgradeHolder>(includeInactive: true)];

    /// <summary>A choice is open.</summary>
    public bool selectionProccess { get; private set; }
    public bool SelectionProccess => selectionProccess;

    public T? CheckForUpgrade<T>() where T : UpgradeHolder
    {
        foreach (var upgrade in allUpgrades)
            if (upgrade.GetType() == typeof(T))
                return (T)upgrade;
        return null;
    }
}
