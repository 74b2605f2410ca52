namespace Fenholt.Story;

/// <summary>Where vampires are put to rest for good: at the temple as long as nobody can do it, and then in their crypt.</summary>
public sealed class StakeDestination : QuestDestination
{
    const float BetweenLooks = 0.5f;

    public required float crypt;

    float _temple;
    Player _player = null!;
    QuestSystem _quests = null!;

    [Inject]
    void Construct(Player player, QuestSystem quests) => (_player, _quests) = (player, quests);

    protected override void OnFirstRun()
    {
        _temple = Position.X;
        Repeat(0, BetweenLooks, Look);
    }

    void Look()
    {
        if (_quests.QuestPointer.Destination != this) return;
        var isReady = _player.Object.GetBelow<VampireKiller>() is { CanKillVampires: true } || Object.Scene!.Find<Monk>() is not null;
        Position = Position with { X = isReady ? crypt : _temple };
    }
}
