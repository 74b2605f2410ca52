namespace Fenholt.Story;

/// <summary>Where the vampires sleep. While its door is shut, the hero first has to fetch somebody who opens it.</summary>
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

    /// <returns>None: he has all that it takes.</returns>
    protected virtual Vector3? FindDetour() => _progress.IsCryptOpen || Player.InDungeon ? null : ToFetch<EngineerObject>();

    /// <returns>None: somebody of the trade is with the hero, or there is nobody.</returns>
    protected Vector3? ToFetch<T>() where T : UnitObject
    {
        var pigs = FindLiving<T>();
        if (pigs.Count == 0 || pigs.Exists(static pig => pig.Occupied || pig.InDungeon)) return null;
        // He may have something to say, and the arrow hangs above his words.
        return door with { X = pigs.MinBy(pig => MathF.Abs(pig.Position.X - Player.Position.X))!.Position.X };
    }

    /// <summary>The fallen lie where they fell.</summary>
    protected List<T> FindLiving<T>() where T : UnitObject => Object.Scene!.FindAll<T>().FindAll(static pig => pig.Health > 0);
}

/// <summary>Where vampires are put to rest for good: in their crypt, but first it takes a stake, or a monk.</summary>
public sealed class StakeDestination : CryptDestination
{
    public required RoomDestination stake;

    /// <summary>Brings forth a monk; shown to whoever comes by.</summary>
    public required QuestDestination temple;
    public IndependentQuestPointer? toTemple;

    /// <summary>Says so when the hero has found a stake, or a monk has come.</summary>
    public QuestConfiguration quest = null!;

    bool _lacksBoth;
    Phrase? _said;

    public bool HasStake => Player.HasStake;
    public bool HasMonk => FindLiving<Monk>().Count > 0;

    protected override void OnFrame()
    {
        base.OnFrame();
        var isShown = _lacksBoth && Quests.QuestPointer.Destination == this;
        if (isShown != (toTemple?.Destination == temple)) toTemple?.SetDestination(isShown ? temple : null);
    }

    protected override Vector3? FindDetour()
    {
        var task = quest.QuestDescription;
        if (_said is not null && _said != task) Quests.Show(quest);
        _said = task;
        _lacksBoth = !HasStake && !HasMonk;
        // It does not stay in its mound.
        if (Object.Scene!.Find<FoundTool>() is { } found) stake.inside = stake.inside with { X = found.Position.X };
        if (_lacksBoth) return stake.Position;
        return (HasStake ? null : ToFetch<Monk>()) ?? base.FindDetour();
    }
}
