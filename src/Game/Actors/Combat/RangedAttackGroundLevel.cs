namespace Fenholt.Actors;

/// <summary>Lets a unit's arrows land on the ground that it stands above, on posts and in dungeons too.</summary>
public sealed class RangedAttackGroundLevel : Component
{
    public required UnitObject unit;
    public required RangedAttack rangedAttack;

    protected override void OnEnabled() => rangedAttack.OnStartShoot += SetGroundLevel;
    protected override void OnDisabled() => rangedAttack.OnStartShoot -= SetGroundLevel;

    void SetGroundLevel() => rangedAttack.SetGroundValue(unit.InDungeon ? unit.Position.Y : GameManager.groundLevel);
}
