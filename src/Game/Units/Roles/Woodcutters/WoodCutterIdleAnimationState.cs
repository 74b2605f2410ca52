using Fenholt.Units;

namespace Fenholt.Characters.Units.Melee.WoodCutter.States;

public sealed class WoodCutterIdleAnimationState : IdleAnimationState;
