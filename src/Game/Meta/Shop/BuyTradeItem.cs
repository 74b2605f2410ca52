namespace Fenholt.Meta;

/// <summary>One of today's trades, which is struck once.</summary>
public sealed class BuyTradeItem : ShopItemBase
{
    /// <summary>Both are asked before anything is paid.</summary>
    public Func<BuyTradeItem, bool> isDue = static _ => true, hasRoom = static _ => true;

    /// <summary>The price has been paid.</summary>
    public event Action<BuyTradeItem>? OnBuy;

    public TradeItem? Trade { get; private set; }

    protected override bool IsOpen => Trade is not null && isDue(this) && hasRoom(this);
    protected override Phrase? WhyNot => isDue(this) ? Phrase.Of("shop.full") : null;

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
        OnBuy?.Invoke(this);
        OnBuySuccess?.Invoke();
        Refresh();
    }

    protected override void OnFirstRun() => RegisterButton(BuyItem);

    static string Currency(TradeItem trade) => trade.BuyForCoin ? DataStrings.Resources.coins : DataStrings.Resources.gems;
}
