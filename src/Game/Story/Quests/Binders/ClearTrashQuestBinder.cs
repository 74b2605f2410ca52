namespace Fenholt.Story;

/// <summary>The quest to clear a heap, after which the next tutorial clip is shown.</summary>
public sealed class ClearTrashQuestBinder : HeapQuestBinder
{
    const float Pause = 1;

    public required FarmResources _trashContainter;

    protected override FarmResources Heap => _trashContainter;

    protected override void OnCleared()
    {
        ShowNextClips();
        CompleteQuestWithDelay(Pause);
    }
}
