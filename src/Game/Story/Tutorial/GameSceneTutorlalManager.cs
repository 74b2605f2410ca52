namespace Fenholt.Story;

/// <summary>The lessons in the level.</summary>
public sealed class GameSceneTutorlalManager : TutorialManager
{
    public Player player = null!;

    [Inject]
    void Construct(GameEventBus eventBus) => eventBus.Register(this);

    /// <summary>Whatever was being taught, the day is over.</summary>
    public void OnEvent(WinRulePassedEvent win) => SetNewState(null);
    public void OnEvent(LooseLevelRulePassedEvent loss) => SetNewState(null);

    /// <summary>Some lessons begin in the middle of the settlement.</summary>
    public void ResetPlayerPosition() => player.movement.Position = player.movement.Position with { X = 0 };

    /// <summary>The first lessons are those of an evening, all others need a whole day.</summary>
    bool HasTimeToTeach
    {
        get
        {
            var progress = DataService.progress;
            var today = DataService.tryGetSetData(progress.current_active_map, progress.current_active_set)?.progress.curren_set_try;
            return today?.skip_day == (dayID == 0);
        }
    }

    protected override bool IsDue()
    {
        UIElements.EnableBackground(false);
        if (!HasLessons || !HasTimeToTeach) return false;
        CheckNewAccount("CURRENT_GAME_PLAYER_KEY", Saves.ClearStateByDay);
        return !Saves.CheckIfComplete(dayID);
    }

    protected override void OnCreated()
    {
        Object.SetActive(isActive);
        if (isActive) base.OnCreated();
    }
}
