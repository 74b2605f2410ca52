namespace Fenholt.Meta;

public enum TradeType { None, Coin, Instrument, Expendable }

/// <summary>Something that may be among today's trades.</summary>
/// <param name="Name">A number of coins, or a tool by its trade name.</param>
/// <param name="Title">What the player reads.</param>
/// <param name="BuyForCoin">Else for gems.</param>
public sealed record TradeItem(TradeType TradeType, string Icon, string Name, Phrase Title, int Price, bool BuyForCoin = true);
