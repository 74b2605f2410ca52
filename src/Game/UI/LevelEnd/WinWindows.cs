namespace Fenholt.UI;

/// <summary>What follows a won day: its reward, then the talents and perks for the next one, then the map.</summary>
public sealed partial class WinWindows : Component
{
    /// <summary>The number of steps after the reward: a talent, then perks.</summary>
    public const int Steps = 2;

    const int ReportedDay = 5;

    public readonly SceneEvent OnWinFormShown = [];

    public required SceneObject background;
    public required DefaultWinWindow defaultWinWindow;

    /// <summary>If null, the step is skipped. The perk step is also skipped when the hero has all perks.</summary>
    public RouletteWindow? tempTalentRoulette;
    public PerkRouletteWindow? perkRoulette;
    public required ReturnToMetaModule returnToMetaModule;

    /// <summary>Played before the window opens.</summary>
    public SoundProvider? cheers;
    public float pauseForCheers = 1;

    /// <summary>Runs before the window opens after the last day.</summary>
    public Func<IEnumerator<Wait>>? celebration;

    UserResourcesView? _resourceView;
    UserDataAccessService? _data;
    GameManager? _game;
    SoundsPlayer? _soundsPlayer;

    SetTryProgressData? Try => _data?.progress.CurrentTry;

    /// <summary>The day that was won. The user's data already contains the next one.</summary>
    WonDayData? Won => Try?.won_day is { number: > 0 } won ? won : null;
    bool IsLastDay => Won?.number == SetData.DayCount;

    [Inject(Optional = true)]
    public void Construct(UserResourcesView? resourceView, SoundsPlayer? soundsPlayer, UserDataAccessService? dataAccessServc, GameManager? game)
    {
        (_data, _game) = (dataAccessServc, game);
        (_resourceView, _soundsPlayer) = (resourceView, soundsPlayer);
    }

    public void ShowDefaultWin(Action<int> callback, IReadOnlyDictionary<string, ResourceDataAccessor> reward, float rewardModifier, float xp)
    {
        // The prize is paid now, but its icons fly only when the player collects it.
        _resourceView?.HoldBack();
        OnWinFormShown.Invoke();
        if (_game is { } game && Won is { } won) (won.ruins, won.fallen_pigs) = (game.structures.Ruins.Count(), game.Pigs.FallenToday);
        _soundsPlayer?.PlayOneTime(cheers);
        StartRoutine(AfterCheers());

        IEnumerator<Wait> AfterCheers()
        {
            yield return Wait.RealSeconds(pauseForCheers);
            if (IsLastDay && celebration is not null) yield return Wait.For(StartRoutine(celebration()));
            Open(callback, reward, rewardModifier, xp);
            if (Won?.number == ReportedDay) AnalyticLogService.SendLevelPassedLog(1, ReportedDay - 1, "null");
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
        else if (Won is { } won)
        {
            if (won.is_dawn) defaultWinWindow.caption?.Phrase = defaultWinWindow.captionOfDawn;
            defaultWinWindow.losses?.Phrase = Phrase.Of("win.losses", ("ruins", won.ruins), ("pigs", won.fallen_pigs));
        }
        defaultWinWindow.Show(IsLastDay ? Leave : OpenTempTalentRoulette, Count(DataStrings.Resources.coins), Count(DataStrings.Resources.gems), xp);
        if (Won is { paid_times: > 1 }) defaultWinWindow.ShowDoubled();

        int Count(string resource)
        {
            if (reward.GetValueOrDefault(resource) is { } entry) return (int)(entry.resource_count * rewardModifier);
            Log.Error($"WinWindows.ShowDefaultWin reward {resource} is null. User did not receive his {resource} upon win");
            return 0;
        }
    }

    /// <summary>Continues at the step at which the player ended the program.</summary>
    public void GoOn()
    {
        background.SetActive(true);
        if (Won is { } won)
        {
            var (day, progress) = (won.number - 1, _data!.progress);
            var config = _data.configs.getDayConfigData(progress.current_active_map, progress.current_active_set, day);
            var prize = new DayPrize(_data, config, won);
            _resourceView?.HoldBack();
            Open(prize.Pay, config?.reward ?? [], prize.Modifier, prize.Experience);
        }
        else if (Try?.evening_steps == Steps) OpenTempTalentRoulette();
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
        // The level may have been left before the window opened.
        _resourceView?.LetFly();
    }

    /// <summary>Only records the step, because the prize has already been paid.</summary>
    void Collected() => Owe(Try?.evening_steps ?? 0);

    void Owe(int steps)
    {
        if (_data is null) return;
        Try?.won_day = null;
        Try?.evening_steps = steps;
        if (steps == 0)
            foreach (var roulette in (string[])[DataStrings.Roulettes.Temps, DataStrings.Roulettes.Perk])
                _data.progress.Prices.DropOffer(roulette);
        _data.saving.SaveSoon();
    }

    void Leave()
    {
        defaultWinWindow.ForgetAnimations();
        returnToMetaModule.ReturnToMeta();
    }
}
