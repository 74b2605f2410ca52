using Fenholt.Buildings;
using Fenholt.Characters.Units.Melee.WoodCutter.States;
using Fenholt.Level;

namespace Fenholt.Units;

/// <summary>
/// Work with the hammer at a place of its own. Whatever ends it, also death, leaves the place to others.
/// </summary>
public abstract class WoodCutterWork : State
{
    const string HammerHit = "HammerHit";

    public WoodCutterIdleState idleState = null!;
    public UnitObject recruit = null!;
    public WoodCutterAnimationController anim = null!;
    public UltimateAnimationEvents animEvents = null!;

    InteractionZone? _place;
    bool _works;

    protected bool Stands => recruit.Movement.Direction == MovementDirection.Stand;

    protected override void OnDisabled() => Leave();

    public override void Init(IReadOnlyList<object?>? arguments) { }

    public override void RunOnStart()
    {
        _works = true;
        _place = recruit.interactionZone;
        recruit.DecreaseVisibilityofUnit();
        recruit.Movement.Stop();
        recruit.onDie += LeaveInDeath;
        animEvents.AddCallback(HammerHit, OnHammerHit);
    }

    public override void RunOnExit() => Leave();

    protected virtual void Stop()
    {
        recruit.onDie -= LeaveInDeath;
        animEvents.RemoveCallback(HammerHit, OnHammerHit);
        anim.Build(false);
        if (_place.Alive()) _place.RemoveRecruit();
        recruit.ClearStayPoint();
        recruit.ClearWorkZone();
        recruit.DefaultVisibility();
    }

    protected abstract void OnHammerHit();

    protected void TakeHammer()
    {
        anim.EquipHelmetAnim();
        anim.EquipRobeAnim();
        anim.EquipHammerAnim();
    }

    // The machine of the dead stands still and never leaves this state by itself.
    void LeaveInDeath(UnitObject unit) => Leave();

    void Leave()
    {
        if (!_works) return;
        _works = false;
        Stop();
    }
}
