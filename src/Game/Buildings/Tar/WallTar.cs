namespace Fenholt.Buildings;

/// <summary>Puts tar in front of a wall once the upgrade is chosen, and lights it when the wall is about to fall.</summary>
public sealed class WallTar : Component
{
    const float LightsTarBelow = 0.3f;

    public required Building wall;
    public required TarPit tarPit;

    UpgradesManager _upgrades = null!;
    TarUpgrade? _upgrade;

    [Inject]
    void Construct(UpgradesManager upgrades) => _upgrades = upgrades;

    protected override void OnFirstRun()
    {
        _upgrade = _upgrades.CheckForUpgrade<TarUpgrade>();
        if (_upgrade is null) return;
        _upgrade.onUpgrade += Spread;
        wall.onLevelChanged.AddListener(_ => Spread());
        wall.integrity.onHealthChange += LightBeforeFall;
        Spread();
    }

    protected override void OnDestroyed()
    {
        if (_upgrade is not null) _upgrade.onUpgrade -= Spread;
    }

    void Spread()
    {
        if (_upgrade is { isUpgraded: true } && wall.level > 0) tarPit.Object.SetActive(true);
    }

    void LightBeforeFall(float fraction, float change)
    {
        if (change < 0 && fraction < LightsTarBelow && tarPit.IsActiveAndEnabled) tarPit.Burn();
    }
}
