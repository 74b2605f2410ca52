using Fenholt.Characters.Units.Melee.States;
using Fenholt.Units;

namespace Fenholt.Characters.Units.Melee.WoodCutter.States;

public sealed class WoodCutterAttackInGroupState : MeleeAttackInGroupState
{
    public override void RunOnStart()
    {
        (animController as WoodCutterAnimationController)?.EquipForFight();
        base.RunOnStart();
    }
}
