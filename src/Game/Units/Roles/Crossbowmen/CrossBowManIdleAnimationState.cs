using Fenholt.Units;

namespace Fenholt.Characters.Units.Ranged.Crossbowmen.States;

public sealed class CrossBowManIdleAnimationState : IdleAnimationState;
