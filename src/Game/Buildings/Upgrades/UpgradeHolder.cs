namespace Fenholt.Buildings;

/// <summary>Something that can be chosen in a level and helps until its end.</summary>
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
