namespace Fenholt.Story;

/// <summary>
/// Chooses what the elder asks for: the first quests for newcomers, the hunt when its day has come, and errands before and after it. It also
/// saves the progress of each of them.
/// </summary>
public sealed class ChiefContext : Component
{
    public required QuestUtilities firstQuests, quests;

    /// <summary>The first one that can be done is the next.</summary>
    public Errand[] _availableQuests = [];

    /// <summary>The maximum number of errands per day.</summary>
    public int errandsEachDay;
    public Errand[] hunt = [];

    /// <summary>The day of the set on which the hunt begins, counted from 0.</summary>
    public int huntBegins;

    Preferences _habits = null!;
    StoryProgress _progress = null!;
    QuestSystem _questSystem = null!;
    Player _player = null!;
    [Inject(Optional = true)] DayNightCycle? _cycle = null;
    [Inject(Optional = true)] DayMemory? _memory = null;
    int _errandsToday;
    bool _wasHuntDue;

    public bool IsHunting => _progress.IsHunting;

    /// <summary>Whether the village has had an errand or is in the middle of the hunt. The first quests come before both.</summary>
    public bool HasTasks => IsHunting || Array.Exists(_availableQuests, errand => _progress.StageOf(errand.Quest) != ErrandStage.New);

    /// <summary>Whether the hunt should be announced. This does not happen in the dark, because it leads into the graveyard.</summary>
    public bool IsHuntDue => _progress.HuntStep == 0 && (_wasHuntDue |= _progress.Day >= huntBegins && !IsDark);

    /// <summary>Whether the hero already knows his task, so that the elder does not have to call him.</summary>
    public bool HasBegun => IsHunting || Present is { IsUrgent: true } || (!IsHuntDue && Present is not null);

    /// <summary>Whether the hero has done an errand and has not been thanked yet.</summary>
    public bool OwesThanks => Present is { } errand && _progress.StageOf(errand.Quest) == ErrandStage.Done;

    public bool IsDark => _cycle is { IsDark: true };

    /// <summary>In the first moment of a level the hour is not known yet.</summary>
    public bool KnowsHour => _cycle is not { CurrentPhase: DayPhase.Default };

    /// <summary>There are no errands while the village is being defended.</summary>
    public bool IsAtRest => _cycle is { CurrentPhase: DayPhase.Night } && !HuntsBelow;

    /// <summary>Whether the hero is below ground during the hunt, which continues at any hour.</summary>
    public bool HuntsBelow => _player.InDungeon && IsHunting;

    Errand? Present => Array.Find(_availableQuests, errand => _progress.StageOf(errand.Quest) is ErrandStage.Asked or ErrandStage.Done);

    /// <summary>The nearest urgent errand. It does not interrupt the hunt.</summary>
    Errand? Urgent => IsDark || IsHunting
        ? null
        : _availableQuests.Where(static errand => errand is { IsUrgent: true, Binder.IsDue: true })
            .MinBy(errand => MathF.Abs(errand.Place!.Position.X - _player.Position.X));

    [Inject]
    void Construct(UserDataAccessService data, QuestSystem questSystem, Player player)
    {
        (_player, _questSystem) = (player, questSystem);
        (_habits, _progress) = (data.preferences, new(data));
        questSystem.QuestGiven += NoteGiven;
        questSystem.QuestEnded += NoteEnded;
    }

    protected override void OnFirstRun()
    {
        if (_memory?.Recall("errands", () => [_errandsToday]) is [var errands]) _errandsToday = (int)errands;
    }

    /// <summary>Continues the first quests with those that the newcomer has not done yet, on any day.</summary>
    /// <returns>Whether they had already begun.</returns>
    public bool GoOnTeaching()
    {
        var stages = Array.ConvertAll(firstQuests._quests, StageOfFirst);
        var left = firstQuests._quests.Zip(firstQuests._questDestinations).Where((_, i) => stages[i] < ErrandStage.Done).ToArray();
        var isKnown = left is [var (next, _), ..] && StageOfFirst(next) == ErrandStage.Asked;
        firstQuests.Begin([.. left.Select(static quest => quest.First)], [.. left.Select(static quest => quest.Second)], comeForCompletion: false, isKnown);
        return isKnown || stages.Contains(ErrandStage.Paid);
    }

    /// <summary>Chooses the next task. Returns false if there is none.</summary>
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

    /// <summary>Updates the current errand, because it may have been done by others or become impossible while the hero was away.</summary>
    public void LookAtPresent()
    {
        if (Present is { Binder: { } binder } errand && !OwesThanks)
        {
            if (binder.IsDone) _progress.Note(errand.Quest, ErrandStage.Done);
            else if (!binder.IsDue) _progress.Note(errand.Quest, ErrandStage.New);
        }
        // Urgent errands are obvious, so the hero does not have to come to hear them.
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
        // Later parts of the hunt can also be given by others, for example by a monk who has come early.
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
        if (quest == hunt.LastOrDefault()?.Quest) EndHunt();
        else if (firstQuests._quests.Contains(quest)) NoteFirstEnded(quest);
        else if (IsErrand(quest) && _progress.StageOf(quest) == ErrandStage.Asked) _progress.Note(quest, ErrandStage.Done);
        else if (IsHunting) SkipWhatIsDone();
    }

    /// <summary>Also ends the earlier quests of the hunt, because a hero with a stake does not have to strike the vampires down first.</summary>
    void EndHunt()
    {
        _progress.HuntStep = hunt.Length + 1;
        foreach (var (quest, _) in hunt[..^1])
        {
            quest.SetState(QuestState.Ended);
            if (_questSystem.ActiveQuests.Contains(quest)) _questSystem.EndQuest(quest);
        }
    }

    bool IsErrand(QuestConfiguration quest) => Array.Exists(_availableQuests, errand => errand.Quest == quest);

    // Only a quest that was given proves that the player has met the elder.
    void NoteFirstEnded(QuestConfiguration quest)
    {
        if (StageOfFirst(quest) < ErrandStage.Done) NoteFirst(quest, StageOfFirst(quest) == ErrandStage.Asked ? ErrandStage.Paid : ErrandStage.Done);
    }

    ErrandStage StageOfFirst(QuestConfiguration quest) => (ErrandStage)_habits.GetInt(KeyOf(quest));
    void NoteFirst(QuestConfiguration quest, ErrandStage stage) => _habits.SetInt(KeyOf(quest), (int)stage);
    static string KeyOf(QuestConfiguration quest) => $"First_Quest_{quest.Name}";

    /// <summary>Parts of the hunt that are already done are skipped when their turn comes.</summary>
    void SkipWhatIsDone()
    {
        var step = Math.Max(_progress.HuntStep, 1);
        while (hunt.ElementAtOrDefault(step - 1) is { Quest.State: QuestState.Ended }) step++;
        if (step > 1) _progress.HuntStep = step;
    }
}
