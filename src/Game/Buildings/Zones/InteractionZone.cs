namespace Fenholt.Buildings;

public interface IInteractable
{
    int MaxRecruitsOnSpot { get; }
    int RecruitsOnSpot { get; }

    /// <summary>Whether the recruit is accepted.</summary>
    bool Interact(UnitObject recruit);
}

/// <summary>A place to which the hero sends members of his squad to work.</summary>
public abstract class InteractionZone : Component, IInteractable
{
    public int maxRecruits;

    /// <summary>The hero's order goes to the zone in reach with the highest value.</summary>
    public int interactionPriority { get; set; }

    /// <summary>How near the hero has to stand for an order to count here, for places where a mistake would be expensive. 0: anywhere in reach.</summary>
    public float heroWithin;

    /// <summary>If empty, the stay points on this object and below it are used.</summary>
    public StayPoint[] stayPoints = [];

    public event Action? OnAddRecruit;

    public int MaxRecruitsOnSpot => maxRecruits;
    public int RecruitsOnSpot { get; private set; }

    /// <summary>-1 if units have no places of their own here.</summary>
    public int FreeStayPoints => stayPoints.Length == 0 ? -1 : stayPoints.Count(static point => !point.Occupied);

    /// <summary>Whether something has to be built or repaired here, and there is room for another builder.</summary>
    public virtual bool WantsBuilder => false;

    protected bool HasRoom => RecruitsOnSpot < maxRecruits;

    protected bool IsMeant(UnitObject recruit) =>
        heroWithin == 0 || recruit.recruitmentSystem is { } squad && MathF.Abs(squad.Position.X - Position.X) < heroWithin;

    protected override void OnCreated()
    {
        if (stayPoints.Length == 0) stayPoints = [.. Object.GetAllBelow<StayPoint>()];
    }

    public void AddRecruit()
    {
        OnAddRecruit?.Invoke();
        RecruitsOnSpot++;
    }

    public void RemoveRecruit() => RecruitsOnSpot = Math.Max(RecruitsOnSpot - 1, 0);

    public virtual bool Interact(UnitObject recruit) => false;

    /// <summary>Gives the recruit this work zone. The states of its role start the work.</summary>
    protected bool Accept(UnitObject recruit)
    {
        recruit.SetWorkZone(this);
        return true;
    }

    /// <summary>A refused recruit checks on its next arrival whether it has anything else to do.</summary>
    protected static bool Refuse(UnitObject recruit)
    {
        // Removed first, because each order asks the whole squad again.
        recruit.Movement.OnReachedDestination.RemoveListener(recruit.CheckAfterRelease);
        recruit.Movement.OnReachedDestination.AddListener(recruit.CheckAfterRelease);
        return false;
    }
}
