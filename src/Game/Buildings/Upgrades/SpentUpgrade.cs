namespace Fenholt.Buildings;

/// <summary>An upgrade that works a limited number of times, until it is chosen again.</summary>
public abstract class SpentUpgrade : UpgradeHolder
{
    public float InitialTimes;

    public float Times { get; private set; }

    /// <summary>Uses up one of the remaining times.</summary>
    public bool UpgradeValid
    {
        get
        {
            if (Times <= 0) return false;
            Times--;
            return true;
        }
    }

    public override void Upgrade()
    {
        Times = InitialTimes;
        base.Upgrade();
    }
}
