/*
 * Gives melee units their own flee state type; FleeState supplies the behaviour.
 */
namespace Fenholt.Units;

public class MeleeFleeState : FleeState;
