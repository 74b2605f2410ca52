using Fenholt.Units;

namespace Fenholt.Characters.Units.Melee.Monks.States;

public sealed class MonkIdleAnimationState : IdleAnimationState;
