namespace Fenholt.Buildings;

/// <summary>Something that can be chosen once in a level and helps until its end.</summary>
public abstract class UpgradeHolder : Component
{
    public bool upgraded;

    public bool isUpgraded => upgraded;
    public Action? onUpgrade { get; set; }

    public virtual void Upgrade()
    {
        upgraded = true;
        onUpgrade?.Invoke();
    }
}

/// <summary>Units near the hero are stronger.</summary>
public sealed class BuffNearMCUpgrade : UpgradeHolder;

/// <summary>Every lit bonfire makes all units healthier.</summary>
public sealed class ChestAndBonfireUpgrade : UpgradeHolder
{
    public float healthUpgradeValue;

    readonly List<Component> _activeBonfires = [];

    public float HealthUpgradeValue => healthUpgradeValue;
    public int BonfireCount => _activeBonfires.Count;
    public Action? onAddedBonfire { get; set; }

    public void AddBonfire(Component bonfire)
    {
        if (_activeBonfires.Contains(bonfire)) return;
        _activeBonfires.Add(bonfire);
        onAddedBonfire?.Invoke();
    }
}

/// <summary>Tar lies before the walls.</summary>
public sealed class TarUpgrade : UpgradeHolder;
