/*
 * Names the offers of the market and turns the data of a trade into what its card shows. ShopTab
 * builds cards from the lists and passes TradeOf on to the TradeContainer.
 */
using System.Globalization;

namespace Fenholt.Scenes;

/// <summary>The offers of the market. Amounts and prices are in content/data/balance/shop.json, under the same names.</summary>
static class ShopValues
{
    public const string Box = "box", Gift = "gift";
    public const int TradesShown = 3;

    /// <summary>
    /// The offer's id is the tool's enum name in lower case, so renaming an enum member also
    /// changes the key looked up in the balance data.
    /// </summary>
    public static readonly (string Offer, InstrumentForUnit Tool)[] Tools =
        [.. Trades.Learned.Select(static trade => (trade.Tool.ToString().ToLowerInvariant(), trade.Tool))];

    public static readonly (string Offer, BuyType For)[] Coins = [("coins-few", BuyType.Gems), ("coins-many", BuyType.Gems), ("coins-break", BuyType.Ads)];

    /// <summary>
    /// Coins and supplies are recognised first; any other goods are taken for the name of a tool.
    /// </summary>
    public static TradeItem TradeOf(ShopOfferDataAccessor offer)
    {
        var forCoins = offer.currency == DataStrings.Resources.coins;
        if (offer.goods == "coins")
            return new(
                TradeType.Coin,
                "icons/coin",
                offer.count.ToString(CultureInfo.InvariantCulture),
                Phrase.Of("shop.coins-for", ("count", offer.count)),
                offer.price,
                forCoins);
        if (offer.goods == "supply") return new(TradeType.Expendable, "icons/bag", "", Phrase.Of("shop.supply"), offer.price, forCoins);
        var tool = TradeContainer.GetInstrument(offer.goods);
        return new(TradeType.Instrument, Trades.Picture(tool), offer.goods, tool.Name(), offer.price, forCoins);
    }
}
