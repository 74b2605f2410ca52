/*
 * Sells the boxes of one shelf for gems or for a watched video, and saves how many were taken and
 * when the shelf was closed. Both ways end in UpdateBoxCount, which sets _lastBuyTime once the
 * count in the balance table is reached; while that time is set, ShowState disables both buttons.
 * CanOpenChests checks every second whether the wait is over, and redraws the cards. The saved
 * keys contain _boxId, so Initialize has to come before the state is read.
 */
namespace Fenholt.Meta;

/// <summary>A box for gems, or one a day for a short break. When all boxes have been bought, the shelf is closed for a day.</summary>
public sealed class ShopBoxItem : Component
{
    const string LAST_PURCHASE_TIME_KEY = "LAST_PURCHASE_TIME_KEY", BOX_ID_KEY = "BOX_ID_KEY", LastBreakKey = "BoxForBreak";

    static readonly TimeSpan s_timeToFill = TimeSpan.FromHours(24);

    /// <summary>Its name in the balance table.</summary>
    public string offer = "";
    public required OfferCard gemsCard, adsCard;
    public required Button _gemsButton;
    public Button? _adsButton;
    public required PriceTag _priceText;
    public required Image _boxIcon;

    /// <summary>Shows how many boxes have been bought.</summary>
    public required Image _fillImage;

    /// <summary>Raised when a box has been bought or earned.</summary>
    public event Action<ShopBoxItem>? OnBuySuccess;

    /// <summary>Raised when the player has too few gems.</summary>
    public event Action? OnBuyFailed;

    UserDataAccessService _dataAccessService = null!;
    IRewardedAdsController? _rewardedAdsController;
    int _boxId;

    public int Price => Record.price;
    public string BoxIcon => _boxIcon.Picture;

    ShopOfferDataAccessor Record => _dataAccessService.configs.GetShopOffers()[offer];
    Preferences Memory => _dataAccessService.preferences;
    /// <summary>
    /// A new object each time loses nothing, because OnceADay keeps its time in the preferences.
    /// </summary>
    OnceADay ForBreak => new(_dataAccessService, $"{LastBreakKey}_{_boxId}");
    DateTime Now => World.Clock.GetLocalNow().DateTime;

    int _currentByuBoxCount
    {
        get => Memory.GetInt(GetBoxCountKey(_boxId));
        set => Memory.SetInt(GetBoxCountKey(_boxId), value);
    }

    DateTime? _lastBuyTime
    {
        get => Memory.GetTime(GetLastPurchaseTimeKey(_boxId));
        set => Memory.SetTime(GetLastPurchaseTimeKey(_boxId), value);
    }

    [Inject]
    public void Construct(UserDataAccessService dataAccessService) => _dataAccessService = dataAccessService;

    [Inject(Optional = true)]
    public void Construct(IRewardedAdsController? rewardedAdsController) => _rewardedAdsController = rewardedAdsController;

    public void Initialize(int id) => _boxId = id;

    public void BuyBoxForGems()
    {
        if (_lastBuyTime is not null) return;
        if (!_dataAccessService.resources.tryDecreaseResourceCount(DataStrings.Resources.gems, Price))
        {
            OnBuyFailed?.Invoke();
            return;
        }
        // Counted before the event, so its handlers already see the new count and, after the last
        // box, a closed shelf.
        UpdateBoxCount();
        OnBuySuccess?.Invoke(this);
    }

    /// <summary>The box is only counted when it is earned, so a player who ends the break early may try again.</summary>
    public void BuyBoxForAds() => _rewardedAdsController?.ShowRewardedVideo(() =>
    {
        // Have saves the time of the gift, so it comes first: UpdateBoxCount then redraws the free
        // card as closed.
        ForBreak.Have(() => OnBuySuccess?.Invoke(this));
        UpdateBoxCount();
    }, null, null, forceShow: true);

    public void UpdateBoxCount()
    {
        _currentByuBoxCount++;
        // With a count of 5 in the table, the fifth box makes 5 >= 5 and closes the shelf, and the
        // bar shows 5 / 5 = 1.
        if (_currentByuBoxCount >= Record.count) _lastBuyTime = Now;
        ShowState();
    }

    public string GetBoxCountKey(int chestId) => $"{BOX_ID_KEY}_{chestId}";
    public string GetLastPurchaseTimeKey(int chestId) => $"{LAST_PURCHASE_TIME_KEY}_{chestId}";

    protected override void OnEnabled() => StartRoutine(CanOpenChests());

    protected override void OnFirstRun()
    {
        _currentByuBoxCount = 0;
        ShowState();
        _priceText.Show(Price, DataStrings.Resources.gems);
        _gemsButton.onClick.AddListener(BuyBoxForGems);
        _adsButton?.onClick.AddListener(BuyBoxForAds);
    }

    IEnumerator<Wait> CanOpenChests()
    {
        while (true)
        {
            // Duration drops the sign, so a clock set back by a day or more also opens the shelf,
            // instead of keeping it closed for even longer.
            if (_lastBuyTime is { } last && (Now - last).Duration() >= s_timeToFill) _lastBuyTime = null;
            ShowState();
            yield return Wait.Seconds(1);
        }
    }

    void ShowState()
    {
        var isFull = _lastBuyTime is null;
        // Half an hour after closing, 23.5 hours are left and the cards say 24. Null while the
        // shelf is open: the free card then counts the hours to midnight if its box has been taken
        // today.
        Phrase? wait = _lastBuyTime is { } last ? OfferCard.After(last + s_timeToFill - Now) : null;
        var hasFree = isFull && ForBreak.IsOpen;
        _gemsButton.Interactable = isFull;
        gemsCard.Show(isFull, wait);
        if (_adsButton is not null) _adsButton.Interactable = hasFree;
        adsCard.Show(hasFree, wait);
        _fillImage.FillAmount = _currentByuBoxCount / (float)Record.count;
    }
}
