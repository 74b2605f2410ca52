using System.Globalization;

namespace Fenholt.Meta;

/// <summary>Draws the trades of each day and delivers what is bought.</summary>
public sealed class TradeContainer : Component
{
    const string LastTradeKey = "LastTrade", DrawnKey = "TradesOfDay";

    public required Template _shopModalPrefab;
    public required BuyTradeItem[] _tradeItemsView;

    /// <summary>What an entry of the balance data looks like.</summary>
    public required Func<ShopOfferDataAccessor, TradeItem> read;

    Container _container = null!;
    UserDataAccessService _dataAccessService = null!;
    AddShopResourcesLogic _addResourcesLogic = null!;
    DateTime _drawnOn;

    DateTime Now => World.Clock.GetLocalNow().DateTime;
    InstrumentsForUnitsAccessor Stock => _dataAccessService.CurrentMap!.intstruments_for_units;

    [Inject]
    void Construct(Container container, UserDataAccessService dataAccessService, AddShopResourcesLogic addResourcesLogic) =>
        (_container, _dataAccessService, _addResourcesLogic) = (container, dataAccessService, addResourcesLogic);

    public void InitItems()
    {
        _drawnOn = Now.Date;
        var all = _dataAccessService.configs.GetShopOffers().Values.Where(static offer => offer.shelf == "trades").Select(read).ToArray();
        var trades = TradesOfDay(all);
        for (var i = 0; i < trades.Length; i++) _tradeItemsView[i].Initialize(trades[i]);
    }

    /// <summary>One trade may come up more than once. Tools for which there is no room are drawn only if nothing else is left.</summary>
    public List<TradeItem> GetRandomItems(TradeItem[] array, int numberOfElements, GameRandom random)
    {
        var (drawn, candidates) = (new List<TradeItem>(), array.ToList());
        while (drawn.Count < numberOfElements && candidates.Count > 0)
        {
            var trade = random.Pick(candidates);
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
            (view.isDue, view.hasRoom) = (view => Today(view).IsOpen, view => HasRoomFor(view.Trade!));
            view.OnBuy += AddItem;
        }
    }

    protected override void OnEnabled()
    {
        if (_drawnOn != Now.Date) InitItems();
    }

    protected override void OnDestroyed()
    {
        foreach (var view in _tradeItemsView) view.OnBuy -= AddItem;
    }

    /// <summary>The same ones all day long, however often the player comes by and whatever fills his stock meanwhile.</summary>
    TradeItem[] TradesOfDay(TradeItem[] all)
    {
        var today = (int)(_drawnOn.Ticks / TimeSpan.TicksPerDay);
        var known = _dataAccessService.preferences.GetString(DrawnKey)
            .Split(' ')
            .Select(static number => int.TryParse(number, CultureInfo.InvariantCulture, out var value) ? value : -1)
            .ToArray();
        if (known is [var day, .. var places] && day == today && Array.TrueForAll(places, place => place >= 0 && place < all.Length))
            return Array.ConvertAll(places, place => all[place]);
        var drawn = GetRandomItems(all, _tradeItemsView.Length, new GameRandom(today));
        _dataAccessService.preferences.SetString(DrawnKey, string.Join(' ', drawn.Select(trade => Array.IndexOf(all, trade)).Prepend(today)));
        return [.. drawn];
    }

    bool HasRoomFor(TradeItem trade) =>
        trade.TradeType != TradeType.Instrument || Stock.GetResourceAmount(GetInstrument(trade.Name)) < Stock.getMaxAmountOf(GetInstrument(trade.Name));

    OnceADay Today(BuyTradeItem view) => new(_dataAccessService, $"{LastTradeKey}_{Array.IndexOf(_tradeItemsView, view)}");

    void AddItem(BuyTradeItem view) => Today(view).Have(() => Deliver(view.Trade!));

    void Deliver(TradeItem trade)
    {
        if (trade.TradeType == TradeType.Coin) AddCoin(trade);
        else if (trade.TradeType == TradeType.Instrument) AddInstrument(trade);
        else if (trade.TradeType == TradeType.Expendable) AddExpendableItem();
    }

    void AddCoin(TradeItem item) => _addResourcesLogic.AddCoins(int.TryParse(item.Name, CultureInfo.InvariantCulture, out var coins) ? coins : 0);

    void AddInstrument(TradeItem item)
    {
        Stock.AddInstrument(GetInstrument(item.Name));
        CreateModal(item.Title, item.Icon);
    }

    void AddExpendableItem()
    {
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
