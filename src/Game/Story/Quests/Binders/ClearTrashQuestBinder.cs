namespace Fenholt.Story;

/// <summary>A heap is gone.</summary>
public sealed class ClearTrashQuestBinder : QuestBinder
{
    const float Pause = 1;

    public FarmResources _trashContainter = null!;

    protected override void OnEnabled() => _trashContainter.onComplete.AddListener(CompleteSoon);
    protected override void OnDisabled() => _trashContainter.onComplete.RemoveListener(CompleteSoon);

    void CompleteSoon() => CompleteQuestWithDelay(Pause);
}
