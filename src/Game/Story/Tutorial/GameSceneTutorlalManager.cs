namespace Fenholt.Story;

/// <summary>The lessons in a level.</summary>
public sealed class GameSceneTutorlalManager : TutorialManager, IHears<WinRulePassedEvent>, IHears<LooseLevelRulePassedEvent>
{
    const float SecondsToBreathe = 1, SecondsToRead = 6;

    /// <summary>The key for a lesson that was interrupted when the player left the day.</summary>
    const string Left = "lesson";

    public required Player player;

    [Inject(Optional = true)] DayMemory? _memory = null;
    [Inject(Optional = true)] StoryTeller? _story = null;
    [Inject(Optional = true)] DayNightCycle? _cycle = null;

    [Inject]
    void Construct(GameEventBus eventBus) => eventBus.Register(this);

    /// <summary>The day is over, so all lessons end.</summary>
    public void OnEvent(WinRulePassedEvent win) => SetNewState(null);

    /// <summary>If the hero is revived, the lesson continues.</summary>
    public void OnEvent(LooseLevelRulePassedEvent loss)
    {
        if (CurrentState is not { } lesson) return;
        SetNewState(null);
        Delay(SecondsToBreathe, () => CurrentState ??= lesson);
    }

    /// <summary>Some lessons start in the middle of the settlement.</summary>
    public void ResetPlayerPosition() => player.movement.Position = player.movement.Position with { X = 0 };

    /// <summary>For developers: repeats the lessons of a day at its next start.</summary>
    public void ClearPrefsCurrentTutorial(int day) => Saves.ClearStateByDay(day);
    public void ClearPrefsCurrentTutorial() => ClearPrefsCurrentTutorial(dayID);

    protected override bool IsDue()
    {
        UIElements.EnableBackground(false);
        if (!HasLessons) return false;
        CheckNewAccount("CURRENT_GAME_PLAYER_KEY", Saves.ClearStateByDay);
        // Reads the record directly, because this runs before the components of the scene are ready.
        if (Saves.CheckIfComplete(dayID, IsWon) && DataService.progress.CurrentTry?.Memory.GetValueOrDefault(Left) is not [> 0, ..]) return false;
        // The first lessons take place in the evening, independent of the button with which the day was started.
        if (dayID == 0 && DataService.progress.CurrentTry is { } today) today.skip_day = true;
        return true;
    }

    /// <summary>Continues a lesson that was interrupted when the player left. A lesson that was skipped in the morning does not start at dusk.</summary>
    protected override void OnFirstRun()
    {
        var lessons = Today?.States ?? [];
        // The night ends the lessons, so the save at nightfall must not bring them back.
        var left = _memory?.Recall(
            Left, () => _cycle is { IsNightfall: true } ? [0] : [Array.IndexOf(lessons, CurrentState) + 1, (CurrentState as TutorialState)?.Step ?? 0]);
        if (dayID == 0 || left is null) base.OnFirstRun();
        else if (left is [> 0 and var number, var step])
        {
            var lesson = lessons[(int)number - 1];
            lesson.Step = (int)step;
            SetNewState(lesson);
            // The arrow alone would not explain what to do.
            if (step > 0 && lesson is TutorialWithPigs && !UIElements.mainFrame.Object.Active)
                _story?.Tell([new(lesson.tutorialText.ConversationConfigurations[0])], seconds: SecondsToRead);
        }
    }

    protected override void OnEnabled() => DayNightCycle.onNight += EndWithDay;
    protected override void OnDisabled() => DayNightCycle.onNight -= EndWithDay;

    /// <summary>Ends the lessons when the player skips to the night, except for the first ones, which take place in the evening.</summary>
    void EndWithDay()
    {
        if (dayID > 0) SetNewState(null);
    }

    protected override void OnCreated()
    {
        Object.SetActive(isActive);
        if (isActive) base.OnCreated();
    }
}
