namespace Fenholt.Level;

/// <summary>
/// Handles the end of a day: changes the user's data and shows the window for it. The data is saved when a level
/// starts and at nightfall, and then not again until the day is decided or left.
/// </summary>
public sealed class LevelProgressStateHandler : Component, IOrderedInitializable,
    IHears<WinRulePassedEvent>, IHears<LooseLevelRulePassedEvent>, IHears<GoToMetaEvent>
{
    const float HarderEachSet = 1.1f, SecondsToSettle = 1;

    public GameUIController gameUIController = null!;

    /// <summary>Reduces the prize of a day that was won before.</summary>
    public bool enableRewardPenaltyAfterFirstLevelPass;

    GameEventBus _gameEventBus = null!;
    UserDataAccessService _dataAccessServc = null!;
    DayNightCycle _dayNightCycle = null!;
    AppHost _host = null!;
    [Inject(Optional = true)] DayMemory? _memory = null;

    DayArgs? _dayFullData;
    SetDataAccessor _set = null!;
    GameMapDataAccessor _map = null!;
    MapConfigDataAccessor _mapConfig = null!;
    UserPlayStatisticsRecorder _userAttribution = null!;

    DayPrize? _prize;

    bool _isNightfallSaved;

    public DayOutcome Outcome { get; private set; }
    public InitOrder initOrder => InitOrder.MainModules;

    /// <summary>False in an undecided night. If the program ends then, the game continues from the save at nightfall, unless that has failed.</summary>
    public bool SavesOnExit => !_isNightfallSaved || _dataAccessServc.LastSaveFailed || Outcome != DayOutcome.Open;

    SetTryProgressData Try => _dayFullData!.setTry!;
    DateTime Now => World.Clock.GetLocalNow().DateTime;

    [Inject]
    public void Construct(
        GameEventBus gameEventBus, GlobalInitSystems globalInitSys, UserDataAccessService dataAccessServc, DayNightCycle dayNightCycle, AppHost host)
    {
        (_gameEventBus, _dataAccessServc, _dayNightCycle, _host) = (gameEventBus, dataAccessServc, dayNightCycle, host);
        gameEventBus.Register(this);
        globalInitSys.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        if (start.Day is not { } day)
        {
            Log.Error("DayArgs is null LevelProgressStateHandler init failed");
            return;
        }
        (_map, _mapConfig, _set, _dayFullData) = (start.Map, start.MapConfig, start.Set, day);
        _userAttribution = new(_dataAccessServc, _set, _dayFullData.dayDataProgress!);
        _userAttribution.LevelPlayAttemptPerformed(Now);
        SaveOnce(sendSaveToServer: false);
    }

    protected override void OnFrame()
    {
        if (_isNightfallSaved || _dayFullData is null || Outcome != DayOutcome.Open) return;
        // In a level that starts with the night, pigs and buildings resume their work first.
        if (!_dayNightCycle.IsNightfall || _dayNightCycle.timePassEvent.timePassFromLevelStart < SecondsToSettle || _memory is { IsCalm: false }) return;
        SaveSceneStates(saveCurrentDayNightState: true);
        // The player may close the game now and continue on another computer.
        SaveOnce(sendSaveToServer: true);
        _isNightfallSaved = true;
    }

    public void OnEvent(WinRulePassedEvent win)
    {
        if (Outcome != DayOutcome.Open) return;
        Log.Info($"progressStateHandler WinEvent received. Type: {win.winType}");
        Outcome = DayOutcome.Won;
        World.Time.Hold(this);
        // Waits for the end of the frame, because other components may still change what is to be saved.
        World.AfterFrame(() => CloseWonDay(win));
    }

    void CloseWonDay(WinRulePassedEvent win)
    {
        ClearAir();
        var day = _dayFullData!.dayDataConfig!;
        var won = new WonDayData
        {
            number = Try.day_num + 1, is_repeated = enableRewardPenaltyAfterFirstLevelPass && _dayFullData.dayDataProgress!.Passed,
            is_dawn = win.winType == WinType.DayEnded,
        };
        SaveSceneStates(saveCurrentDayNightState: false);
        _userAttribution.LevelAttemptFinishedWinPerformed(win);
        AdvanceSet();
        Try.won_day = won;
        _prize = new DayPrize(_dataAccessServc, day, won);
        try { gameUIController.ShowWinForm(TryGiveResources, day.reward, _prize.Modifier, _prize.Experience); }
        catch (Exception error) { Log.Exception(new InvalidOperationException($"Win form show failed. Exception: {error.Message}", error), this); }
        _prize.Pay(1);
        Save(sendSaveToServer: false);
    }

    public void OnEvent(LooseLevelRulePassedEvent loss)
    {
        if (Outcome != DayOutcome.Open) return;
        Log.Info($"progressStateHandler LooseEvent received. Type: {loss.looseType}. Sender: {loss.sender}");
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
        Outcome = revive is null ? DayOutcome.Lost : DayOutcome.Fallen;
        gameUIController.ShowLooseForm(loss.looseType, () => PlayerAcceptedHisDeath(loss), revive);
        World.Time.Hold(this);
        SaveSceneStates(saveCurrentDayNightState: false);
        if (revive is null) World.AfterFrame(ClearAir);
    }

    public void OnEvent(GoToMetaEvent leaving)
    {
        // A decided day has already been saved, and the user's data describes the next one.
        if (leaving.itWasUserIntent && Outcome == DayOutcome.Open) SaveSceneStates(saveCurrentDayNightState: true);
        AcceptLoss();
        Outcome = DayOutcome.Left;
        Save(sendSaveToServer: true);
    }

    /// <param name="multiplier">How many times the coins are paid.</param>
    public void TryGiveResources(int multiplier) => _prize?.Pay(multiplier);

    public void PlayerAcceptedHisDeath(LooseLevelRulePassedEvent looseEventArgs)
    {
        _userAttribution.LevelAttemptFinishedLoosePerformed(looseEventArgs);
        ResetProgressToInitial();
        Outcome = DayOutcome.BegunAnew;
    }

    public void ResetProgressToInitial() => _dataAccessServc.RestartSet(_map, _mapConfig, _set);

    /// <summary>Lets all listeners write their state into the user's data, unless that already contains a new set.</summary>
    public void SaveSceneStates(bool saveCurrentDayNightState)
    {
        if (_dayFullData is null || Outcome is DayOutcome.SetWon or DayOutcome.BegunAnew) return;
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

    /// <summary>Minimising the window accepts a loss, but not while the hero can still be revived.</summary>
    protected override void OnFocusChanged(bool focused)
    {
        if (focused || Outcome is DayOutcome.Open or DayOutcome.Left or DayOutcome.Fallen) return;
        AcceptLoss();
        Save(sendSaveToServer: false);
    }

    protected override void OnQuitting()
    {
        // Before a restart, another save may have replaced this one.
        if (SavesOnExit && !_host.WantsToRestart) OnEvent(new GoToMetaEvent(itWasUserIntent: true, Now));
    }

    /// <summary>Allows saving again, however the level was left.</summary>
    protected override void OnDestroyed() => _dataAccessServc.saving.AllowDataSaving();

    /// <summary>Removes missiles, which would hang in the air behind the final window.</summary>
    void ClearAir()
    {
        foreach (var missile in Object.Scene!.FindAll<Missile>()) missile.Vanish();
    }

    void AdvanceSet()
    {
        if (Try.day_num >= SetData.DayCount - 1)
        {
            ResetProgressToInitial();
            Outcome = DayOutcome.SetWon;
            Try.difficultyMultiplier *= HarderEachSet;
            _userAttribution.SetPassedCollectAttribution();
            return;
        }
        Try.BeginDay(Try.day_num + 1);
        Try.evening_steps = WinWindows.Steps;
    }

    void Revive(Player player)
    {
        Outcome = DayOutcome.Open;
        Try.revived_by_add = true;
        player.RecoverHalfHp();
        World.Time.Release(this);
    }

    /// <summary>A player who leaves instead of answering accepts the loss.</summary>
    void AcceptLoss()
    {
        if (Outcome is not (DayOutcome.Fallen or DayOutcome.Lost)) return;
        ResetProgressToInitial();
        Outcome = DayOutcome.BegunAnew;
    }

    /// <summary>Saves now, and prohibits all other saving in the level. After a crash, the game continues from this moment.</summary>
    void SaveOnce(bool sendSaveToServer)
    {
        Save(sendSaveToServer);
        _dataAccessServc.saving.ProhibitDataSaving();
    }

    void Save(bool sendSaveToServer)
    {
        _dataAccessServc.saving.AllowDataSaving();
        _dataAccessServc.engagement.RecordTimePass();
        _dataAccessServc.saving.SaveData(sendSaveToServer);
    }
}
