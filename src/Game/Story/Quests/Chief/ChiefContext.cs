namespace Fenholt.Story;

/// <summary>
/// Knows what the chief has on his mind: his first quests for newcomers, the hunt as soon as its day has come, and errands before and
/// after it. It also knows how far each of them is, however often the player leaves.
/// </summary>
public sealed class ChiefContext : Component
{
    public required QuestUtilities firstQuests, quests;

    /// <summary>The next one is the first that can be done.</summary>
    public Errand[] _availableQuests = [];

    /// <summary>How many of them are enough for one day.</summary>
    public int errandsEachDay;
    public Errand[] hunt = [];

    /// <summary>The day of the set, counted from 0.</summary>
    public int huntBegins;

    Preferences _habits = null!;
    StoryProgress _progress = null!;
    Player _player = null!;
    [Inject(Optional = true)] DayNightCycle? _cycle = null;
    [Inject(Optional = true)] DayMemory? _memory = null;
    int _errandsToday;
    bool _wasHuntDue;

    /// <summary>He has spoken of it, and it is not over.</summary>
    public bool IsHunting => _progress.HuntStep >= 1 && _progress.HuntStep <= hunt.Length;

    /// <summary>It is time to speak of it. Nobody is sent into the graveyard at nightfall.</summary>
    public bool IsHuntDue => _progress.HuntStep == 0 && (_wasHuntDue |= _progress.Day >= huntBegins && !IsDark);

    /// <summary>The hero knows what for, and need not come to hear it.</summary>
    public bool HasBegun => IsHunting || Present is { IsUrgent: true } || (!IsHuntDue && Present is not null);

    /// <summary>An errand is done, and nobody has thanked the hero for it.</summary>
    public bool OwesThanks => Present is { } errand && _progress.StageOf(errand.Quest) == ErrandStage.Done;

    public bool IsDark => _cycle is { IsDark: true };

    /// <summary>In a level's first moment nobody knows yet whether it begins by day.</summary>
    public bool KnowsHour => _cycle is not { CurrentPhase: DayPhase.Default };

    /// <summary>Whoever fights for the village has no errands.</summary>
    public bool IsAtRest => _cycle is { CurrentPhase: DayPhase.Night } && !HuntsBelow;

    /// <summary>At any hour.</summary>
    public bool HuntsBelow => _player.InDungeon && IsHunting;

    Errand? Present => Array.Find(_availableQuests, errand => _progress.StageOf(errand.Quest) is ErrandStage.Asked or ErrandStage.Done);

    /// <summary>The nearest one. A hunt that has begun goes on.</summary>
    Errand? Urgent => IsDark || IsHunting
        ? null
        : _availableQuests.Where(static errand => errand is { IsUrgent: true, Binder.IsDue: true })
            .MinBy(errand => MathF.Abs(errand.Place!.Position.X - _player.Position.X));

    [Inject]
    void Construct(UserDataAccessService data, QuestSystem questSystem, Player player)
    {
        _player = player;
        (_habits, _progress) = (data.preferences, new(data));
        questSystem.QuestGiven += NoteGiven;
        questSystem.QuestEnded += NoteEnded;
    }

    protected override void OnFirstRun()
    {
        if (_memory?.Recall("errands", () => [_errandsToday]) is [var errands]) _errandsToday = (int)errands;
    }

    /// <summary>He asks for what the newcomer has not done yet, on whatever day.</summary>
    /// <returns>Whether he had begun to.</returns>
    public bool GoOnTeaching()
    {
        var stages = Array.ConvertAll(firstQuests._quests, StageOfFirst);
        var left = firstQuests._quests.Zip(firstQuests._questDestinations).Where((_, i) => stages[i] < ErrandStage.Done).ToArray();
        var isKnown = left is [var (next, _), ..] && StageOfFirst(next) == ErrandStage.Asked;
        firstQuests.Begin([.. left.Select(static quest => quest.First)], [.. left.Select(static quest => quest.Second)], comeForCompletion: false, isKnown);
        return isKnown || stages.Contains(ErrandStage.Paid);
    }

    /// <summary>What he asks for next. With nothing left he is content.</summary>
    public bool TryChoose()
    {
        if (!IsHunting && (Present is { IsUrgent: true } ? Present : Urgent) is { } urgent)
        {
            Begin([urgent], comesBack: true, isKnown: urgent == Present);
            return true;
        }
        var isKnown = IsHunting;
        if (IsHunting || IsHuntDue) SkipWhatIsDone();
        if (IsHunting || IsHuntDue)
        {
            Begin(hunt[Math.Max(_progress.HuntStep - 1, 0)..], comesBack: false, isKnown);
            return true;
        }
        if (Present is { } present)
        {
            Begin([present], comesBack: true, isKnown: true);
            return true;
        }
        if (IsDark || _errandsToday >= errandsEachDay || Array.Find(_availableQuests, IsNew) is not { } errand) return false;
        Begin([errand], comesBack: true);
        return true;
    }

    /// <summary>Somebody may have been quicker while the hero was away, or what he was asked for cannot be done any more.</summary>
    public void LookAtPresent()
    {
        if (Present is { Binder: { } binder } errand && !OwesThanks)
        {
            if (binder.IsDone) _progress.Note(errand.Quest, ErrandStage.Done);
            else if (!binder.IsDue) _progress.Note(errand.Quest, ErrandStage.New);
        }
        // Everybody sees what for, and need not come to hear it.
        if (!OwesThanks && Present is not { IsUrgent: true } && Urgent is { } urgent) _progress.Note(urgent.Quest, ErrandStage.Asked);
    }

    public void Thank()
    {
        if (Present is { } errand) _progress.Note(errand.Quest, ErrandStage.Paid);
    }

    bool IsNew(Errand errand) => _progress.StageOf(errand.Quest) == ErrandStage.New && errand.Binder is not ({ IsDue: false } or { IsAffordable: false });

    void Begin(Errand[] errands, bool comesBack, bool isKnown = false)
    {
        foreach (var errand in errands) errand.Binder?.Prepare();
        quests.Begin([.. errands.Select(static errand => errand.Quest)], [.. errands.Select(static errand => errand.Place)], comesBack, isKnown);
    }

    void NoteGiven(QuestConfiguration quest)
    {
        // Others may ask for a later part of the hunt, such as a monk who came early.
        if (quest == hunt.FirstOrDefault()?.Quest) _progress.HuntStep = 1;
        else if (firstQuests._quests.Contains(quest)) NoteFirst(quest, ErrandStage.Asked);
        else if (IsErrand(quest) && _progress.StageOf(quest) is ErrandStage.New or ErrandStage.Paid)
        {
            _errandsToday++;
            _progress.Note(quest, ErrandStage.Asked);
        }
    }

    void NoteEnded(QuestConfiguration quest)
    {
        if (quest == hunt.LastOrDefault()?.Quest) _progress.HuntStep = hunt.Length + 1;
        else if (firstQuests._quests.Contains(quest)) NoteFirstEnded(quest);
        else if (IsErrand(quest) && _progress.StageOf(quest) == ErrandStage.Asked) _progress.Note(quest, ErrandStage.Done);
        else if (IsHunting) SkipWhatIsDone();
    }

    bool IsErrand(QuestConfiguration quest) => Array.Exists(_availableQuests, errand => errand.Quest == quest);

    // Only what he has been asked for tells that he has met the chief.
    void NoteFirstEnded(QuestConfiguration quest)
    {
        if (StageOfFirst(quest) < ErrandStage.Done) NoteFirst(quest, StageOfFirst(quest) == ErrandStage.Asked ? ErrandStage.Paid : ErrandStage.Done);
    }

    ErrandStage StageOfFirst(QuestConfiguration quest) => (ErrandStage)_habits.GetInt(KeyOf(quest));
    void NoteFirst(QuestConfiguration quest, ErrandStage stage) => _habits.SetInt(KeyOf(quest), (int)stage);
    static string KeyOf(QuestConfiguration quest) => $"First_Quest_{quest.Name}";

    /// <summary>What was done early counts when its turn comes.</summary>
    void SkipWhatIsDone()
    {
        var step = Math.Max(_progress.HuntStep, 1);
        while (hunt.ElementAtOrDefault(step - 1) is { Quest.State: QuestState.Ended }) step++;
        if (step > 1) _progress.HuntStep = step;
    }
}
