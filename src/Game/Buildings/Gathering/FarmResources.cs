namespace Fenholt.Buildings;

/// <summary>A heap that units clear part by part. Its contents jump out onto the ground.</summary>
public class FarmResources : Component
{
    const float JumpPower = 1, JumpTime = 0.5f, JumpDecreaser = 0.6f;

    public List<GatherRes> resources = [];
    public float maxSplash;
    public int jumpCount;
    public Ease ease = Ease.OutQuad;
    public float shakeInterval = 0.06f;
    public float shakeTime = 0.5f;
    public float force = 0.1f;
    public int vibrato = 35;

    /// <summary>Whether contents land at the height of the heap instead of on the road.</summary>
    public bool _dropAtTransform;

    /// <summary>Whether the heap is saved within a day. On the next day it is whole again.</summary>
    public bool isOnceADay;

    public readonly SceneEvent onStageComplete = [];
    public readonly SceneEvent onComplete = [];

    Container _diCont = null!;
    DayMemory? _memory;

    /// <summary>All parts, including those that are gone.</summary>
    public GatherRes[] AllParts { get; private set; } = [];

    /// <summary>Raised when all parts are gone, with the object to which the heap belongs.</summary>
    public event Action<SceneObject>? OnComplete;

    [Inject]
    void Construct(Container container) => _diCont = container;

    [Inject(Optional = true)]
    void Remember(DayMemory? memory)
    {
        _memory = memory;
        memory?.EndBeforeLeaving(
            () => Array.Exists(AllParts, static part => part.IsPouring), () => Array.ForEach(AllParts, static part => part.Finish()));
    }

    protected override void OnCreated() => AllParts = [.. resources];

    protected override void OnFirstRun()
    {
        if (!isOnceADay) return;
        foreach (var part in AllParts)
            if (_memory?.Recall(part.Object, part.Keep) is { } kept)
                GoOn(part, kept);
    }

    /// <summary>Restores a part as it was when the player left the day.</summary>
    public void GoOn(GatherRes part, IReadOnlyList<float> kept)
    {
        for (var shares = kept.FirstOrDefault(); shares > 0 && resources.Contains(part); shares--)
            if (Take(part)) TakeAway(part);
            else onStageComplete.Invoke();
        if (resources.Count == 0) Object.SetActive(false);
        else if (kept is [_, var progress]) part.GoOnFrom(progress);
    }

    /// <summary>The first part on which no unit works.</summary>
    public GatherRes? FindFree() => resources.Find(static part => !part.Occupied && part.IsActiveAndEnabled);

    public void DropResource(Template? resource, Vector3 startPos)
    {
        if (resource is not null)
        {
            var drop = _diCont.Create(resource, startPos with { Y = _dropAtTransform ? Position.Y : GameManager.groundLevel });
            var target = drop.Transform.Position + new Vector3(World.Random.Range(-maxSplash, maxSplash), 0, 0);
            drop.Transform.DoCascadeJump(target, jumpCount, JumpPower, JumpTime, JumpDecreaser, ease);
        }
        ShakeGroupSprites.ShakeObjects([.. resources], shakeInterval, shakeTime, force, vibrato);
        onStageComplete.Invoke();
    }

    /// <summary>Lets every part jump for a moment.</summary>
    public void ShakeResources()
    {
        foreach (var part in resources)
        {
            part.Transform.CompleteTweens();
            part.Transform.PunchScale(new(0.25f), 0.2f, vibrato: 50, elasticity: 1);
        }
    }

    /// <summary>Called when a portion of a part has been gathered.</summary>
    public void Lessen(GatherRes part)
    {
        if (Take(part)) RemoveResource(part);
    }

    public void RemoveResource(GatherRes part)
    {
        TakeAway(part);
        if (resources.Count > 0) return;
        AnalyticsEvents.TrashCleared(Object.Name);
        onComplete.Invoke();
        OnComplete?.Invoke(Transform.Parent?.Object ?? Object);
        Object.SetActive(false);
    }

    /// <returns>Whether it was the last portion.</returns>
    bool Take(GatherRes part)
    {
        part.PortionsTaken++;
        return part.Lessen();
    }

    void TakeAway(GatherRes part)
    {
        resources.Remove(part);
        part.Object.SetActive(false);
    }
}
