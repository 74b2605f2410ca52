/*
 * Adds nothing to IdleAnimationState but a type of its own.
 */
namespace Fenholt.Units;

public sealed class CrossBowManIdleAnimationState : IdleAnimationState;
