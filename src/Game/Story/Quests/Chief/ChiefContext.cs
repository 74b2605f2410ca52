namespace Fenholt.Story;

/// <summary>Knows what the chief has on his mind: the hunt as soon as its day has come, and errands before and after it.</summary>
public sealed class ChiefContext : Component
{
    public required QuestUtilities quests;
    public Errand[] _availableQuests = [];

    /// <summary>How many of them are enough for one day.</summary>
    public int errandsEachDay;
    public Errand[] hunt = [];

    /// <summary>The day of the set, counted from 0.</summary>
    public int huntBegins;

    StoryProgress _progress = null!;
    int _errandsToday;

    /// <summary>He has spoken of it, and it is not over.</summary>
    public bool IsHunting => _progress.HuntStep >= 1 && _progress.HuntStep <= hunt.Length;

    [Inject]
    void Construct(UserDataAccessService data, QuestSystem questSystem)
    {
        _progress = new(data);
        questSystem.QuestGiven += BeginHunt;
        questSystem.QuestEnded += GoOnWithHunt;
    }

    /// <summary>It is time to speak of it.</summary>
    public bool IsHuntDue => _progress.HuntStep == 0 && _progress.Day >= huntBegins;

    /// <summary>What he asks for next. With nothing left he is content.</summary>
    public bool TryChoose()
    {
        var isKnown = IsHunting;
        if (IsHunting || IsHuntDue) SkipWhatIsDone();
        if (IsHunting || IsHuntDue)
        {
            Begin(hunt[Math.Max(_progress.HuntStep - 1, 0)..], comesBack: false, isKnown);
            return true;
        }
        var first = _progress.Day % Math.Max(_availableQuests.Length, 1);
        Errand[] due =
        [
            .. _availableQuests[first..]
                .Concat(_availableQuests[..first])
                .Where(static errand => errand.Binder is not { IsDue: false })
                .Take(errandsEachDay - _errandsToday),
        ];
        _errandsToday += due.Length;
        Begin(due, comesBack: true);
        return due.Length > 0;
    }

    void Begin(Errand[] errands, bool comesBack, bool isKnown = false)
    {
        foreach (var errand in errands) errand.Binder?.Prepare();
        quests.Begin([.. errands.Select(static errand => errand.Quest)], [.. errands.Select(static errand => errand.Place)], comesBack, isKnown);
    }

    // Others may ask for a later part of it, such as a monk who came early.
    void BeginHunt(QuestConfiguration quest)
    {
        if (quest == hunt.FirstOrDefault()?.Quest) _progress.HuntStep = 1;
    }

    void GoOnWithHunt(QuestConfiguration quest)
    {
        if (quest == hunt.LastOrDefault()?.Quest) _progress.HuntStep = hunt.Length + 1;
        else if (IsHunting) SkipWhatIsDone();
    }

    /// <summary>What was done early counts when its turn comes.</summary>
    void SkipWhatIsDone()
    {
        var step = Math.Max(_progress.HuntStep, 1);
        while (hunt.ElementAtOrDefault(step - 1) is { Quest.State: QuestState.Ended }) step++;
        if (step > 1) _progress.HuntStep = step;
    }
}
