namespace Fenholt.Buildings;

/// <summary>Helps a number of times and is spent then, until it is chosen again.</summary>
public abstract class SpentUpgrade : UpgradeHolder
{
    public float InitialTimes;

    public float Times { get; private set; }

    /// <summary>Takes one of the times that are left.</summary>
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
