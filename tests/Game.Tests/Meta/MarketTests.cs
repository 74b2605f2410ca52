/*
 * Buys in the shop by mouse, keys, gamepad and direct calls, and checks what is paid, delivered,
 * sold out or closed for a time. Tests typically set the purse with Own, act on an offer and
 * compare Goods and Purse before and after. Buttons are reached by ScrollTo or GoTo, or triggered
 * by Press without being in view. Waiting times are tested by turning _clock and loading the shop
 * again with Visit, after which the offers have to be looked up anew, as the properties do.
 */
namespace Fenholt.Tests;

public sealed class MarketTests : IDisposable
{
    /// <summary>
    /// Long enough, in seconds, for an offer paid with an ad break to finish and deliver.
    /// </summary>
    const float Break = 5.3f;

    readonly WallClock _clock = new();
    readonly OpenPage _page;

    /// <summary>
    /// Field initialisers run before this body, so the page gets the same clock that the tests
    /// turn.
    /// </summary>
    public MarketTests() => _page = new("shop", _clock);

    UserProgressAccessor.Inventory Inventory => _page.User.progress.inventory;
    InstrumentsForUnitsAccessor Tools => _page.User.GetMapData("map-1")!.intstruments_for_units;
    ShopBoxItem Box => _page.Find<ShopBoxItem>();
    BuyTradeItem[] Trades => _page.Find<TradeContainer>()._tradeItemsView;

    /// <summary>The number of all items that the market sells, except coins and gems.</summary>
    int Goods =>
        Inventory.items.Sum(static item => item.count) + Enum.GetValues<InstrumentForUnit>()
            .Where(static tool => tool != InstrumentForUnit.None)
            .Sum(Tools.GetResourceAmount);

    public void Dispose() => _page.Dispose();

    [Theory]
    [InlineData(Key.MouseLeft)]
    [InlineData(Key.Enter)]
    [InlineData(Key.GamepadSouth)]
    public void Every_offer_can_be_reached_and_bought(Key press)
    {
        Own(coins: 200, gems: 200);
        // The buttons are copied before the first purchase, so changes in the shop cannot disturb
        // the loop.
        foreach (var button in Offers().ToArray())
        {
            var before = (Goods, Purse("coins"), Purse("gems"));
            if (press == Key.MouseLeft) ScrollTo(button);
            else GoTo(button, press == Key.Enter);
            if (press == Key.MouseLeft) _page.Click(button);
            else _page.Tap(press);
            _page.Run(Break);
            Assert.NotEqual(before, (Goods, Purse("coins"), Purse("gems")));
            // Some purchases open a window.
            if (_page.World.Scenes.Active.FindAll<ScrollModal>().Count > 0) _page.Tap(press == Key.GamepadSouth ? Key.GamepadEast : Key.Escape);
            _page.Run(1);
            // Closing the window of a purchase must not close the shop with it.
            Assert.True(_page.Find<ShopController>().IsActiveAndEnabled);
        }
    }

    /// <summary>With one coin or gem too few nothing is bought, and the exact price leaves an empty purse.</summary>
    [Fact]
    public void An_offer_is_delivered_only_for_its_full_price()
    {
        foreach (var (offer, price, currency) in Prices())
        {
            Own(currency == "coins" ? price - 1 : 0, currency == "gems" ? price - 1 : 0);
            var goods = Goods;
            Press(offer);
            _page.Run(1.1f);
            Assert.Equal((goods, price - 1), (Goods, Purse(currency)));

            Own(currency == "coins" ? price : 0, currency == "gems" ? price : 0);
            Press(offer);
            Assert.Equal(0, Purse(currency));
            // Gems may buy coins instead of goods. The purse held no coins before in that case, so
            // coins now show the delivery.
            Assert.True(Goods > goods || Purse("coins") > 0);
            _page.Run(1.1f);
        }
    }

    [Fact]
    public void A_full_stock_takes_no_price()
    {
        // After five of each tool there is no room for another.
        for (var i = 0; i < 5; i++)
            foreach (var tool in Enum.GetValues<InstrumentForUnit>()) Tools.AddInstrument(tool);
        Own(coins: 90, gems: 90);
        // Calling the purchase directly bypasses the button, so the refusal has to come from the
        // purchase itself.
        foreach (var tool in _page.World.Scenes.Active.FindAll<BuyInstrumentItem>()) tool.BuyInstrument();
        foreach (var trade in Trades.Where(static trade => trade.Trade!.TradeType == TradeType.Instrument)) trade.BuyItem();
        Assert.Equal((90, 90), (Purse("coins"), Purse("gems")));
    }

    [Fact]
    public void A_break_that_ends_early_brings_nothing_and_can_be_repeated()
    {
        var coins = _page.World.Scenes.Active.FindAll<BuyGoldItem>().Single(static offer => offer._buyType == BuyType.Ads);
        foreach (var button in (Button[])[Box._adsButton!, coins._button])
        {
            var before = (Goods, Purse("coins"));
            Press(button);
            _page.Run(2);
            _page.Click("No, thanks");
            // Together with the 2 seconds before, this exceeds Break, so a reward that was still
            // on its way would have arrived.
            _page.Run(4);
            Assert.Equal((before, true), ((Goods, Purse("coins")), button.Interactable));

            Press(button);
            _page.Run(Break);
            Assert.NotEqual(before, (Goods, Purse("coins")));
            Assert.False(button.Interactable);
        }
    }

    [Fact]
    public void The_hundredth_box_of_a_visit_closes_the_shelf_for_a_day()
    {
        Own(coins: 0, gems: 1000);
        for (var box = 0; box < 99; box++) Box.BuyBoxForGems();
        Assert.Equal((true, 0.99f), (Box._gemsButton.Interactable, Box._fillImage.FillAmount));
        Visit();
        // A new visit starts the count again, so the 99 boxes before do not count towards the
        // hundred.
        Assert.Equal(0, Box._fillImage.FillAmount);
        Own(coins: 0, gems: 1000);
        for (var box = 0; box < 101; box++) Box.BuyBoxForGems();
        // Of 101 attempts 100 are paid: 1000 - 100 * 6 leaves 400 gems, so the last one takes
        // nothing.
        Assert.Equal((400, 1), (Purse("gems"), Box._fillImage.FillAmount));
        // The hours add up: still closed after 23.9, open after 24.1.
        foreach (var (hours, isOpen) in ((double, bool)[])[(0, false), (23.9, false), (0.2, true)])
        {
            _clock.Turn(hours);
            Visit();
            Assert.Equal(isOpen, Box._gemsButton.Interactable);
        }
    }

    [Fact]
    public void Boxes_contain_any_item_even_owned_equipment_and_are_never_empty()
    {
        var logic = new AddShopResourcesLogic(_page.User, new() { items = InventoryItems.All }, _page.World.Random);
        for (var i = 0; i < 300; i++) logic.AddRandomItem(0);
        // Counts of 5 and more show that gear is drawn again although it is owned, and the upper
        // limit keeps one piece from dominating the 300 draws.
        Assert.All(InventoryItems.Gear, static gear => Assert.InRange(gear.Count, 5, 50));

        // Nearly every draw finds nothing here.
        logic = new(_page.User, new() { items = [InventoryItems.Stew] }, _page.World.Random);
        // AddRandomItem has to come up with the stew even then, ten times out of ten.
        for (var i = 0; i < 10; i++) Assert.Equal(InventoryItems.Stew, logic.AddRandomItem(0));
    }

    [Fact]
    public void Each_visit_draws_three_trades_and_each_sells_once()
    {
        var seen = new HashSet<TradeItem?>();
        for (var visit = 0; visit < 4; visit++)
        {
            Own(coins: 500, gems: 500);
            Assert.All(Trades, static trade => Assert.True(trade._button.Interactable));
            seen.UnionWith(Trades.Select(static trade => trade.Trade));
            foreach (var trade in Trades) trade.BuyItem();
            var (coins, gems) = (Purse("coins"), Purse("gems"));
            // The purse is compared around this second round, so a repeated sale would show.
            foreach (var trade in Trades) trade.BuyItem();
            Assert.Equal((coins, gems), (Purse("coins"), Purse("gems")));
            Assert.All(Trades, static trade => Assert.Equal((false, "Sold"), (trade._button.Interactable, trade.card.later.Text)));
            Visit();
        }
        // More than three different trades in four visits show that the draw varies.
        Assert.True(seen.Count > 3);
    }

    [Fact]
    public void A_clock_that_was_set_back_closes_the_gift_only_until_tomorrow()
    {
        var gift = _page.Find<ShopDailyGemsItem>();
        Press(gift._button);
        _clock.Turn(-72);
        Visit();
        Assert.False(_page.Find<ShopDailyGemsItem>()._button.Interactable);
        // Counted from the purchase, the gift would stay closed for another 96 hours from here.
        // One day suffices, so the wait has to follow the time that was set back.
        _clock.Turn(24);
        Visit();
        Assert.True(_page.Find<ShopDailyGemsItem>()._button.Interactable);
    }

    [Fact]
    public void A_purchase_does_not_scroll_the_list_and_the_bar_shows_its_position()
    {
        Own(coins: 0, gems: 200);
        var (shop, tool) = (_page.Find<ShopController>().Object, _page.Find<BuyInstrumentItem>());
        ScrollTo(tool._button);
        var place = shop.GetBelow<ScrollView>()!.NormalizedPosition;
        _page.Click(tool._button);
        _page.Run(2);
        _page.Tap(Key.Escape);
        _page.Run(1);
        // The slider must follow the list, so both are compared with the position from before the
        // purchase.
        Assert.Equal((place, place), (shop.GetBelow<ScrollView>()!.NormalizedPosition, shop.GetBelow<Slider>()!.Value));
    }

    IEnumerable<Button> Offers() => _page.Find<ShopController>().Object.GetAllBelow<Button>();

    IEnumerable<(Button, int Price, string Currency)> Prices() =>
    [
        (Box._gemsButton, Box.Price, "gems"),
        .. Trades.Select(static trade => (trade._button, trade.Trade!.Price, trade.Trade.BuyForCoin ? "coins" : "gems")),
        .. _page.World.Scenes.Active.FindAll<BuyInstrumentItem>().Select(offer => (offer._button, PriceOf(offer), "gems")),
        .. _page.World.Scenes.Active.FindAll<BuyGoldItem>()
            .Where(static offer => offer._buyType == BuyType.Gems)
            .Select(offer => (offer._button, PriceOf(offer), "gems")),
    ];

    int PriceOf(ShopItemBase offer) => _page.User.configs.GetShopOffers()[offer.offer].price;
    int Purse(string currency) => _page.User.resources.tryGetResourceCount(currency);

    /// <summary>
    /// Sets both purses to exact amounts instead of adding to them.
    /// </summary>
    void Own(int coins, int gems) => (_page.User.resources.getResource("coins")!.value, _page.User.resources.getResource("gems")!.value) = (coins, gems);

    void Visit()
    {
        _page.World.Scenes.Load("shop");
        _page.Run(0.5f);
    }

    /// <summary>Works like a click, also for buttons outside the view.</summary>
    void Press(Button button)
    {
        // The posted call is carried out during the Run below, which is kept short so that a test
        // can look at the result right after the click.
        _page.World.Tasks.Post(button.onClick.Invoke);
        _page.Run(0.04f);
    }

    void ScrollTo(Button button)
    {
        var view = _page.Find<ShopController>().Object.GetBelow<ScrollView>()!;
        // Turns the distance from the middle of the view into a share of the hidden length. With a
        // scale of 1 and 400 hidden units, a button 200 below the middle lowers the position by
        // 0.5, as the top is the higher end. Hidden must not be 0.
        view.NormalizedPosition -= (Hands.MiddleOf(view).Y - button.Position.Y) / view.Transform.Scale.Y / view.Hidden;
        _page.Run(0.1f);
    }

    /// <summary>Moves shelf by shelf, and sideways if the way up or down would leave the market.</summary>
    void GoTo(Button button, bool byKeys)
    {
        var (up, down, left, right) = byKeys ? (Key.Up, Key.Down, Key.Left, Key.Right) : (Key.GamepadUp, Key.GamepadDown, Key.GamepadLeft, Key.GamepadRight);
        // Twenty steps bound the search, so an unreachable button ends in the failed check below
        // instead of an endless loop.
        for (var steps = 0; steps < 20 && !button.IsSelected; steps++)
        {
            var way = Way();
            // A button more than 60 away vertically counts as being on another shelf. For a way of
            // (150, -200) this taps down; if that leaves the list, up returns to it and a step to
            // the right follows. With (150, 20) only the step to the right happens.
            if (MathF.Abs(way.Y) > 60) _page.Tap(way.Y > 0 ? up : down);
            var isOutside = _page.World.Interface.Selection.Now!.Object.GetAbove<ScrollView>() is null;
            if (isOutside) _page.Tap(up);
            // Way is asked again, because the taps above may have moved the selection.
            if (isOutside || MathF.Abs(way.Y) <= 60) _page.Tap(Way().X > 0 ? right : left);
        }
        Assert.True(button.IsSelected, $"{OpenPage.TextOf(button)} is out of reach");

        Vector3 Way() => button.Position - _page.World.Interface.Selection.Now!.Position;
    }
}
