using Fenholt.Units;

namespace Fenholt.Characters.Units.Ranged.Archers.States;

public sealed class ArcherIdleAnimationState : IdleAnimationState;
