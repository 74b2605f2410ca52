/*
 * Puts the woodcutter in fighting gear before the shared group attack starts.
 */
namespace Fenholt.Units;

public sealed class WoodCutterAttackInGroupState : MeleeAttackInGroupState
{
    public override void RunOnStart()
    {
        (animController as WoodCutterAnimationController)?.EquipForFight();
        base.RunOnStart();
    }
}
