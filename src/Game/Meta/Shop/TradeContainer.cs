/*
 * Fills the trade cards at the first run and hands over the goods when one of them raises OnBuy.
 * InitItems reads the trades from the balance table through read, draws as many as there are
 * cards, and gives each card its trade. AddItem then delivers by TradeType: coins go straight to
 * the player, while tools and supplies are also shown in a modal. The cards get HasRoomFor as
 * well, so that they judge the stock by the same rule as the draw.
 */
using System.Globalization;

namespace Fenholt.Meta;

/// <summary>Draws the trades for each visit to the market, and delivers what is bought.</summary>
public sealed class TradeContainer : Component
{
    public required Template _shopModalPrefab;
    public required BuyTradeItem[] _tradeItemsView;

    /// <summary>Converts an entry of the balance table into a trade.</summary>
    public required Func<ShopOfferDataAccessor, TradeItem> read;

    Container _container = null!;
    UserDataAccessService _dataAccessService = null!;
    AddShopResourcesLogic _addResourcesLogic = null!;

    InstrumentsForUnitsAccessor Stock => _dataAccessService.CurrentMap!.intstruments_for_units;

    [Inject]
    void Construct(Container container, UserDataAccessService dataAccessService, AddShopResourcesLogic addResourcesLogic) =>
        (_container, _dataAccessService, _addResourcesLogic) = (container, dataAccessService, addResourcesLogic);

    public void InitItems()
    {
        var all = _dataAccessService.configs.GetShopOffers().Values.Where(static offer => offer.shelf == "trades").Select(read).ToArray();
        var trades = GetRandomItems(all, _tradeItemsView.Length);
        // There can be fewer trades than cards, and the cards left over are not initialized.
        for (var i = 0; i < trades.Count; i++) _tradeItemsView[i].Initialize(trades[i]);
    }

    /// <summary>The same trade may be drawn several times. Tools without room in the stock are only drawn if nothing else is left.</summary>
    public List<TradeItem> GetRandomItems(TradeItem[] array, int numberOfElements)
    {
        var (drawn, candidates) = (new List<TradeItem>(), array.ToList());
        while (drawn.Count < numberOfElements && candidates.Count > 0)
        {
            var trade = World.Random.Pick(candidates);
            // A trade with room stays a candidate and can be drawn again; a full tool is dropped.
            // If all are full, say two tools, the first pick is dropped, the second is drawn as
            // the last candidate, and the loop ends with one trade.
            if (!HasRoomFor(trade)) candidates.Remove(trade);
            if (candidates.Count == 0 || HasRoomFor(trade)) drawn.Add(trade);
        }
        return drawn;
    }

    public static InstrumentForUnit GetInstrument(string instrumentId) => instrumentId switch
    {
        DataStrings.Instruments.Pitchfork => InstrumentForUnit.PitchFork,
        DataStrings.Instruments.Shield => InstrumentForUnit.Shield,
        DataStrings.Instruments.Bow => InstrumentForUnit.Bow,
        DataStrings.Instruments.Crossbow => InstrumentForUnit.CrossBow,
        "Flamethrow" => InstrumentForUnit.Flamethrower,
        _ => InstrumentForUnit.None,
    };

    protected override void OnCreated()
    {
        foreach (var view in _tradeItemsView)
        {
            // Set here because InitItems gives the cards their trades later, at the first run.
            view.hasRoom = HasRoomFor;
            view.OnBuy += AddItem;
        }
    }

    protected override void OnFirstRun() => InitItems();

    protected override void OnDestroyed()
    {
        foreach (var view in _tradeItemsView) view.OnBuy -= AddItem;
    }

    /// <summary>
    /// Only tools can run out of room: with 3 of at most 3 in stock, 3 &lt; 3 is false. Coins and
    /// supplies pass at once.
    /// </summary>
    bool HasRoomFor(TradeItem trade) =>
        trade.TradeType != TradeType.Instrument || Stock.GetResourceAmount(GetInstrument(trade.Name)) < Stock.getMaxAmountOf(GetInstrument(trade.Name));

    void AddItem(TradeItem trade)
    {
        if (trade.TradeType == TradeType.Coin) AddCoin(trade);
        else if (trade.TradeType == TradeType.Instrument) AddInstrument(trade);
        else if (trade.TradeType == TradeType.Expendable) AddExpendableItem();
    }

    /// <summary>
    /// The name is the amount, so "250" gives 250 coins, and a name that is not a number gives 0.
    /// </summary>
    void AddCoin(TradeItem item) => _addResourcesLogic.AddCoins(int.TryParse(item.Name, CultureInfo.InvariantCulture, out var coins) ? coins : 0);

    void AddInstrument(TradeItem item)
    {
        Stock.AddInstrument(GetInstrument(item.Name));
        CreateModal(item.Title, item.Icon);
    }

    void AddExpendableItem()
    {
        // The supply is only picked now, so the modal must take its name and picture from the
        // result and not from the trade.
        var item = _addResourcesLogic.AddRandomSupply();
        CreateModal(ItemNumbers.NameOf(item.itemID), item.image);
    }

    void CreateModal(Phrase what, string icon)
    {
        var modal = _container.Create(_shopModalPrefab).Require<ModalBuyShopItem>();
        modal.SetLabel(Phrase.Of("shop.bought", ("what", what)));
        modal.SetIcon(icon);
    }
}
