namespace Fenholt.Buildings;

/// <summary>A button with a price, which it takes from the player before it acts.</summary>
public abstract class PricedBut : Pseudo3DButton
{
    protected const string PriceDisplay = "price";

    const float ExplainsFor = 2.5f;

    /// <summary>What the button does.</summary>
    public WorldText? words;

    ResourceDataAccess _resources = null!;
    Phrase? _usualWords;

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

    void Explain(Phrase reason)
    {
        if (words is null || _usualWords is not null) return;
        _usualWords = words.Phrase;
        words.Phrase = reason;
        Delay(ExplainsFor, () => (words.Phrase, _usualWords) = (_usualWords!, null));
    }

    protected bool TryPay()
    {
        if (price is { type: { } type } && _resources.tryDecreaseResourceCount(type, price.value)) return true;
        Refuse();
        if (price is { type: { } missing }) Explain(Phrase.Of($"build.short.{missing}", ("count", price.value - _resources.tryGetResourceCount(missing))));
        return false;
    }
}
