/*
 * Passes the health share to StagingDestruction at the first run and after damage or healing, so
 * the picture follows the health. The tar pit becomes active at the first run or when its upgrade
 * is bought, and low health sets it on fire.
 */
namespace Fenholt.Practice;

/// <summary>A simple wall with a tar pit in front of it.</summary>
public class Barricade : LevelledBase
{
    const float LightsTarBelow = 0.3f;
    const float StageDelay = 0.1f;

    public TarPit? tarPit;

    StagingDestruction _destruction = null!;
    TarUpgrade? _tarUpg;

    protected override void OnCreated()
    {
        base.OnCreated();
        _destruction = Require<StagingDestruction>();
    }

    protected override void OnFirstRun()
    {
        _tarUpg = upgradesManager.CheckForUpgrade<TarUpgrade>();
        if (_tarUpg is { isUpgraded: true } || tarPit is { IsBurning: true }) EnableTarPit();
        else if (_tarUpg is not null) _tarUpg.onUpgrade += EnableTarPit;
        base.OnFirstRun();
        _destruction.CheckDestruction(HealthShare, StageDelay);
    }

    protected override void OnDisabled()
    {
        // Removing a handler that was not added does nothing, so this also suits a pit that was
        // enabled at once.
        if (_tarUpg is not null) _tarUpg.onUpgrade -= EnableTarPit;
        base.OnDisabled();
    }

    public void EnableTarPit() => tarPit?.Object.SetActive(true);

    public override void DealDamage(float dmg)
    {
        base.DealDamage(dmg);
        // Runs after the damage, so the share is the new one: 0.29 lights an active pit, exactly
        // 0.3 does not.
        if (tarPit is { Object.ActiveInHierarchy: true } && HealthShare < LightsTarBelow) tarPit.Burn();
        _destruction.CheckDestruction(HealthShare, StageDelay);
    }

    public override bool Heal(float value)
    {
        var wasHurt = base.Heal(value);
        _destruction.CheckDestruction(HealthShare, StageDelay);
        return wasHurt;
    }

    /// <summary>Only disables the place where the wall is repaired.</summary>
    public override void LevelUp()
    {
        if (Object.GetBelow<BaseRepair>()?.Get<BoxCollider>() is { } box) box.Enabled = false;
    }
}
