using Fenholt.Units;

namespace Fenholt.Characters.Units.ShieldCarriers;

public sealed class ShieldCarrierFleeState : FleeState;
