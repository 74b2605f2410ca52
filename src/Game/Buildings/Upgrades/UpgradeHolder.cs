namespace Fenholt.Buildings;

/// <summary>An upgrade that can be chosen in a level and lasts until its end.</summary>
public abstract class UpgradeHolder : Component
{
    public bool isUpgraded { get; set; }

    public event Action? onUpgrade;

    public virtual void Upgrade()
    {
        AnalyticsEvents.UpgradeDecisionMade(Object.Name);
        isUpgraded = true;
        onUpgrade?.Invoke();
    }
}
