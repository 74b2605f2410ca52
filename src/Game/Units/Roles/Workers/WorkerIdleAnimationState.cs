/*
 * Uses the shared idle animation state unchanged for the worker.
 */
namespace Fenholt.Units;

public sealed class WorkerIdleAnimationState : IdleAnimationState;
