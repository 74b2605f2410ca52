/*
 * Applies the bonus on the first run if the upgrade is already bought, and otherwise waits for
 * onUpgrade.
 */
namespace Fenholt.Units;

/// <summary>Lets its unit work faster and strike harder once the settlement has bought the upgrade.</summary>
public sealed class BetterTools : Component
{
    UpgradesManager _upgrades = null!;
    UnitQualityUpgrade? _upgrade;

    [Inject]
    void Construct(UpgradesManager upgrades) => _upgrades = upgrades;

    protected override void OnFirstRun()
    {
        _upgrade = _upgrades.CheckForUpgrade<UnitQualityUpgrade>();
        if (_upgrade is { isUpgraded: true }) Apply();
        else if (_upgrade is not null) _upgrade.onUpgrade += Apply;
    }

    protected override void OnDestroyed() => StopListening();

    void Apply()
    {
        // Unsubscribes before multiplying, because the damage factor compounds: 1.5 applied twice
        // would give 2.25.
        StopListening();
        var unit = Require<UnitObject>();
        unit.MultiplyWorkSpeed(_upgrade!.WorkerWorkSpeedModifier);
        unit.AttackType?.Damage *= _upgrade.MeleeDamageModifier;
    }

    void StopListening()
    {
        // Removing a handler that was never added does nothing, so this also suits an upgrade
        // bought earlier.
        if (_upgrade is not null) _upgrade.onUpgrade -= Apply;
    }
}
