/*
 * Passes calls from animation clips on to scene events, one event for each method. The three
 * components serve shooting and dying, melee attacks, and steps. They keep no state and check no
 * order, so an end is passed on even if no start came before it.
 */
namespace Fenholt.Units;

/// <summary>Passes the events of an archer's clips on to the listeners that the scene binds.</summary>
public sealed class AnimationEvents : Component
{
    public readonly SceneEvent onShoot = [];
    public readonly SceneEvent onString = [];
    public readonly SceneEvent onReload = [];
    public readonly SceneEvent onDieStart = [];
    public readonly SceneEvent onDieEnd = [];

    public void OnShootAnimationTrigger() => onShoot.Invoke();
    public void OnStretchStringAnimationTrigger() => onString.Invoke();
    public void OnReloadAnimationEnded() => onReload.Invoke();
    public void onDieAnimationStart() => onDieStart.Invoke();
    public void onDieAnimationEnded() => onDieEnd.Invoke();
}

/// <summary>
/// Start and end are separate events, so listeners can act for just the span of the attack.
/// </summary>
public sealed class MeleeAnimationEvents : Component
{
    public readonly SceneEvent onAttackStart = [];
    public readonly SceneEvent onAttackEnd = [];

    public void AttackStart() => onAttackStart.Invoke();
    public void AttackEnded() => onAttackEnd.Invoke();
}

public sealed class StepAnimationEvents : Component
{
    public readonly SceneEvent onStepEvent = [];
    public readonly SceneEvent onSprintEvent = [];

    public void OnStep() => onStepEvent.Invoke();
    public void OnSprint() => onSprintEvent.Invoke();
}
