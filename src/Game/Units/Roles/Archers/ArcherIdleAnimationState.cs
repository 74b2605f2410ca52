/*
 * Adds no behaviour to IdleAnimationState, only a separate type for archers.
 */
namespace Fenholt.Units;

public sealed class ArcherIdleAnimationState : IdleAnimationState;
