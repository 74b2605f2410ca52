/*
 * Builds the market as a scrolling list of shelves, with a hidden box window beside it. The
 * methods for single offers make a Card through Priced or Unpriced and attach the component that
 * sells it; Shelf and Lay then put the cards in a row. Build collects these components and gives
 * them to the containers and to ShopController, which share the same instances. Widths are
 * computed for five places on a shelf, so card size, gap and shelf width depend on each other.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The market: boxes, trades, tools, coins and a gift.</summary>
static class ShopTab
{
    /// <summary>
    /// Five cards and four gaps take 5 * 226 + 4 * 20 = 1210, which leaves 10 units at both ends of
    /// a shelf 1230 wide.
    /// </summary>
    const float Width = 1230, ShelfHeight = 286, CardHeight = 216, CardWidth = 226, Gap = 20, TitleWidth = 700;

    /// <summary>The number of cards on a shelf.</summary>
    const int Places = 5;

    /// <summary>The outline of the chest, for clicks.</summary>
    static readonly Vector2[] s_chest = [new(-54, -46), new(-54, 24), new(-32, 50), new(32, 50), new(54, 24), new(54, -46)];

    public static SceneObject Build()
    {
        // Two separate sources, so that the sound of a click and the sound of its result don't
        // share one. The box window plays on the second as well.
        var (clicks, answers) = (Speaker(), Speaker());
        var window = BoxWindow.Build(answers);
        var boxes = Boxes(window);
        var trades = Enumerable.Range(0, ShopValues.TradesShown).Select(static _ => Trade()).ToArray();
        var tools = ShopValues.Tools.Select(static tool => Tool(tool.Offer, tool.Tool)).ToArray();
        var coins = ShopValues.Coins.Select(static coins => Coins(coins.Offer, coins.For)).ToArray();
        var (giftCard, gift) = Gift();
        var today = Shelf(Phrase.Of("shop.trades"), [.. trades.Select(static trade => trade.Object)]);
        // The gift continues the shelf of the trades at place 3, under its own title. It takes two
        // places, so three trades and the gift fill the five exactly. A higher TradesShown would
        // push the gift over the edge.
        Lay(today, trades.Length, Phrase.Of("shop.gift"), giftCard);
        // The container gets the function that turns an offer into a TradeItem, and the empty
        // cards on which to show the results.
        today.Add(new TradeContainer { _shopModalPrefab = s_thanks, _tradeItemsView = trades, read = ShopValues.TradeOf });
        today.Add(new GemContainer { _dailyButtons = [gift] });

        // The view is 2 * 286 + 12 = 584 high, enough for two shelves at a time. Tools are cut
        // into shelves of five, the last of which may be shorter: seven tools give shelves of five
        // and two, and no tools give no shelf.
        var list = Scroll(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(-16, -88), Size = new(Width, 2 * ShelfHeight + 12) }, 0,
            [
                boxes.Object,
                today,
                .. tools.Chunk(Places).Select(static row => Shelf(Phrase.Of("shop.tools"), [.. row.Select(static tool => tool.Object)])),
                Shelf(Phrase.Of("shop.coins"), [.. coins.Select(static offer => offer.Object)]),
            ]);
        var view = list.Require<ScrollView>();
        list.Add(new FollowSelection { view = view });
        // The slider is made lying down and then turned by 90 degrees, so its width of 2 * 286 -
        // 20 = 552 becomes the height of the scrollbar. Its range of 0 to 1 stands for the
        // position in the list.
        var bar = Slider(new UIRect { AnchoredPosition = new(Width / 2 + 14, -34), Size = new(2 * ShelfHeight - 20, 44) }, 0, 1);
        bar.Transform.LocalAngle = 90;
        bar.Add(new CustomScrollbarController { _scrollRect = view, _scrollbar = bar.Require<Slider>() });

        var screen = Screen(
            "Stalls",
            ScreenOrder.Level,
            MetaTabs.Dusk(),
            Panel(new UIRect { AnchoredPosition = new(0, -2), Size = new(1370, 740) }, Phrase.Of("shop.title"), list, bar));
        // The boxes reach the controller through their container, the other offers for sale
        // through _buttons. These must be the instances that sit on the cards, not new ones.
        screen.Components.Add([
            clicks, answers, new ShopController
            {
                _boxesContainer = boxes, _defaultAudioSource = clicks, _filterAudioSource = answers,
                _clickSound = Sounds.Button, _successSound = Sounds.Bought, _failedSound = Sounds.Refused, _buttons = [.. trades, .. tools, .. coins],
            },
        ]);
        // The box window stands beside the stalls under the same root, not inside the scrolling
        // list, so it is neither clipped nor moved by it.
        return new SceneObject("Shop") { Components = { new ShopInstaller { items = InventoryItems.All } }, Children = { screen, window.Object } };
    }

    /// <summary>Shown after a purchase.</summary>
    static readonly Template s_thanks = new("Modal_Bought", static () =>
    {
        var icon = Picture(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(60, 0), Size = new(130, 130) }, "white");
        var label = Text(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-60, 0), Size = new(440, 170) }, "", Look.Large, TextAlign.Center);
        var screen = Screen("Bought", ScreenOrder.Outcome, Backdrop());
        new ScrollSheet { Place = new UIRect { Size = new(740, ScrollSheet.Rolled) }, Length = 120, IsMadeAnew = true }.LayOn(screen, icon, label);
        screen.Add(new ModalBuyShopItem { _canvas = screen.Require<Canvas>(), _icon = icon.Require<Image>(), _label = label.Require<Label>() });
        return screen;
    });

    /// <summary>
    /// Makes a new source per call, because each one is added to the screen as a component of its
    /// own.
    /// </summary>
    static AudioSource Speaker() => new() { Everywhere = true, Group = SoundGroups.Sounds };

    static SceneObject Shelf(Phrase title, params SceneObject[] cards)
    {
        var shelf = new SceneObject("Shelf") { Components = { new UIRect { Size = new(Width, ShelfHeight) } } };
        Lay(shelf, 0, title, cards);
        return shelf;
    }

    /// <summary>Places cards side by side on a shelf, with a title above the first.</summary>
    static void Lay(SceneObject shelf, int from, Phrase title, params SceneObject[] cards)
    {
        // Left edge of the next card, measured from the middle of the shelf.
        var left = LeftOf(from);
        shelf.Children.Add(
            Text(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(left + TitleWidth / 2 + 6, -4), Size = new(TitleWidth, 50) }, title, Look.Large));
        foreach (var card in cards)
        {
            var place = card.Require<UIRect>();
            // The position is that of the card's centre, hence the half width. The size must be
            // final before this point: the gift, 472 wide, starts at 133, so its centre lies at
            // 369.
            place.AnchoredPosition = new(left + place.Size.X / 2, -24);
            shelf.Children.Add(card);
            left += place.Size.X + Gap;
        }
    }

    /// <summary>
    /// Left edge of a place, from the middle of the shelf. Place 0 gives -2.5 * 246 + 10 = -605 and
    /// place 3 gives 0.5 * 246 + 10 = 133. Half a gap is added because five places have only four
    /// gaps between them.
    /// </summary>
    static float LeftOf(int place) => (place - Places / 2f) * (CardWidth + Gap) + Gap / 2;

    /// <summary>
    /// Builds one offer with two ways to get it: a card with a price and a card for a video. Both
    /// belong to a single ShopBoxItem, which also owns the gauge.
    /// </summary>
    static BoxesContainer Boxes(ModalBoxViewNew window)
    {
        var (chest, price) = Priced(Phrase.Of("shop.box"), "icons/chest", 116);
        // The picture itself must take the pointer for its outline to matter to clicks.
        chest.Picture.Require<Image>().TakesPointer = true;
        chest.Picture.Add(new ImageMask { _image = chest.Picture.Require<Image>(), outline = s_chest });
        chest.Picture.Add(new DoPunchAnimation { _delay = 1500 });
        var free = Unpriced(Phrase.Of("shop.free-box"), "icons/chest", Phrase.Of("shop.break"), isVideo: true);
        var gauge = Bar(new UIRect { AnchoredPosition = new(0, 46), Size = new(400, 56) }, Look.Gold, out var fill);
        var about = Text(new UIRect { AnchoredPosition = new(0, -50), Size = new(440, 120) }, Phrase.Of("shop.about-boxes"), Look.Small, TextAlign.Center);
        var shelf = Shelf(Phrase.Of("shop.boxes"), chest.Object, free.Object);
        // The two cards use places 0 and 1. The centre of place 3, at 133 + 113 = 246, is also the
        // middle of the three places left, from -113 to 605.
        shelf.Children.Add(Area(new UIRect { AnchoredPosition = new(LeftOf(3) + CardWidth / 2, -24), Size = Vector2.Zero }, gauge, about));
        var box = new ShopBoxItem
        {
            offer = ShopValues.Box, gemsCard = chest.State, adsCard = free.State, _gemsButton = chest.Button, _adsButton = free.Button,
            _priceText = price, _boxIcon = chest.Picture.Require<Image>(),
            _fillImage = fill,
        };
        var container = new BoxesContainer { _modalBoxView = window, _boxItems = [box] };
        shelf.Add(box);
        shelf.Add(container);
        return container;
    }

    /// <summary>
    /// The card starts with no name and a white picture, because what is traded comes from the
    /// offer at run time. The component holds the parts it has to fill.
    /// </summary>
    static BuyTradeItem Trade()
    {
        var (card, price) = Priced("", "white", 96);
        return card.Object.Add(
            new BuyTradeItem { card = card.State, _button = card.Button, _icon = card.Picture.Require<Image>(), _nameText = card.Name, _priceText = price });
    }

    /// <summary>
    /// Unlike a trade, a tool is known when the shop is built, so its picture and name are set
    /// here. The stock label is an extra child of the card.
    /// </summary>
    static BuyInstrumentItem Tool(string offer, InstrumentForUnit tool)
    {
        var (card, price) = Priced("", Trades.Picture(tool), 92);
        var stock = Caption(new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-22, -58), Size = new(64, 36) }, "", Look.Small, TextAlign.Right);
        card.Object.Children.Add(stock);
        return card.Object.Add(new BuyInstrumentItem
        {
            offer = offer, _instrumentType = tool, toolName = tool.Name(), stockText = stock.Require<Label>(), _shopModalPrefab = s_thanks,
            card = card.State, _button = card.Button, _icon = card.Picture.Require<Image>(), _nameText = card.Name, _priceText = price,
            _animation = card.Object.Add(new DoBuyInstrumentAnimation()),
        });
    }

    static BuyGoldItem Coins(string offer, BuyType way)
    {
        // A video offer has no PriceTag, so _priceText is left unset for BuyType.Ads. Code that
        // uses it must check the type first.
        if (way == BuyType.Ads)
        {
            var free = Unpriced("", "icons/coin", Phrase.Of("shop.break"), isVideo: true);
            return free.Object.Add(new BuyGoldItem
            {
                offer = offer, _buyType = way, card = free.State, _button = free.Button, _icon = free.Picture.Require<Image>(),
                _nameText = free.Name,
            });
        }
        var (card, price) = Priced("", "icons/coin", 96);
        return card.Object.Add(new BuyGoldItem
        {
            offer = offer, _buyType = way, card = card.State, _button = card.Button, _icon = card.Picture.Require<Image>(),
            _nameText = card.Name, _priceText = price,
        });
    }

    static (SceneObject Card, ShopDailyGemsItem Gift) Gift()
    {
        var card = Unpriced("", "icons/gem", Phrase.Of("shop.free"));
        card.Picture.Add(new DoShakeAnimation { _endScale = 1.08f });
        var gift = card.Object.Add(new ShopDailyGemsItem { offer = ShopValues.Gift, card = card.State, _button = card.Button, nameText = card.Name });
        // Two cards wide, so that the player notices it.
        card.Object.Require<UIRect>().Size = new(2 * CardWidth + Gap, CardHeight);
        // At a width of 472, this factor adds about 19 units.
        card.Object.Require<Liveliness>().growth = 1.04f;
        return (card.Object, gift);
    }

    /// <summary>
    /// The tag sits on the caption that the card shows as its price. It is returned separately, so
    /// that the offer's component can set the amount later.
    /// </summary>
    static (Card Card, PriceTag Price) Priced(Phrase name, string picture, float size)
    {
        var price = Caption(Foot(), "");
        return (new(name, picture, size, price), price.Add(new PriceTag()));
    }

    /// <summary>
    /// Makes a card with fixed words where the price would be. For a video, the words move right by
    /// 20 to make room for a sign 36 wide at the left.
    /// </summary>
    static Card Unpriced(Phrase name, string picture, Phrase price, bool isVideo = false)
    {
        const float room = 40;
        var place = new UIRect { Fills = true, AnchoredPosition = new(isVideo ? room / 2 : 0, 0), Size = new(-30, 0) };
        var foot = Area(Foot(), Caption(place, price));
        if (isVideo)
        {
            var sign = Icon(new UIRect { Anchor = Anchors.Left, Size = new(36, 36) }, "play");
            // The room is negative because the sign is to the left of the words; in TalentWheel it
            // is on the right and the room is positive. VideoSign must get the very UIRect that
            // the caption uses.
            sign.Add(new VideoSign { caption = place, room = -room });
            foot.Children.Add(sign);
        }
        return new(name, picture, 96, foot);
    }

    /// <summary>
    /// Returns a new rectangle at every call, since price and note each need their own component at
    /// the same spot.
    /// </summary>
    static UIRect Foot() => new() { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 18), Size = new(170, 46) };

    /// <summary>An offer with its name, picture and price. The whole card is a button.</summary>
    sealed class Card
    {
        public Card(Phrase name, string picture, float size, SceneObject price)
        {
            var text = Caption(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -14), Size = new(CardWidth - 30, 44) }, name, Look.Small);
            // Widgets must be named here, because the property Picture hides the method of that
            // name. The property has to be set before Pressable takes it as a child.
            Picture = Widgets.Picture(new UIRect { AnchoredPosition = new(0, 4), Size = new(size, size) }, picture);
            // The note lies exactly where the price is. OfferCard holds both, as price and later,
            // so that one can stand in for the other.
            var note = Caption(Foot(), "");
            Object = Quiet(Pressable(new UIRect { Size = new(CardWidth, CardHeight) }, "interface/slot", null, Picture, text, price, note));
            Object.Add(new CanvasGroup());
            State = Object.Add(new OfferCard { price = price, later = note.Require<Label>() });
            (Button, Name) = (Object.Require<Button>(), text.Require<Label>());
        }

        public SceneObject Object { get; }
        public SceneObject Picture { get; }
        public OfferCard State { get; }
        public Button Button { get; }
        public Label Name { get; }
    }
}
