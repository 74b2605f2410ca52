/*
 * Uses the shared flight of melee units unchanged for the worker.
 */
namespace Fenholt.Units;

public sealed class WorkerFleeState : MeleeFleeState;
