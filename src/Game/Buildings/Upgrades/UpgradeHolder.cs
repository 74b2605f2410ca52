namespace Fenholt.Buildings;

/// <summary>Something that can be chosen in a level and helps until its end.</summary>
public abstract class UpgradeHolder : Component
{
    public bool upgraded;

    public bool isUpgraded => upgraded;
    public event Action? onUpgrade;

    public virtual void Upgrade()
    {
        AnalyticsEvents.UpgradeDecisionMade(Object.Name);
        upgraded = true;
        onUpgrade?.Invoke();
    }
}
