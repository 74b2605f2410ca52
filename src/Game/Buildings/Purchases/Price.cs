namespace Fenholt.Buildings;

/// <summary>What something costs at a place. Whoever has too little is told there how much he lacks.</summary>
public sealed class Price : Component
{
    /// <summary>Asked anew each time: gifts and purchases change it.</summary>
    public required Func<int> amount;
    public string currency = DataStrings.Resources.coins;

    /// <summary>What is paid with, where that does not lie in the purse.</summary>
    public Func<CountStoreObject?>? store;

    /// <summary>Usually says what one gets.</summary>
    public required Excuse excuse;

    /// <summary>None: whoever shows it does so himself.</summary>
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

    /// <returns>How much is lacking; 0: it is paid.</returns>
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

    /// <summary>For whatever reason.</summary>
    public void Refuse()
    {
        _sounds?.PlayOneTime(refused);
        onRefused.Invoke();
    }
}
