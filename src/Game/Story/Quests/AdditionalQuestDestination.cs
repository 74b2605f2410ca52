namespace Fenholt.Story;

/// <summary>A second destination of a quest, with its own arrow while the quest is the current one.</summary>
public sealed class AdditionalQuestDestination : QuestDestination
{
    public required IndependentQuestPointer _additionalQuestPointer;
    public required QuestConfiguration _questToShowOn;

    QuestSystem _questSystem = null!;
    bool _showing;

    [Inject]
    void Construct(QuestSystem questSystem) => _questSystem = questSystem;

    protected override void OnFrame()
    {
        if (_questSystem.ActiveQuests is not [var present, ..] || _showing == (present == _questToShowOn)) return;
        _showing = !_showing;
        _additionalQuestPointer.SetDestination(_showing ? this : null);
        if (!_showing) Destroy();
    }
}
