using Fenholt.Units;

namespace Fenholt.Characters.Units.Melee.Workers.States;

public sealed class WorkerIdleAnimationState : IdleAnimationState;
