/*
 * Puts the woodcutter in fighting gear before the shared seeking starts.
 */
namespace Fenholt.Units;

public sealed class WoodCutterSeekState : MeleeSeekState
{
    public override void RunOnStart()
    {
        (animController as WoodCutterAnimationController)?.EquipForFight();
        base.RunOnStart();
    }
}
