/*
 * Uses the shared seeking of melee units unchanged for the worker.
 */
namespace Fenholt.Units;

public sealed class WorkerSeekState : MeleeSeekState;
