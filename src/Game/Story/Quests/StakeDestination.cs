namespace Fenholt.Story;

/// <summary>Where vampires are put to rest for good: in their crypt, but first the hero has to fetch somebody who can do it.</summary>
public sealed class StakeDestination : RoomDestination
{
    const float BetweenLooks = 0.5f;

    /// <summary>Brings forth a monk, if there is none.</summary>
    public required Vector3 temple;

    QuestSystem _quests = null!;
    Vector3? _detour;

    protected override Vector3 Goal => _detour ?? base.Goal;

    [Inject]
    void Construct(QuestSystem quests) => _quests = quests;

    protected override void OnFirstRun() => Repeat(0, BetweenLooks, Look);

    void Look()
    {
        if (_quests.QuestPointer.Destination != this) return;
        var monk = Object.Scene!.Find<Monk>();
        var isReady = Player.Object.GetBelow<VampireKiller>() is { CanKillVampires: true } || monk is { Occupied: true } or { InDungeon: true };
        _detour = isReady ? null : monk?.Position ?? temple;
    }
}
