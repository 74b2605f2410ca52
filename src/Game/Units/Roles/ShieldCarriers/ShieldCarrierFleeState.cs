/*
 * Gives shield carriers their own flee state type; FleeState supplies the behaviour.
 */
namespace Fenholt.Units;

public sealed class ShieldCarrierFleeState : FleeState;
