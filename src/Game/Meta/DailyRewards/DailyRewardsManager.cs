using System.Globalization;

namespace Fenholt.Meta;

/// <summary>Gives one reward a day, from a series that starts again after the last one. Missed days do not interrupt the series.</summary>
public sealed class DailyRewardsManager : Component
{
    const string CurrentStreak = "currentStreak", LastClaimedTime = "lastClaimedTime";
    const int CoinsADay = 5, GemsAtTheEnd = 5;

    static readonly TimeSpan s_claimCooldown = TimeSpan.FromHours(24);

    /// <summary>One for each day of the series.</summary>
    public List<RewardItem> _rewardItems = [];
    public required Label _headerText;
    public required Button _claimButton;
    public string _gold = "", _gem = "";

    UserDataAccessService _dataAccess = null!;
    DailyRewardNotification? _reminder;
    DateTime? _lastClaim;
    bool _canClaimReward;
    int _shownSeconds;

    /// <summary>Raised every frame, so that components that subscribe late are also informed.</summary>
    public event Action<bool>? CanClaimedReward;

    /// <summary>Raised when the player has opened the game through the reminder of a reward.</summary>
    public event Action? PreRewardOpen;

    int NextCard
    {
        get => Math.Clamp(_dataAccess.preferences.GetInt(CurrentStreak), 0, _rewardItems.Count - 1);
        set => _dataAccess.preferences.SetInt(CurrentStreak, value);
    }

    DateTime? LastClaim
    {
        get => _lastClaim;
        set
        {
            _lastClaim = value;
            _dataAccess.preferences.SetTime(LastClaimedTime, value);
        }
    }

    DateTime Now => World.Clock.GetLocalNow().DateTime;

    [Inject]
    public void Construct(UserDataAccessService dataAccess) => _dataAccess = dataAccess;

    [Inject(Optional = true)]
    public void ConstructReminder(INotificationManager? notifications) => _reminder = notifications?.DailyRewardNotification;

    public void InitRewardItems()
    {
        for (var day = 1; day <= _rewardItems.Count; day++)
            _rewardItems[day - 1].SetData(day < _rewardItems.Count
                ? new(ResourceName.Coin, _gold, CoinsADay * day, day)
                : new(ResourceName.Gem, _gem, GemsAtTheEnd, day));
        ShowCards();
    }

    protected override void OnFirstRun()
    {
        _claimButton.onClick.AddListener(ClaimReward);
        _lastClaim = _dataAccess.preferences.GetTime(LastClaimedTime);
        if (_lastClaim is null)
        {
            LastClaim = Now;
            RemindTomorrow();
        }
        InitRewardItems();
        if (_reminder is not { IsNotificationClicked: true }) return;
        _reminder.IsNotificationClicked = false;
        PreRewardOpen?.Invoke();
    }

    protected override void OnFrame()
    {
        var now = Now;
        // If the clock was set back, the player must not have to wait until it has caught up.
        if (LastClaim > now) LastClaim = now;
        _canClaimReward = LastClaim is not { } last || now - last >= s_claimCooldown;
        CanClaimedReward?.Invoke(_canClaimReward);
        _claimButton.Interactable = _canClaimReward;
        ShowTime(LastClaim + s_claimCooldown - now ?? TimeSpan.Zero);
    }

    void ClaimReward()
    {
        if (!_canClaimReward) return;
        var card = _rewardItems[NextCard];
        var currency = card.ItemName == ResourceName.Coin ? DataStrings.Resources.coins : DataStrings.Resources.gems;
        if (!_dataAccess.resources.tryIncreaseResourceCount(currency, card.Count))
        {
            Log.Error($"Error to increase {currency} resource");
            return;
        }
        _canClaimReward = false;
        // Saves the reward first: if the program is killed in between, the player gets it twice instead of never.
        _dataAccess.saving.SaveData(sendSaveToServer: false);
        LastClaim = Now;
        RemindTomorrow();
        NextCard = (NextCard + 1) % _rewardItems.Count;
        ShowCards();
    }

    void RemindTomorrow() => _reminder?.PushRewardNotification(Now + s_claimCooldown);

    void ShowCards()
    {
        foreach (var card in _rewardItems) card.ChangeBackground(NextCard);
    }

    void ShowTime(TimeSpan left)
    {
        var seconds = _canClaimReward ? -1 : (int)left.TotalSeconds;
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        _headerText.Phrase = _canClaimReward
            ? Phrase.Of("daily.now")
            : Phrase.Of("daily.later", ("time", $"{(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}"));
    }
}
