namespace Fenholt.Story;

/// <summary>Somebody stands guard.</summary>
public class LeftDefenceLineAsignQuestBinder : QuestBinder
{
    public required RecruitsStacking _stacking;

    /// <summary>An archer climbs onto it instead of standing behind it.</summary>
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
        // In the evening they go there by themselves, and nobody has learned anything.
        if (_cycle is not { IsDark: true } || QuestSystem.ActiveQuests.Contains(_quest)) CompleteBindedQuest();
    }
}
