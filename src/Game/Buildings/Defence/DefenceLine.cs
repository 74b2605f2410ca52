using Fenholt.Units;

namespace Fenholt.Buildings;

/// <summary>Where defenders stand behind a wall.</summary>
public class DefenceLine : Component
{
    public string defenceLineId = "";
    public List<Building> buildingsInDefenceLine = [];
    public RecruitsStacking? unitsDefenceGroup;

    public string defenceLineID => defenceLineId;
    public List<Building> BasesInLine => buildingsInDefenceLine;
    public bool isActive { get; internal set; }
}
