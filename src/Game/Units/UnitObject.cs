using Fenholt.Level;

namespace Fenholt.Units;

/// <summary>A friendly unit of the settlement.</summary>
public class UnitObject : BaseEntity
{
    public Movement Movement => movement;

    /// <summary>Belongs to the hero's squad.</summary>
    public bool Occupied { get; set; }
    public bool InDungeon { get; set; }
    public bool freezeRotation { get; set; }
}
