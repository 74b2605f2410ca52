namespace Fenholt.Story;

/// <summary>Completes its quest when the last part of a heap is gone.</summary>
public abstract class HeapQuestBinder : QuestBinder
{
    protected abstract FarmResources Heap { get; }

    public override bool IsDone => !Heap.IsActiveAndEnabled || Heap.resources.Count == 0;
    public override bool IsDue => !IsDone && (Heap.Get<TrashInteractionZone>() is null || Object.Scene!.Find<WorkerObject>() is not null);

    protected override void OnEnabled() => Heap.onComplete.AddListener(OnCleared);
    protected override void OnDisabled() => Heap.onComplete.RemoveListener(OnCleared);
    protected virtual void OnCleared() => CompleteBindedQuest();
}

/// <summary>The quest to clear the rubbish that covers the hole.</summary>
public sealed class FindHoleQuestBinder : HeapQuestBinder
{
    public required FarmResources _trashContainer;

    StoryProgress _progress = null!;

    [Inject]
    void Construct(UserDataAccessService data) => _progress = new(data);

    /// <summary>Not needed if the hero has the stake, because then he has already been in the hole.</summary>
    public override bool IsDue => base.IsDue && !_progress.HasStake;
    protected override FarmResources Heap => _trashContainer;
}

/// <summary>The quest to clear the mound.</summary>
public sealed class HoleQuestBinder : HeapQuestBinder
{
    public required HoleBuryWorkers _holeBury;

    protected override FarmResources Heap => _holeBury;
}
