using Fenholt.Units;

namespace Fenholt.Characters.Units.Melee.Engineers.States;

public sealed class EngineerIdleAnimationState : IdleAnimationState;
