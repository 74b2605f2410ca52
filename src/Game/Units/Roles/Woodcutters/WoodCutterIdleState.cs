using Fenholt.Characters.Units.Melee.States;
using Fenholt.Enemies;
using Fenholt.Level;
using Fenholt.Units;

namespace Fenholt.Characters.Units.Melee.WoodCutter.States;

/// <summary>Takes the gear that the hour asks for, and at nightfall the way behind the walls.</summary>
public sealed class WoodCutterIdleState : MeleeIdleState
{
    public WoodCutterAnimationController anim = null!;

    bool _nightEvent;

    protected override void OnDisabled() => DayNightCycle.onNight -= NoteNight;

    public override void RunOnStart()
    {
        DayNightCycle.onNight += NoteNight;
        recruit.Stacking?.Sort();
        base.RunOnStart();
    }

    public override void RunOnExit() => DayNightCycle.onNight -= NoteNight;

    public override State? RunCurrentState()
    {
        TakeGear();
        if (!_nightEvent) return base.RunCurrentState();
        _nightEvent = false;
        if (!recruit.Occupied) return fleeState;
        recruit.DefendingWalls = false;
        return base.RunCurrentState();
    }

    void TakeGear()
    {
        if (recruit.DefendingWalls || greatSpot.Contains<Enemy>())
        {
            anim.EquipForFight();
            return;
        }
        anim.RemoveHelmetAnim();
        anim.EquipHammerAnim();
        anim.EquipPantsAnim();
    }

    void NoteNight() => _nightEvent = true;
}
