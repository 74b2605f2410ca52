namespace Fenholt.UI;

/// <summary>What follows a won day: its reward, then the talents and perks for the next one, then the map.</summary>
public sealed partial class WinWindows : Component
{
    /// <summary>What an evening owes after its reward: a talent, then the perks.</summary>
    public const int Steps = 2;

    const int LastDay = 9, ReportedDay = 4;

    public readonly SceneEvent OnWinFormShown = [];

    public required SceneObject background;
    public required DefaultWinWindow defaultWinWindow;

    /// <summary>None: the step is left out, as that of the perks is when the hero has them all.</summary>
    public RouletteWindow? tempTalentRoulette;
    public PerkRouletteWindow? perkRoulette;
    public required ReturnToMetaModule returnToMetaModule;

    /// <summary>The village is heard first, then the window opens.</summary>
    public SoundProvider? cheers;
    public float pauseForCheers = 1;

    /// <summary>After the last day, seen before the window opens.</summary>
    public Func<IEnumerator<Wait>>? celebration;

    UserResourcesView? _resourceView;
    UserDataAccessService? _data;
    GameManager? _game;
    SoundsPlayer? _soundsPlayer;
    int _currentDayID;

    bool IsLastDay => _currentDayID == LastDay;

    // The day is read now: by the time it is won, the next one has begun in the user's document.
    [Inject(Optional = true)]
    public void Construct(UserResourcesView? resourceView, SoundsPlayer? soundsPlayer, UserDataAccessService? dataAccessServc, GameManager? game)
    {
        (_data, _game) = (dataAccessServc, game);
        (_resourceView, _soundsPlayer) = (resourceView, soundsPlayer);
        _currentDayID = dataAccessServc?.progress.current_active_day ?? 0;
    }

    public void ShowDefaultWin(Action<int> callback, IReadOnlyDictionary<string, ResourceDataAccessor> reward, float rewardModifier, float xp)
    {
        // The prize is paid meanwhile, and flies when it is collected.
        _resourceView?.HoldBack();
        OnWinFormShown.Invoke();
        _soundsPlayer?.PlayOneTime(cheers);
        StartRoutine(AfterCheers());

        IEnumerator<Wait> AfterCheers()
        {
            yield return Wait.RealSeconds(pauseForCheers);
            if (IsLastDay && celebration is not null) yield return Wait.For(StartRoutine(celebration()));
            Open(callback, reward, rewardModifier, xp);
        }
    }

    void Open(Action<int> callback, IReadOnlyDictionary<string, ResourceDataAccessor> reward, float rewardModifier, float xp)
    {
        background.SetActive(true);
        defaultWinWindow.Init(this, callback);
        if (IsLastDay)
        {
            defaultWinWindow.caption?.Phrase = defaultWinWindow.captionOfSet;
            defaultWinWindow.losses?.Phrase = defaultWinWindow.whatStays;
        }
        else if (_game is { } game)
            defaultWinWindow.losses?.Phrase = Phrase.Of("win.losses", ("ruins", game.structures.Ruins.Count()), ("pigs", game.Pigs.FallenToday));
        defaultWinWindow.Show(IsLastDay ? Leave : OpenTempTalentRoulette, Count(DataStrings.Resources.coins), Count(DataStrings.Resources.gems), xp);
        if (_currentDayID == ReportedDay) AnalyticLogService.SendLevelPassedLog(1, ReportedDay, "null");

        int Count(string resource)
        {
            if (reward.GetValueOrDefault(resource) is { } entry) return (int)(entry.resource_count * rewardModifier);
            Log.Error($"WinWindows.ShowDefaultWin reward {resource} is null. User did not recieved his {resource} upon win");
            return 0;
        }
    }

    /// <summary>With the steps that are still due, for whoever ended the program before he had them.</summary>
    public void GoOn()
    {
        background.SetActive(true);
        if (_data?.progress.CurrentTry?.evening_steps == Steps) OpenTempTalentRoulette();
        else OpenPerkRoulette();
    }

    public void OpenTempTalentRoulette()
    {
        defaultWinWindow.Close();
        tempTalentRoulette?.roulette.OnTalentTaken += () => Owe(Steps - 1);
        if (tempTalentRoulette is null) OpenPerkRoulette();
        else tempTalentRoulette.Show(OpenPerkRoulette);
    }

    public void OpenPerkRoulette()
    {
        tempTalentRoulette?.Close();
        if (perkRoulette is { roulette.Table.HasOffers: true }) perkRoulette.Show(Return);
        else Return();
    }

    public void Return()
    {
        perkRoulette?.Close();
        Owe(0);
        returnToMetaModule.ReturnToMeta();
    }

    protected override void OnDestroyed()
    {
        defaultWinWindow.ForgetAnimations();
        // The level may have been left before its window came.
        _resourceView?.LetFly();
    }

    void Owe(int steps)
    {
        if (_data?.progress.CurrentTry is not { } setTry) return;
        setTry.evening_steps = steps;
        _data.saving.SaveSoon();
    }

    void Leave()
    {
        defaultWinWindow.ForgetAnimations();
        returnToMetaModule.ReturnToMeta();
    }
}
