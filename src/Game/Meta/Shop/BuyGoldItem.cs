/*
 * Sells a fixed number of coins, read with its price from the shop offers on the first run. The
 * button leads to BuyGold, which chooses the way of paying by _buyType. With gems the price is
 * paid before the coins are added; with a break they are added from the video's callback, through
 * the daily record in ForBreak.
 */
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

    /// <summary>
    /// The daily limit applies to breaks alone; the other kinds are open at any time.
    /// </summary>
    protected override bool IsOpen => _buyType != BuyType.Ads || ForBreak.IsOpen;

    OnceADay ForBreak => new(Data, LastBreakKey);

    [Inject]
    void Construct(AddShopResourcesLogic addResourcesLogic) => _addResourcesLogic = addResourcesLogic;

    /// <summary>
    /// May be left out. BuyByAds then does nothing.
    /// </summary>
    [Inject(Optional = true)]
    void Construct(IRewardedAdsController? rewardedAdsController) => _rewardedAdsController = rewardedAdsController;

    protected override void OnFirstRun()
    {
        var record = Data.configs.GetShopOffers()[offer];
        (_addGold, _price) = (record.count, record.price);
        // Needs the count and the price that were just read.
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
        // The button rests for a second whichever way is taken, even if the payment fails. None
        // and Golds buy nothing.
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

    /// <summary>If the player ends the break early, he gets nothing and may try again.</summary>
    void BuyByAds() => _rewardedAdsController?.ShowRewardedVideo(() =>
    {
        // Refresh comes after Have, because IsOpen reads the same daily record and the card should
        // show its new state.
        ForBreak.Have(OnReward);
        Refresh();
    }, null, null, forceShow: true);

    void OnReward() => _addResourcesLogic.AddCoins(_addGold);
}
