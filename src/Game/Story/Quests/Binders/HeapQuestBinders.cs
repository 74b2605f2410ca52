namespace Fenholt.Story;

/// <summary>Ends its quest with the last part of a heap.</summary>
public abstract class HeapQuestBinder : QuestBinder
{
    protected abstract FarmResources Heap { get; }

    public override bool IsDone => !Heap.IsActiveAndEnabled || Heap.resources.Count == 0;
    public override bool IsDue => !IsDone && (Heap.Get<TrashInteractionZone>() is null || Object.Scene!.Find<WorkerObject>() is not null);

    protected override void OnEnabled() => Heap.onComplete.AddListener(OnCleared);
    protected override void OnDisabled() => Heap.onComplete.RemoveListener(OnCleared);
    protected virtual void OnCleared() => CompleteBindedQuest();
}

/// <summary>The rubbish is gone, and those who cry for help below the ground are heard.</summary>
public sealed class FindHoleQuestBinder : HeapQuestBinder
{
    public required FarmResources _trashContainer;

    StoryProgress _progress = null!;

    [Inject]
    void Construct(UserDataAccessService data) => _progress = new(data);

    /// <summary>Whoever has been down there needs nobody to tell him that somebody wails.</summary>
    public override bool IsDue => base.IsDue && !_progress.HasStake;
    protected override FarmResources Heap => _trashContainer;
}

/// <summary>Nobody lies in the mound any more.</summary>
public sealed class HoleQuestBinder : HeapQuestBinder
{
    public required HoleBuryWorkers _holeBury;

    protected override FarmResources Heap => _holeBury;
}
