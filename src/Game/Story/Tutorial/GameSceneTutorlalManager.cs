namespace Fenholt.Story;

/// <summary>The lessons in the level.</summary>
public sealed class GameSceneTutorlalManager : TutorialManager, IHears<WinRulePassedEvent>, IHears<LooseLevelRulePassedEvent>
{
    const float SecondsToBreathe = 1, SecondsToRead = 6;

    /// <summary>The lesson that he left in its middle. He has had the day's others, and this one, too, may count as given by now.</summary>
    const string Left = "lesson";

    public required Player player;

    [Inject(Optional = true)] DayMemory? _memory = null;
    [Inject(Optional = true)] StoryTeller? _story = null;

    [Inject]
    void Construct(GameEventBus eventBus) => eventBus.Register(this);

    /// <summary>Whatever was being taught, the day is over.</summary>
    public void OnEvent(WinRulePassedEvent win) => SetNewState(null);

    /// <summary>Time only goes on for a hero who is revived; he hears the rest.</summary>
    public void OnEvent(LooseLevelRulePassedEvent loss)
    {
        if (CurrentState is not { } lesson) return;
        SetNewState(null);
        Delay(SecondsToBreathe, () => CurrentState ??= lesson);
    }

    /// <summary>Some lessons begin in the middle of the settlement.</summary>
    public void ResetPlayerPosition() => player.movement.Position = player.movement.Position with { X = 0 };

    /// <summary>For developers: the lessons of a day are given once more when it starts.</summary>
    public void ClearPrefsCurrentTutorial(int day) => Saves.ClearStateByDay(day);
    public void ClearPrefsCurrentTutorial() => ClearPrefsCurrentTutorial(dayID);

    protected override bool IsDue()
    {
        UIElements.EnableBackground(false);
        if (!HasLessons) return false;
        CheckNewAccount("CURRENT_GAME_PLAYER_KEY", Saves.ClearStateByDay);
        // Asked while the scene is still put together, and nobody has the day's memory yet.
        if (Saves.CheckIfComplete(dayID) && DataService.progress.CurrentTry?.Memory.GetValueOrDefault(Left) is not [> 0, ..]) return false;
        // The first lessons are those of an evening, with whatever button the day was begun.
        if (dayID == 0 && DataService.progress.CurrentTry is { } today) today.skip_day = true;
        return true;
    }

    /// <summary>Whoever comes back goes on with his lesson where he left it. One that did not come in the morning does not come at dusk.</summary>
    protected override void OnFirstRun()
    {
        var lessons = Today?.States ?? [];
        var left = _memory?.Recall(Left, () => [Array.IndexOf(lessons, CurrentState) + 1, (CurrentState as TutorialState)?.Step ?? 0]);
        if (dayID == 0 || left is null) base.OnFirstRun();
        else if (left is [> 0 and var number, var step])
        {
            var lesson = lessons[(int)number - 1];
            lesson.Step = (int)step;
            SetNewState(lesson);
            // The arrow alone does not say what for.
            if (step > 0 && lesson is TutorialWithPigs && !UIElements.mainFrame.Object.Active)
                _story?.Tell([new(lesson.tutorialText.ConversationConfigurations[0])], seconds: SecondsToRead);
        }
    }

    protected override void OnEnabled() => DayNightCycle.onNight += EndWithDay;
    protected override void OnDisabled() => DayNightCycle.onNight -= EndWithDay;

    /// <summary>Whoever hurries a day on has no time for its lessons. The first ones are those of an evening.</summary>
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
