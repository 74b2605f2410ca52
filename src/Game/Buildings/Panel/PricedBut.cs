namespace Fenholt.Buildings;

/// <summary>A button with a price, which it takes from the player before it acts.</summary>
public abstract class PricedBut : Pseudo3DButton
{
    protected const string PriceDisplay = "price";

    /// <summary>What the button does, or why it does not.</summary>
    public Excuse? excuse;

    ResourceDataAccess _resources = null!;

    public GameCurrencyData? price { get; private set; }

    [Inject]
    void Construct(UserDataAccessService dataAccessor) => _resources = dataAccessor.resources;

    protected void SetPrice(string type, int value)
    {
        price = new GameCurrencyData { type = type, value = value };
        displayData(price, PriceDisplay);
    }

    /// <summary>The first entry of a level's cost; a level without one keeps the old price.</summary>
    protected void SetPriceOf(StructureLevelDataConfAccessor? level)
    {
        if (level?.cost.Values.FirstOrDefault() is { } cost) SetPrice(cost.type, cost.value);
    }

    protected bool TryPay()
    {
        if (price is { type: { } type } && _resources.tryDecreaseResourceCount(type, price.value)) return true;
        Refuse();
        if (price is { type: { } currency }) excuse?.SayShort(_resources, currency, price.value);
        return false;
    }
}
