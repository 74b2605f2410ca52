namespace Fenholt.Units;

/// <summary>Flees until the unit is behind the walls.</summary>
public abstract class NonCombatFleeState : FleeState;

public sealed class CivilianFleeState : NonCombatFleeState;
