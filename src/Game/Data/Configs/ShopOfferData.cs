namespace Fenholt.Data;

/// <summary>An offer of the market.</summary>
public sealed class ShopOfferData : UpdatableData
{
    /// <summary>"box", "trades", "tools", "coins" or "gift".</summary>
    [DataObjectField] public string? shelf;

    /// <summary>For trades only: the name of a tool, "supply" or "coins".</summary>
    [DataObjectField] public string? goods;

    /// <summary>The amount that the player gets. For boxes: how many can be opened before the shelf has to be refilled.</summary>
    [DataObjectField] public int count;
    [DataObjectField] public int price;

    /// <summary>"coins" or "gems". "break" and "day" mean that the player waits instead of paying.</summary>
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
