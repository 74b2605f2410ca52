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

    /// <summary>How near the hero must stand to send a pig here, to prevent costly mistakes. 0: no limit.</summary>
    public float heroWithin;

    /// <summary>Empty: collected from this object and its children.</summary>
    public StayPoint[] stayPoints = [];

    public event Action? OnAddRecruit;

    public int MaxRecruitsOnSpot => maxRecruits;
    public int RecruitsOnSpot { get; private set; }

    /// <summary>-1 for a zone without places.</summary>
    public int FreeStayPoints => stayPoints.Length == 0 ? -1 : stayPoints.Count(static point => !point.Occupied);

    /// <summary>Whether there is something to build or repair, and room for one more pig.</summary>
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

    /// <summary>Gives the recruit this zone as its job. Its idle state starts the work.</summary>
    protected bool Accept(UnitObject recruit)
    {
        recruit.SetWorkZone(this);
        return true;
    }

    /// <summary>A refused recruit checks on its next arrival whether it has other work.</summary>
    protected static bool Refuse(UnitObject recruit)
    {
        // Remove the listener first: each order asks the whole squad again and would add it twice.
        recruit.Movement.OnReachedDestination.RemoveListener(recruit.CheckAfterRelease);
        recruit.Movement.OnReachedDestination.AddListener(recruit.CheckAfterRelease);
        return false;
    }
}
