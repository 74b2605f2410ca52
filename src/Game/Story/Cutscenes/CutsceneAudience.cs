namespace Fenholt.Story;

/// <summary>Hides the player's counters during a cutscene, and lets him end it.</summary>
public sealed class CutsceneAudience : PlayableDirectorEventsUser, IHears<WinRulePassedEvent>, IHears<LooseLevelRulePassedEvent>
{
    public required CutsceneController controller;

    PlayerControls _controls = null!;
    UserInterface _counters = null!;

    [Inject]
    void Construct(PlayerControls controls, UserInterface counters, GameEventBus eventBus)
    {
        (_controls, _counters) = (controls, counters);
        eventBus.Register(this);
    }

    /// <summary>The windows at the end of a day need the screen.</summary>
    public void OnEvent(WinRulePassedEvent win) => Stop();
    public void OnEvent(LooseLevelRulePassedEvent loss) => Stop();

    public override void OnPlayableDirectorStarted() => _counters.DeactiveInterface();
    public override void OnPlayableDirectorStopped() => _counters.ActiveInterface();

    protected override void OnFrame()
    {
        if (_controls.SlideRight.Pressed) Stop();
    }

    void Stop() => controller.CutsceneDirector?.Stop();
}
