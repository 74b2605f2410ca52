namespace Fenholt.Meta;

/// <summary>One of the trades that were drawn. Each can be bought once per visit.</summary>
public sealed class BuyTradeItem : ShopItemBase
{
    /// <summary>Checked before the player pays.</summary>
    public Func<TradeItem, bool> hasRoom = static _ => true;

    bool _isSold;

    /// <summary>Raised when the price has been paid.</summary>
    public event Action<TradeItem>? OnBuy;

    public TradeItem? Trade { get; private set; }

    protected override bool IsOpen => Trade is not null && !_isSold && hasRoom(Trade);
    protected override Phrase? WhyNot => _isSold ? Phrase.Of("shop.sold") : Phrase.Of("shop.full");

    public void Initialize(TradeItem itemData)
    {
        Trade = itemData;
        _icon.Picture = itemData.Icon;
        _nameText.Phrase = itemData.Title;
        _priceText?.Show(itemData.Price, Currency(itemData));
        Refresh();
    }

    public void BuyItem()
    {
        if (!IsOpen || !Pay(Trade!.Price, Currency(Trade))) return;
        _isSold = true;
        OnBuy?.Invoke(Trade);
        OnBuySuccess?.Invoke();
        Refresh();
    }

    protected override void OnFirstRun() => RegisterButton(BuyItem);

    static string Currency(TradeItem trade) => trade.BuyForCoin ? DataStrings.Resources.coins : DataStrings.Resources.gems;
}
