namespace Fenholt.Buildings;

/// <summary>The hero can run for longer.</summary>
public sealed class MoreStaminaUpgrade : UpgradeHolder
{
    public required CircleProgress _staminaProgress;

    /// <summary>What he gains, as a share of what he has.</summary>
    public float _upgradeValuePercent;

    public override void Upgrade()
    {
        _staminaProgress.SecondsUntilEmpty += _staminaProgress.SecondsUntilEmpty * _upgradeValuePercent;
        base.Upgrade();
    }
}
