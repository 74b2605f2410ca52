namespace Fenholt.Units;

/// <summary>Shoots from the squad, from behind the walls and from posts.</summary>
public sealed class ArcherObject : Defender, IKnockable
{
    public required ArcherAnimationController _animatorController;

    protected override StackingPosition PlaceBehindWall => StackingPosition.Back;

    RangedAttack Bow => (RangedAttack)AttackType!;

    public void DefenceStructure(ArcherDefencePost post)
    {
        if (post.CanEquipRecruits) post.Equip(this, Bow);
    }

    /// <summary>Placed on a post, where the building provides the weapon.</summary>
    public void DefenceStructure(Base structure)
    {
        if (structure.CanEquipRecruits) structure.Equip(this);
    }

    public void KnockBack(float force, Vector3 direction) => Movement.KnockBack(force, direction);
    public override void Sit() => _animatorController.Sit();
    public override void ToDefault() => Bow.ChangeAngleType(AngleType.High);
}
