namespace Fenholt.Buildings;

/// <summary>A button that takes its price from the player before it acts.</summary>
public abstract class PricedBut : Pseudo3DButton
{
    protected const string PriceDisplay = "price";

    /// <summary>Takes the price, or shows what is missing in place of the button's text.</summary>
    public Price payment = null!;

    public GameCurrencyData? price { get; private set; }

    protected void SetPrice(string type, int value)
    {
        price = new GameCurrencyData { type = type, value = value };
        payment.currency = type;
        displayData(price, PriceDisplay);
    }

    /// <summary>Sets the first price of a level. A level without a price keeps the previous one.</summary>
    protected void SetPriceOf(StructureLevelDataConfAccessor? level)
    {
        if (level?.cost.Values.FirstOrDefault() is { } cost) SetPrice(cost.type, cost.value);
    }

    protected bool TryPay() => price is not null && payment.Pay() == 0;
}
