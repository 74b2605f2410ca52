namespace Fenholt.Buildings;

/// <summary>A button with a price, which it takes from the player before it acts.</summary>
public abstract class PricedBut : Pseudo3DButton
{
    protected const string PriceDisplay = "price";

    /// <summary>Takes it, and says what is lacking in place of what the button does.</summary>
    public Price payment = null!;

    public GameCurrencyData? price { get; private set; }

    protected void SetPrice(string type, int value)
    {
        price = new GameCurrencyData { type = type, value = value };
        payment.currency = type;
        displayData(price, PriceDisplay);
    }

    /// <summary>The first entry of a level's cost; a level without one keeps the old price.</summary>
    protected void SetPriceOf(StructureLevelDataConfAccessor? level)
    {
        if (level?.cost.Values.FirstOrDefault() is { } cost) SetPrice(cost.type, cost.value);
    }

    protected bool TryPay() => price is not null && payment.Pay() == 0;
}
