using Fenholt.Characters.Units;

namespace Fenholt.Buildings;

/// <summary>A place to which the hero sends members of his squad to work.</summary>
public abstract class InteractionZone : Component
{
    public int maxRecruits;
    public int currentRecruits;
    public int _interactionPriority;
    public StayPoint[] stayPoints = [];

    public int MaxRecruitsOnSpot => maxRecruits;
    public int RecruitsOnSpot { get => currentRecruits; set => currentRecruits = value; }

    /// <summary>Of several places in reach, the highest is served first.</summary>
    public int interactionPriority => _interactionPriority;

    public void AddRecruit() => currentRecruits++;

    /// <summary>Whether the zone takes the recruit.</summary>
    public virtual bool Interact(UnitObject recruit) => false;
}
