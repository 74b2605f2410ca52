/*
 * Polls the woodcutter's Free flag, which LeaveOwner sets, and then goes to idle; the two
 * subclasses differ only in type.
 */
namespace Fenholt.Units;

/// <summary>Does nothing until the woodcutter is free.</summary>
public abstract class ChainedState : State
{
    public ChainedWoodcutter woodCutter = null!;
    public State idleState = null!;

    public override State RunCurrentState() => woodCutter.Free ? idleState : this;
}

public sealed class WoodCutterLockedState : ChainedState;
public sealed class WoodCutterSlaveState : ChainedState;
