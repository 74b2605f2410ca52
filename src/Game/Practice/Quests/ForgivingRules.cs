namespace Fenholt.Practice;

/// <summary>
/// Replaces the rules for winning and losing a day on the field: another day follows each night, a fallen hero gets up again, and
/// only the signpost leads out.
/// </summary>
public sealed class ForgivingRules : Component, IHears<LooseLevelRulePassedEvent>, IHears<WinRulePassedEvent>
{
    const float SecondsOnGround = 2.5f;

    /// <summary>The usual rules, which would end the day.</summary>
    public required LevelProgressStateHandler usual;

    GameEventBus _events = null!;

    [Inject]
    void Construct(GameEventBus events) => _events = events;

    protected override void OnFirstRun()
    {
        _events.Unregister(usual);
        _events.Register(this);
        Object.Scene!.Find<Player>()!.RisesAgain = true;
    }

    public void OnEvent(LooseLevelRulePassedEvent loss)
    {
        if (loss.sender is Player hero) Delay(SecondsOnGround, hero.RecoverHalfHp);
    }

    /// <summary>Waits, because the clock stops only after all listeners have received the event.</summary>
    public void OnEvent(WinRulePassedEvent win) => Delay(SecondsOnGround, Object.Scene!.Find<DayNightCycle>()!.ContinueCycle);
}
