namespace Fenholt.Level;

/// <summary>
/// Decides a day once: turns its end into changes of the user's document and shows the window for it.
/// The document is saved when a level starts and then not again until the level is decided or left.
/// </summary>
public sealed class LevelProgressStateHandler : Component, IOrderedInitializable
{
    const int LastDay = 9;
    const float HarderEachSet = 1.1f;
    const float PenaltyForRepeatedDay = 0.1f;
    const int SilenceAfterWin = 2000;
    const float VolumeAfterWin = 0.35f;

    public GameUIController gameUIController = null!;

    /// <summary>A day that was won before gives little.</summary>
    public bool enableRewardPenaltyAfterFirstLevelPass;

    readonly InitOrderByType _initOrder = new(InitOrder.MainModules);
    GameEventBus _gameEventBus = null!;
    UserDataAccessService _dataAccessServc = null!;
    DayNightCycle _dayNightCycle = null!;
    AmbientMusicSys _ambientMusic = null!;

    DayArgs _dayFullData = null!;
    SetDataAccessor _set = null!;
    GameMapDataAccessor _map = null!;
    MapConfigDataAccessor _mapConfig = null!;
    UserPlayStatisticsRecorder _userAttribution = null!;

    bool _winLooseEventRecieved;
    bool _playerLoosed;
    bool _reviveOffered;
    bool _left;
    bool _setRestarted;
    float _exp;
    float _rewardModifier = 1;

    public int initOrder => _initOrder.order;

    SetTryProgressData Try => _dayFullData.setTry!;
    HeroDataAccessor ChosenHero => _dataAccessServc.progress.getCurrentChoosedHero()!;
    DateTime Now => World.Clock.GetLocalNow().DateTime;

    [Inject]
    public void Construct(
        GameEventBus gameEventBus, GlobalInitSystems globalInitSys, UserDataAccessService dataAccessServc,
        DayNightCycle dayNightCycle, AmbientMusicSys ambientMusic)
    {
        (_gameEventBus, _dataAccessServc, _dayNightCycle, _ambientMusic) = (gameEventBus, dataAccessServc, dayNightCycle, ambientMusic);
        gameEventBus.Register(this);
        globalInitSys.order.AddToInitOrder(this);
    }

    public void PerformInit(IReadOnlyDictionary<string, object?> initializeArgs)
    {
        if (!Take(initializeArgs, LevelConfigArgs.Day, out _dayFullData)
            || !Take(initializeArgs, LevelConfigArgs.Set, out _set)
            || !Take(initializeArgs, LevelConfigArgs.Map, out _map)
            || !Take(initializeArgs, LevelConfigArgs.MapConfig, out _mapConfig))
            return;
        _userAttribution = new(_dataAccessServc, _set, _dayFullData.dayDataProgress!);
        _userAttribution.LevelPlayAttemptPerformed(Now);
        _dataAccessServc.engagement.RecordTimePass();
        _dataAccessServc.saving.SaveData(sendSaveToServer: false);
        _dataAccessServc.saving.ProhibitDataSaving();
    }

    public void OnEvent(WinRulePassedEvent win)
    {
        if (_winLooseEventRecieved || _left) return;
        Log.Info($"progressStateHandler WinEvent recieved. Type: {win.winType}");
        _winLooseEventRecieved = true;
        var day = _dayFullData.dayDataConfig!;
        var isRepeated = _dayFullData.dayDataProgress!.Passed;
        SaveSceneStates(saveCurrentDayNightState: false);
        _userAttribution.LevelAttemptFinishedWinPerformed(win);
        AdvanceSet();
        World.Time.Hold(this);
        _ambientMusic.StopAmbience();

        var isPunished = isRepeated && enableRewardPenaltyAfterFirstLevelPass;
        _exp = isPunished ? 0 : (1 + ChosenHero.stats.exp_gain / 100) * day.xp;
        _rewardModifier = isPunished ? PenaltyForRepeatedDay : 1;
        try { gameUIController.ShowWinForm(TryGiveResources, day.reward, _rewardModifier, _exp); }
        catch (Exception error) { Log.Exception(new InvalidOperationException($"Win form show failed. Exception: {error.Message}", error), this); }
        World.Tasks.Forget(PlayHomecoming());
    }

    public void OnEvent(LooseLevelRulePassedEvent loss)
    {
        if (_winLooseEventRecieved || _left) return;
        Log.Info($"progressStateHandler LooseEvent recieved. Type: {loss.looseType}. Sender: {loss.sender}");
        Action? revive = null;
        if (loss.looseType == LooseType.PlayerDied)
        {
            if (loss.sender is not Player player)
            {
                Log.Error("PlayerDied LooseLevelRulePassedEvent sender is not a Player script. LevelProgressHandler event handle failed");
                return;
            }
            _userAttribution.PlayerDied();
            if (player.checkIfPreventDeathAwailable()) revive = () => Revive(player);
        }
        (_winLooseEventRecieved, _playerLoosed, _reviveOffered) = (true, true, revive is not null);
        gameUIController.ShowLooseForm(() => PlayerAcceptedHisDeath(loss), revive);
        World.Time.Hold(this);
        SaveSceneStates(saveCurrentDayNightState: false);
    }

    public void OnEvent(GoToMetaEvent leaving)
    {
        _left = true;
        _dataAccessServc.saving.AllowDataSaving();
        if (leaving.itWasUserIntent) SaveSceneStates(saveCurrentDayNightState: true);
        _dataAccessServc.engagement.RecordTimePass();
        _dataAccessServc.saving.SaveData(sendSaveToServer: true);
    }

    /// <param name="multiplier">How many times the coins are paid.</param>
    public void TryGiveResources(int multiplier)
    {
        try
        {
            if (_dayFullData.dayDataConfig?.reward is not { } rewards) Log.Error("Revard of level is null");
            else
                foreach (var reward in rewards.Values)
                {
                    var times = reward.resource_name == DataStrings.Resources.coins ? multiplier : 1;
                    _dataAccessServc.resources.tryIncreaseResourceCount(reward.resource_name, (int)(times * _rewardModifier * reward.resource_count));
                }
        }
        catch (Exception error) { Log.Error($"Error occured upon reward assigning. Error:\n{error.Message}\n{error.StackTrace}"); }
        ChosenHero.levelManager.AddXP(_exp);
    }

    public void PlayerAcceptedHisDeath(LooseLevelRulePassedEvent looseEventArgs)
    {
        _reviveOffered = false;
        _userAttribution.LevelAttemptFinishedLoosePerformed(looseEventArgs);
        ResetProgressToInitial();
    }

    public void ResetProgressToInitial()
    {
        _dataAccessServc.RestartSet(_map, _mapConfig, _set);
        _setRestarted = true;
    }

    /// <summary>Everybody in the scene writes their state into the document, unless a new set has begun there.</summary>
    public void SaveSceneStates(bool saveCurrentDayNightState)
    {
        if (_setRestarted) return;
        if (saveCurrentDayNightState) _dayNightCycle.SaveState();
        _gameEventBus.PostEvent(new SaveStateEvent());
    }

    public void invokeWin()
    {
        Log.Error("Used debug win invoke");
        OnEvent(new WinRulePassedEvent(WinType.DayEnded, Now));
    }

    public void invokeLoose()
    {
        Log.Error("Used debug loose invoke");
        OnEvent(new LooseLevelRulePassedEvent(LooseType.TownHallDestroyed, Now, this));
    }

    /// <summary>While he may still be revived, a hero's fall waits for the player: a minimised window is no answer.</summary>
    protected override void OnFocusChanged(bool focused)
    {
        if (!focused && !_reviveOffered) SaveOutcome();
    }

    protected override void OnQuitting() => SaveOutcome();

    /// <summary>However the level was left, what comes next is saved again.</summary>
    protected override void OnDestroyed() => _dataAccessServc.saving.AllowDataSaving();

    void AdvanceSet()
    {
        if (Try.day_num >= LastDay)
        {
            ResetProgressToInitial();
            Try.difficultyMultiplier *= HarderEachSet;
            _userAttribution.SetPassedCollectAttribution();
            return;
        }
        Try.day_num++;
        Try.day_time = 0;
        Try.skip_day = Try.woodcutter_spawned = Try.newcomer_came = Try.barricade_revived = false;
    }

    void Revive(Player player)
    {
        _winLooseEventRecieved = _playerLoosed = _reviveOffered = false;
        Try.revived_by_add = true;
        player.RecoverHalfHp();
        World.Time.Release(this);
    }

    void SaveOutcome()
    {
        if (!_winLooseEventRecieved || _left) return;
        if (_playerLoosed && !_setRestarted) ResetProgressToInitial();
        SaveSceneStates(saveCurrentDayNightState: false);
        _dataAccessServc.saving.AllowDataSaving();
        _dataAccessServc.engagement.RecordTimePass();
        _dataAccessServc.saving.SaveData(sendSaveToServer: false);
    }

    async Task PlayHomecoming()
    {
        await World.Tasks.Delay(SilenceAfterWin, this);
        _ambientMusic.ChangeVolume(VolumeAfterWin);
        _ambientMusic.PlayClipLooped(AmbienceClip.ReturningHome);
    }

    static bool Take<T>(IReadOnlyDictionary<string, object?> arguments, LevelConfigArgs key, out T value) where T : class
    {
        value = (arguments.GetValueOrDefault($"{key}") as T)!;
        if (value is null) Log.Error($"{typeof(T).Name} is null LevelProgressStateHandler init failed");
        return value is not null;
    }
}
