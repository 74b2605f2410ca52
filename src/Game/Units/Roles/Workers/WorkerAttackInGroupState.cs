using Fenholt.Characters.Units.Melee.States;

namespace Fenholt.Characters.Units.Melee.Workers.States;

public sealed class WorkerAttackInGroupState : MeleeAttackInGroupState;
