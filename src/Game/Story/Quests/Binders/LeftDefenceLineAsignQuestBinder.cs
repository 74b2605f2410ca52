namespace Fenholt.Story;

/// <summary>The quest to send a pig to guard a wall.</summary>
public class LeftDefenceLineAsignQuestBinder : QuestBinder
{
    public required RecruitsStacking _stacking;

    /// <summary>Archers climb onto the wall instead of standing behind it.</summary>
    public ArcherDefencePost? _wall;

    [Inject(Optional = true)] DayNightCycle? _cycle = null;

    protected override void OnEnabled()
    {
        _stacking.OnRecruitAdded += Complete;
        _wall?.onRecruitEquipped += CompleteBindedQuest;
    }

    protected override void OnDisabled()
    {
        _stacking.OnRecruitAdded -= Complete;
        _wall?.onRecruitEquipped -= CompleteBindedQuest;
    }

    void Complete(UnitObject recruit)
    {
        // In the evening pigs go there by themselves, which only counts if the quest was given.
        if (_cycle is not { IsDark: true } || QuestSystem.ActiveQuests.Contains(_quest)) CompleteBindedQuest();
    }
}
