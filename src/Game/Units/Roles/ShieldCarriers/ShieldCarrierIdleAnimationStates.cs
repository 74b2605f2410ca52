/*
 * Gives shield carriers their own idle animation type; IdleAnimationState supplies the behaviour.
 */
namespace Fenholt.Units;

public sealed class ShieldCarrierIdleAnimationStates : IdleAnimationState;
