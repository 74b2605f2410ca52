namespace Fenholt.Practice;

/// <summary>
/// On the field no day is won and none is lost: after the night comes another day, whoever falls gets up again,
/// and the road ends at the signpost alone.
/// </summary>
public sealed class ForgivingRules : Component, IHears<LooseLevelRulePassedEvent>, IHears<WinRulePassedEvent>
{
    const float SecondsOnGround = 2.5f;

    /// <summary>Would end the day with a prize, or with everything that has been built.</summary>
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

    /// <summary>The clock stops only after everybody has heard of the morning.</summary>
    public void OnEvent(WinRulePassedEvent win) => Delay(SecondsOnGround, Object.Scene!.Find<DayNightCycle>()!.ContinueCycle);
}
