/*
 * Adds nothing to FleeState but a type of its own.
 */
namespace Fenholt.Units;

public sealed class FlamethrowerFleeState : FleeState;
