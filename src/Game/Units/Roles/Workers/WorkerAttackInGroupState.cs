/*
 * Uses the shared group attack of melee units unchanged for the worker.
 */
namespace Fenholt.Units;

public sealed class WorkerAttackInGroupState : MeleeAttackInGroupState;
