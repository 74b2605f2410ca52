namespace Fenholt.Story;

/// <summary>Where vampires are put to rest for good: at the temple as long as nobody can do it, and then in their crypt.</summary>
public sealed class StakeDestination : RoomDestination
{
    const float BetweenLooks = 0.5f;

    public required Vector3 temple;

    QuestSystem _quests = null!;
    bool _isReady;

    protected override Vector3 Goal => _isReady ? base.Goal : temple;

    [Inject]
    void Construct(QuestSystem quests) => _quests = quests;

    protected override void OnFirstRun() => Repeat(0, BetweenLooks, Look);

    void Look()
    {
        if (_quests.QuestPointer.Destination == this)
            _isReady = Player.Object.GetBelow<VampireKiller>() is { CanKillVampires: true } || Object.Scene!.Find<Monk>() is not null;
    }
}
