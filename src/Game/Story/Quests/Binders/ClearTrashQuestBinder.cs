namespace Fenholt.Story;

/// <summary>A heap is gone.</summary>
public sealed class ClearTrashQuestBinder : QuestBinder
{
    const float Pause = 1;

    public FarmResources _trashContainter = null!;

    protected override void OnEnabled() => _trashContainter.onComplete.AddListener(CompleteSoon);
    protected override void OnDisabled() => _trashContainter.onComplete.RemoveListener(CompleteSoon);

    public override bool IsDue => _trashContainter.IsActiveAndEnabled && _trashContainter.resources.Count > 0;

    void CompleteSoon()
    {
        ShowNextClips();
        CompleteQuestWithDelay(Pause);
    }
}
