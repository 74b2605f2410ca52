/*
 * Connects a defender on the wall with its animations, its deaths and its ranged attack, which it
 * sets to the high angle by default.
 */
namespace Fenholt.Units;

/// <summary>Shoots slowly, but with high damage.</summary>
public sealed class CrossBowMan : Defender
{
    public DeathBeahaviour[] deathVariants = [];
    public required CrossBowManAnimationControllerNew anim;

    protected override StackingPosition PlaceBehindWall => StackingPosition.Back;

    public void DefenceStructure(Base structure)
    {
        if (structure.CanEquipRecruits) structure.Equip(this);
    }

    public override void ChooseRandomDeath() => deathVariants[World.Random.Range(0, deathVariants.Length)].StartAction();
    public override void Sit() => anim.Sit();
    /// <summary>
    /// AttackType must already hold a RangedAttack, as null or another kind throws here.
    /// </summary>
    public override void ToDefault() => ((RangedAttack)AttackType!).ChangeAngleType(AngleType.High);
}
