namespace Fenholt.Data;

/// <summary>Something that the market offers.</summary>
public sealed class ShopOfferData : UpdatableData
{
    /// <summary>"box", "trades", "tools", "coins" or "gift".</summary>
    [DataObjectField] public string? shelf;

    /// <summary>Of a trade: a tool by its trade name, "supply" or "coins".</summary>
    [DataObjectField] public string? goods;

    /// <summary>How much of it there is for the price; of boxes, how many until the shelf has to be filled again.</summary>
    [DataObjectField] public int count;
    [DataObjectField] public int price;

    /// <summary>"coins" or "gems"; what costs a "break" or a "day" of waiting has no price.</summary>
    [DataObjectField] public string? currency;
}

public sealed class ShopOfferDataAccessor(ShopOfferData data)
{
    public string shelf => data.shelf ?? "";
    public string goods => data.goods ?? "";
    public int count => data.count;
    public int price => data.price;
    public string currency => data.currency ?? "";
}
