namespace Fenholt.Meta;

/// <summary>The price of a roll. It increases with every payment, and is saved in the user's document.</summary>
public sealed class BuyRoll : Component
{
    const float DimmedAlpha = 0.8f;

    public string rouleteId = "";
    public RollType rollType;
    public required Label priceText;
    public required Button buyButton;

    /// <summary>Whether closing the window resets the price.</summary>
    public bool resetAfterDisable;
    public AudioSource? audioSource;
    public SoundProvider? buyClip;

    UserDataAccessService _dataAccessService = null!;
    Image _buttonImage = null!;
    string _resourceType = "";
    int _percent, _defaultCount;

    public int priceCount { get; private set; }
    public int CurrentMoney => _dataAccessService.resources.tryGetResourceCount(_resourceType);

    UpgradesPriceDataAccessor Price => _dataAccessService.progress.Prices;

    [Inject]
    public void Construct(UserDataAccessService dataAccessService) => _dataAccessService = dataAccessService;

    public bool CheckMoney() => CurrentMoney >= priceCount;

    /// <returns>Whether the price was paid. If not, nothing has changed.</returns>
    public bool DecreaseResources()
    {
        if (!_dataAccessService.resources.tryDecreaseResourceCount(_resourceType, priceCount)) return false;
        audioSource?.PlayOneShot(buyClip);
        Price.IncreasePriceByPercent(rouleteId, rollType, _percent, out var newPrice);
        priceCount = newPrice;
        UpdateTextAndButton();
        return true;
    }

    public void UpdateTextAndButton()
    {
        var isEnough = CheckMoney();
        priceText.Text = $" <color={(isEnough ? "green" : "red")}>{priceCount}</color> <sprite name={_resourceType}>";
        _buttonImage.Color = Color.White.WithAlpha(isEnough ? 1 : DimmedAlpha);
    }

    /// <summary>Resets the price.</summary>
    public void Reset()
    {
        Price.ResetRoulete(rouleteId, rollType, _defaultCount);
        priceCount = _defaultCount;
        UpdateTextAndButton();
    }

    // Done this early because other components ask for the price as soon as they are enabled.
    protected override void OnCreated()
    {
        _buttonImage = buyButton.Object.Require<Image>();
        CheckRollType();
        UpdateTextAndButton();
    }

    protected override void OnEnabled() => UpdateTextAndButton();

    protected override void OnDisabled()
    {
        if (resetAfterDisable) Reset();
    }

    void CheckRollType()
    {
        var config = _dataAccessService.configs.GetRouleteConfig(rouleteId)!;
        UpdateRollValues(rollType == RollType.Roll ? config.rollPrice : config.rerollPrice);
    }

    void UpdateRollValues(RouleteRollDataAccessor config)
    {
        (_resourceType, _defaultCount, _percent) = (config.resource_name, config.resource_count, config.increase_percent);
        // Keeps the price while an offer is open, because the player has paid for that.
        if (resetAfterDisable && Price.GetOffer(rouleteId) is null) Price.ResetRoulete(rouleteId, rollType, 0);
        Price.InitRoulete(rouleteId, rollType, _defaultCount, _resourceType);
        priceCount = Price.GetCurrentPrice(rouleteId, rollType);
    }
}
