using Fenholt.Units;

namespace Fenholt.Characters.Units.Flamethrowers.States;

public sealed class FlamethrowerAnimationState : IdleAnimationState;
