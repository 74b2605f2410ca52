/*
 * Drives a villager's greeting and idle clips through animator parameters, with IdleNumber
 * choosing the idle variation.
 */
namespace Fenholt.Units;

public sealed class CivilianAnimationController : NonCombatAnimationController, IIdleAnimations
{
    const int IdleVariations = 2;

    /// <summary>Greets the hero on arrival.</summary>
    public void Spawn() => anim.SetTrigger("Spawn");

    public void PlayRandomIdleAnimation() => anim.SetInt("IdleNumber", World.Random.Range(0, IdleVariations));
    /// <summary>
    /// Random picks start at 0, so -1 matches no variation.
    /// </summary>
    public void StopIdleAnimation() => anim.SetInt("IdleNumber", -1);
}
