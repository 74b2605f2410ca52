using System.Globalization;

namespace Fenholt.Meta;

/// <summary>Coins for gems, or once a day for a short break.</summary>
public sealed class BuyGoldItem : ShopItemBase
{
    const string LastBreakKey = "GoldForBreak";
    const int MillisecondsToRest = 1000;

    public BuyType _buyType = BuyType.Gems;

    int _addGold, _price;
    AddShopResourcesLogic _addResourcesLogic = null!;
    IRewardedAdsController? _rewardedAdsController;
    Preferences _preferences = null!;

    protected override bool IsOpen => _buyType != BuyType.Ads || _preferences.IsNewDay(LastBreakKey, Now);

    DateTime Now => World.Clock.GetLocalNow().DateTime;

    [Inject]
    void Construct(AddShopResourcesLogic addResourcesLogic, Preferences preferences) => (_addResourcesLogic, _preferences) = (addResourcesLogic, preferences);

    [Inject(Optional = true)]
    void Construct(IRewardedAdsController? rewardedAdsController) => _rewardedAdsController = rewardedAdsController;

    protected override void OnFirstRun()
    {
        var record = Data.configs.GetShopOffers()[offer];
        (_addGold, _price) = (record.count, record.price);
        InitText();
        RegisterButton(BuyGold);
    }

    public void InitText()
    {
        _nameText.Text = _addGold.ToString(CultureInfo.InvariantCulture);
        _priceText?.Show(_price, DataStrings.Resources.gems);
    }

    public void BuyGold()
    {
        InteractableButton(MillisecondsToRest);
        if (_buyType == BuyType.Ads) BuyByAds();
        else if (_buyType == BuyType.Gems) BuyByGems();
    }

    void BuyByGems()
    {
        if (!Pay(_price, DataStrings.Resources.gems)) return;
        OnReward();
        OnBuySuccess?.Invoke();
    }

    /// <summary>Who ends the break early gets nothing, and may try again.</summary>
    void BuyByAds() => _rewardedAdsController?.ShowRewardedVideo(() =>
    {
        OnReward();
        // First what was earned: a game that is killed in between gives it twice rather than never.
        Data.saving.SaveData(sendSaveToServer: false);
        _preferences.SetTime(LastBreakKey, Now);
        Refresh();
    }, null, null, forceShow: true);

    void OnReward() => _addResourcesLogic.AddCoins(_addGold);
}
