using Fenholt.Units;

namespace Fenholt.Characters.Units.Melee.States;

public sealed class ShieldCarrierIdleAnimationStates : IdleAnimationState;
