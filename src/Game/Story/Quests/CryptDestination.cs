namespace Fenholt.Story;

/// <summary>The crypt of the vampires. While its door is closed, it first leads to an engineer who can open it.</summary>
public class CryptDestination : RoomDestination
{
    const float BetweenLooks = 0.5f;

    StoryProgress _progress = null!;
    Vector3? _detour;

    protected QuestSystem Quests { get; private set; } = null!;
    protected override Vector3 Goal => _detour ?? base.Goal;

    [Inject]
    void Construct(QuestSystem quests, UserDataAccessService data) => (Quests, _progress) = (quests, new(data));

    protected override void OnFirstRun() => Repeat(0, BetweenLooks, () => _detour = Quests.QuestPointer.Destination == this ? FindDetour() : null);

    /// <returns>Null if the hero has everything that he needs.</returns>
    protected virtual Vector3? FindDetour() => _progress.IsCryptOpen || Player.InDungeon ? null : ToFetch<EngineerObject>();

    /// <returns>Null if a pig of this trade is already with the hero, or if there is none.</returns>
    protected Vector3? ToFetch<T>() where T : UnitObject
    {
        var pigs = FindLiving<T>();
        if (pigs.Count == 0 || pigs.Exists(static pig => pig.Occupied || pig.InDungeon)) return null;
        // Uses the height of the door, because the pig may have a speech bubble above his head.
        return door with { X = pigs.MinBy(pig => MathF.Abs(pig.Position.X - Player.Position.X))!.Position.X };
    }

    /// <summary>Dead pigs stay on the ground for a while, so they have to be excluded.</summary>
    protected List<T> FindLiving<T>() where T : UnitObject => Object.Scene!.FindAll<T>().FindAll(static pig => pig.Health > 0);
}

/// <summary>The crypt, for the quest to finish the vampires off. It first leads to a stake or to a monk.</summary>
public sealed class StakeDestination : CryptDestination
{
    public required RoomDestination stake;

    /// <summary>Where a monk can be created. Shown when it is in view.</summary>
    public required QuestDestination temple;
    public IndependentQuestPointer? toTemple;

    /// <summary>Its text changes when the hero has found a stake or a monk has appeared.</summary>
    public QuestConfiguration quest = null!;

    bool _lacksBoth;
    Phrase? _said;
    Vector3 _sign;

    public bool HasStake => Player.HasStake;
    public bool HasMonk => FindLiving<Monk>().Count > 0;

    protected override void OnFrame()
    {
        base.OnFrame();
        var isShown = _lacksBoth && Quests.QuestPointer.Destination == this;
        if (isShown != (toTemple?.Destination == temple)) toTemple?.SetDestination(isShown ? temple : null);
    }

    protected override void OnCreated() => _sign = inside;

    protected override Vector3? FindDetour()
    {
        var task = quest.QuestDescription;
        if (_said is not null && _said != task) Quests.Show(quest);
        _said = task;
        _lacksBoth = !HasStake && !HasMonk;
        // The stake may have rolled out of its mound.
        if (Object.Scene!.Find<FoundTool>() is { } found) stake.inside = stake.inside with { X = found.Position.X };
        if (_lacksBoth) return stake.Position;
        // The sign only wakes the vampires.
        var beaten = Object.Scene!.FindAll<Vampire>().FindAll(static vampire => vampire is { hasCrypt: true, VampireState: VampireState.Lay });
        inside = beaten.MinBy(vampire => MathF.Abs(vampire.Position.X - Player.Position.X)) is { } nearest ? _sign with { X = nearest.Position.X } : _sign;
        return (HasStake ? null : ToFetch<Monk>()) ?? base.FindDetour();
    }
}
