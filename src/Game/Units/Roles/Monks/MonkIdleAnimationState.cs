/*
 * Gives monks their own idle animation type; IdleAnimationState supplies the behaviour.
 */
namespace Fenholt.Units;

public sealed class MonkIdleAnimationState : IdleAnimationState;
