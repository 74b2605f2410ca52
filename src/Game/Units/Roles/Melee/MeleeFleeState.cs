using Fenholt.Units;

namespace Fenholt.Characters.Units.Melee.States;

public class MeleeFleeState : FleeState;
