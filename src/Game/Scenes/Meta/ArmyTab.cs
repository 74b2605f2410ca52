/*
 * Builds the screen where the player picks a trade and hires for it. Build takes the tool list
 * from Stock, makes a variant for each learned trade through Learned, adds the woodcutter
 * separately and hands the controls to one MetaArmyView. Card and Figure supply the button and the
 * dressed figure of a trade. The view, the lockers and the tool list hold references to the same
 * objects that are laid out here, so a control that is replaced must be passed on again.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The tab with the settlement's pigs, the trades for hire and the tools that they need.</summary>
static class ArmyTab
{
    /// <summary>
    /// A card covers 112 × 1.5 = 168 units, so the pitches leave gaps of 18 across and 26 down.
    /// </summary>
    const float CardSize = 112, RestSize = 1.5f, ColumnPitch = 186, RowPitch = 194, ToolRows = 372;

    static readonly Vector2 s_firstCard = new(-118, 172), s_tools = new(508, 74);

    public static SceneObject Build()
    {
        var figures = Area(
            new UIRect { AnchoredPosition = new(-446, -146), Size = Vector2.Zero },
            Picture(new UIRect { AnchoredPosition = new(0, -4), Size = new(300, 60) }, "effects/shadow"));
        var (free, stock) = Stock();
        // Stored as an array because the variants are used several times below. A lazy query would
        // run Learned again each time and create other cards and figures.
        ArmyVariant[] variants = [.. Trades.Learned.Select(Learned)];
        // The woodcutter gets no tool, workplace or lock, so he is made without Learned and stays
        // out of the view's variants list.
        var beginner = Trades.Of(DataStrings.Units.woodcutter);
        var own = new Card(beginner);
        var woodcutter = new WoodcutterArmyVariant
        {
            unitName = beginner.Name, unitID = beginner.Id, unitObject = Figure(beginner),
            button = own.Button, countText = own.Count, unitImage = own.Portrait, countDisplay = free,
        };
        figures.Children.Add([.. variants.Append(woodcutter).Select(static variant => variant.unitObject)]);
        // Two rows. The cards are smaller if a row has more than three.
        var columns = Math.Max(3, (variants.Length + 2) / 2);
        // The scale keeps a row as wide as three full columns. With 7 learned trades there are 8
        // cards: columns is (7 + 2) / 2 = 4, the scale is 0.75, and 4 × 186 × 0.75 = 558 = 3 ×
        // 186.
        var cards = new SceneObject("Cards")
        {
            Scale = new(3f / columns, 3f / columns, 1),
            Components = { new UIRect { AnchoredPosition = s_firstCard, Size = Vector2.Zero } },
            Children =
            {
                variants.Append(woodcutter).Select((variant, number) =>
                {
                    // Fills row by row, downwards, hence the minus. With 3 columns, number 4 is in
                    // column 1 of row 1, at (186, -194).
                    variant.button.Require<UIRect>().AnchoredPosition = new(number % columns * ColumnPitch, -(number / columns) * RowPitch);
                    return variant.button.Object;
                }),
            },
        };

        var name = Text(new UIRect { AnchoredPosition = new(-446, -206), Size = new(330, 60) }, "", Look.Title, TextAlign.Center);
        var stats = Caption(new UIRect { Fills = true, AnchoredPosition = new(4, -14), Size = new(-56, 0) }, "", Look.Small, TextAlign.Left);
        stats.Require<Label>().Wraps = true;
        var (buy, more) = (
            Button(new UIRect { AnchoredPosition = new(484, -216), Size = new(260, 92) }, Phrase.Of("army.hire")),
            RoundButton(new UIRect { AnchoredPosition = new(290, -210), Size = new(92, 92) }, "info", name: Phrase.Of("name.more")));
        var price = Text(new UIRect { AnchoredPosition = new(484, -292), Size = new(290, 44) }, "", Look.Small, TextAlign.Center);
        var view = new MetaArmyView
        {
            unitNameText = name.Require<Label>(), discription = stats.Require<Label>(), woodcutter = woodcutter, variants = [.. variants],
            instrumentsResources = stock, buyButton = buy.Require<Button>(), priceText = price.Require<Label>(), moreStatsButton = more.Require<Button>(),
            unitStatsModal = ArmyWindows.Stats, textModal = ArmyWindows.NoRoom, buyModal = ArmyWindows.Buy, keyUnlockClip = Sounds.Key,
            keyMoveClip = Sounds.Dressed,
        };
        var screen = Screen("Army", ScreenOrder.Level, MetaTabs.Dusk(), Panel(
            new UIRect { AnchoredPosition = new(0, -2), Size = new(1370, 740) },
            Phrase.Of("army.title"),
            name, figures, cards, stock.Object, Plate(new UIRect { AnchoredPosition = new(10, -232), Size = new(430, 150) }, stats), price, buy, more));
        // Comes last, because it locks and selects the other controls when it starts.
        screen.Children.Add(new SceneObject("Choice") { Components = { new UIRect { Size = Vector2.Zero }, view } });
        return screen;
    }

    static ArmyVariant Learned(Trade trade)
    {
        var card = new Card(trade);
        var padlock = new UIRect { AnchoredPosition = new(28, -24), Size = new(44, 44) };
        var icon = Picture(padlock, "icons/lock");
        // The padlock's rect is both the place of the icon and the locker's target. The portrait
        // is shared as well: the locker and colorChangable below hold the same image.
        var locker = new LockerUI { locker = padlock, unLocker = "icons/lock-open", distance = 5, canUnlock = true, deativeImages = [card.Portrait] };
        card.Face.Children.Add(new SceneObject("Locker") { Components = { new UIRect { Fills = true }, locker }, Children = { icon } });
        return new()
        {
            unitName = trade.Name, unitID = trade.Id, unitObject = Figure(trade), requireBuildingTypeId = trade.Workplace,
            workplace = BuildingKinds.Of(trade.Workplace).Name,
            priceInInstrumnets = [new(trade.Tool)], button = card.Button, countText = card.Count, unitImage = card.Portrait,
            lockIcon = icon.Require<Image>(), lockerUI = locker, colorChangable = [card.Portrait],
        };
    }

    static SceneObject Figure(Trade trade) => new(trade.Dress)
    {
        Scale = new(106, 106, 1),
        Components = { new Rig { Figure = trade.Figure }, new Animator { Controller = Stage.Idler } },
    };

    static (Label Free, ResInstrumentsDisplay Stock) Stock()
    {
        var stock = new ResInstrumentsDisplay();
        var plate = Plate(new UIRect { AnchoredPosition = s_tools, Size = new(226, ToolRows + 24) });
        var tools = Trades.Learned.Select(static trade => trade.Tool).ToArray();
        // The woodcutter's row counts too, hence the + 1. With 3 tools a row is 372 / 4 = 93 high
        // and the rows start at -12, -105, -198 and -291, which leaves 12 of the plate's 396 units
        // at the bottom.
        var (row, height) = (0, ToolRows / (tools.Length + 1));
        // Takes the next place at each call, because row is captured and goes up by one. The order
        // of the calls is therefore the order on the plate.
        Label Row(string picture)
        {
            var y = -12 - height * row++;
            var count = Caption(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(84, y), Size = new(124, height) }, "", Look.Body, TextAlign.Left);
            plate.Children.Add([Picture(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(22, y - 5), Size = new(52, 52) }, picture), count]);
            return count.Require<Label>();
        }
        // Called before the loop, so the woodcutter has the top row. His label is not put into
        // stock; Build gives it to his variant.
        var free = Row(Trades.Of(DataStrings.Units.woodcutter).Portrait);
        foreach (var tool in tools) stock.resourcesDisplays.Add(new(tool, Row(Trades.Picture(tool))));
        // Build places the list through stock.Object, so the component must be on the plate before
        // it is returned.
        plate.Add(stock);
        return (free, stock);
    }

    sealed class Card
    {
        public Card(Trade trade)
        {
            var portrait = Picture(new UIRect { AnchoredPosition = new(0, 2), Size = new(74, 74) }, trade.Portrait);
            var count = Caption(
                new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-12, 12), Size = new(50, 30) },
                "",
                Look.Small,
                TextAlign.Right);
            // The slot image ignores the pointer, which leaves clicks to the HitArea of the button
            // around it. Face is kept as a property because Learned adds the padlock to it.
            Face = new("Face")
            {
                Components = { new UIRect { Fills = true }, new Image { Picture = "interface/slot", TakesPointer = false } },
                Children = { portrait, count },
            };
            (Portrait, Count) = (portrait.Require<Image>(), count.Require<Label>());
            // RestSize is on the outer object while Liveliness gets Face as its subject, so the
            // resting scale is kept apart from the animated one.
            Button = new SceneObject(trade.Id)
            {
                Scale = new(RestSize, RestSize, 1),
                Components =
                {
                    new UIRect { Size = new(CardSize, CardSize) }, new HitArea(), new Button(), new Liveliness { subject = Face },
                    new OnButtonDownSoundPlayer { _soundProvider = Sounds.Button },
                },
                Children = { Face },
            }.Require<Button>();
        }

        public Button Button { get; }
        public SceneObject Face { get; }
        public Image Portrait { get; }
        public Label Count { get; }
    }
}
