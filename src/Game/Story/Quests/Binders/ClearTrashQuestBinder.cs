namespace Fenholt.Story;

/// <summary>A heap is gone. Whoever has cleared it has a moment to learn something.</summary>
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
