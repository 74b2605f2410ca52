namespace Fenholt.Meta;

public enum TradeType { None, Coin, Instrument, Expendable }

/// <summary>A possible trade of the market.</summary>
/// <param name="Name">A number of coins, or the trade name of a tool.</param>
/// <param name="Title">The text that the player sees.</param>
/// <param name="BuyForCoin">Whether it costs coins. Otherwise it costs gems.</param>
public sealed record TradeItem(TradeType TradeType, string Icon, string Name, Phrase Title, int Price, bool BuyForCoin = true);
