/*
 * Uses the shared idle animation state unchanged for the woodcutter.
 */
namespace Fenholt.Units;

public sealed class WoodCutterIdleAnimationState : IdleAnimationState;
