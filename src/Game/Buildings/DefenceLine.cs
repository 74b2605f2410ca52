using Fenholt.Units;

namespace Fenholt.Buildings;

/// <summary>Where defenders stand behind a wall.</summary>
public class DefenceLine : Component
{
    public RecruitsStacking? unitsDefenceGroup;
}
