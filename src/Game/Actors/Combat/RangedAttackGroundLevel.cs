namespace Fenholt.Actors;

/// <summary>Sets the height at which a unit's arrows land, for units on posts and below ground.</summary>
public sealed class RangedAttackGroundLevel : Component
{
    public required UnitObject unit;
    public required RangedAttack rangedAttack;

    protected override void OnEnabled() => rangedAttack.OnStartShoot += SetGroundLevel;
    protected override void OnDisabled() => rangedAttack.OnStartShoot -= SetGroundLevel;

    void SetGroundLevel() => rangedAttack.SetGroundValue(unit.InDungeon ? unit.Position.Y : GameManager.groundLevel);
}
