using Fenholt.Characters.Units;

namespace Fenholt.Units;

public enum StackingPosition { Front, Back }

/// <summary>A unit that can stand in the group of a defence line.</summary>
public interface IDefence
{
    RecruitsStacking? Stacking { get; set; }
    void DefenceWalls();
}

/// <summary>The group that holds one defence line: one place in front, a row behind it.</summary>
public class RecruitsStacking : Component
{
    public void TryAddToFront(UnitObject rec, StackingPosition whereToStack, bool doSort)
    {
    }

    public void TryAddToBack(UnitObject rec, StackingPosition whereToStack, bool doSort)
    {
    }

    public void AddByNum(UnitObject rec, int position)
    {
    }
}
