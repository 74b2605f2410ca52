namespace Fenholt.Buildings;

/// <summary>A price that is shown and paid in the world. If the player has too little, the sign shows how much is missing.</summary>
public sealed class Price : Component
{
    /// <summary>Called for each purchase, because upgrades and earlier purchases change the price.</summary>
    public required Func<int> amount;
    public string currency = DataStrings.Resources.coins;

    /// <summary>What the price is taken from, if not from the purse.</summary>
    public Func<CountStoreObject?>? store;

    /// <summary>Normally shows what the player gets for the price.</summary>
    public required Excuse excuse;

    /// <summary>Null if another component shows the number.</summary>
    public WorldText? number;
    public SoundProvider? paid, refused;
    public readonly SceneEvent onRefused = [];

    ResourceDataAccess _purse = null!;
    SoundsPlayer? _sounds;
    int _shown = -1;

    [Inject]
    void Construct(UserDataAccessService user) => _purse = user.resources;

    [Inject(Optional = true)]
    void Construct(SoundsPlayer? sounds) => _sounds = sounds;

    protected override void OnFrame()
    {
        if (number is null || amount() == _shown) return;
        _shown = amount();
        number.Text = $"{_shown}";
    }

    /// <returns>How much is missing, or 0 if the price was paid.</returns>
    public int Pay()
    {
        var price = amount();
        var harvest = store?.Invoke();
        if (harvest?.ChangeValue(-price) ?? _purse.tryDecreaseResourceCount(currency, price))
        {
            _sounds?.PlayOneTime(paid);
            return 0;
        }
        Refuse();
        var lack = price - (harvest?.Count ?? _purse.tryGetResourceCount(currency));
        excuse.Say(Phrase.Of($"build.short.{currency}", ("count", lack)));
        return lack;
    }

    /// <summary>Call this for purchases that fail for another reason than the price, too.</summary>
    public void Refuse()
    {
        _sounds?.PlayOneTime(refused);
        onRefused.Invoke();
    }
}
