namespace Fenholt.Units;

/// <summary>The hero's squad in two rows; places may be empty while a saved squad is rebuilt.</summary>
public class RecruitmentSystem : Component
{
    public List<UnitObject?> backRecruits { get; } = [];
    public List<UnitObject?> frontRecruits { get; } = [];

    public void AddByNum(UnitObject unit, int position)
    {
    }
}
