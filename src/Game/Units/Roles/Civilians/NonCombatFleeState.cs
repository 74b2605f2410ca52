namespace Fenholt.Units;

/// <summary>Behind the walls there is no need to run any more.</summary>
public abstract class NonCombatFleeState : FleeState;

public sealed class CivilianFleeState : NonCombatFleeState;
