namespace Fenholt.Buildings;

/// <summary>The hero can run for longer.</summary>
public sealed class MoreStaminaUpgrade : UpgradeHolder
{
    public required CircleProgress _staminaProgress;

    /// <summary>The additional time, as a fraction of the present one.</summary>
    public float _upgradeValuePercent;

    public override void Upgrade()
    {
        _staminaProgress.SecondsUntilEmpty += _staminaProgress.SecondsUntilEmpty * _upgradeValuePercent;
        base.Upgrade();
    }
}
