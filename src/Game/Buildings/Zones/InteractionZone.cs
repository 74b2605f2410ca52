namespace Fenholt.Buildings;

public interface IInteractable
{
    int MaxRecruitsOnSpot { get; }
    int RecruitsOnSpot { get; }

    /// <summary>Whether the recruit is taken.</summary>
    bool Interact(UnitObject recruit);
}

/// <summary>A place to which the hero sends members of his squad to work.</summary>
public abstract class InteractionZone : Component, IInteractable
{
    public int maxRecruits;

    /// <summary>Of several places in reach, the highest is served first.</summary>
    public int interactionPriority { get; set; }

    /// <summary>How near the hero has to stand to send somebody in, where a mistake would be dear; 0: as far as he is heard.</summary>
    public float heroWithin;

    /// <summary>None: those that the scene has on this object and below it.</summary>
    public StayPoint[] stayPoints = [];

    public event Action? OnAddRecruit;

    public int MaxRecruitsOnSpot => maxRecruits;
    public int RecruitsOnSpot { get; private set; }

    /// <summary>-1 where nobody has a place of his own.</summary>
    public int FreeStayPoints => stayPoints.Length == 0 ? -1 : stayPoints.Count(static point => !point.Occupied);

    /// <summary>Something is to be built or mended, and there is room for one more.</summary>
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

    /// <summary>The recruit waits here for what its role makes of the place.</summary>
    protected bool Accept(UnitObject recruit)
    {
        recruit.SetWorkZone(this);
        return true;
    }

    /// <summary>Whoever is refused looks on its next arrival whether anybody else needs it.</summary>
    protected static bool Refuse(UnitObject recruit)
    {
        // Each order asks the whole squad again.
        recruit.Movement.OnReachedDestination.RemoveListener(recruit.CheckAfterRelease);
        recruit.Movement.OnReachedDestination.AddListener(recruit.CheckAfterRelease);
        return false;
    }
}
