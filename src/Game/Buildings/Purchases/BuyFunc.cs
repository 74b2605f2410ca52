namespace Fenholt.Buildings;

/// <summary>Offers one purchase in the level, at the price of the balance table. Its owner can block it or offer it again.</summary>
public sealed class BuyFunc : Component
{
    public readonly SceneEvent onBought = [];

    /// <summary>Raised by an attempt to buy while it was blocked.</summary>
    public readonly SceneEvent onFailBuy = [];

    public string configName = DataStrings.Structures.townHall;
    public string levelConfigName = "level_up_1";
    public string priceName = DataStrings.Resources.coins;
    public required LightWeightSpotRange spot;
    public SwitchableHintBar? hintBar;

    /// <summary>Shows and takes the price.</summary>
    public Price sign = null!;

    UserDataAccessService _userData = null!;
    int? _fixedPrice;
    int _addedCost;

    public bool bought { get; private set; }
    public bool BuyBlock { get; set; }

    /// <summary>The price of the next purchase.</summary>
    public int Price => (_fixedPrice ?? GetUpgradePrice().value) + _addedCost;

    [Inject]
    public void Construct(UserDataAccessService userData) => _userData = userData;

    protected override void OnEnabled()
    {
        spot.OnEnter += AssignAction;
        if (spot.CollidedWithObstacle) AssignAction();
        hintBar?.SwitchToInitial();
    }

    protected override void OnDisabled() => spot.OnEnter -= AssignAction;

    /// <returns>Whether the price was paid, even if the same purchase is offered again at once.</returns>
    public bool tryBuy()
    {
        if (BuyBlock)
        {
            sign.Refuse();
            onFailBuy.Invoke();
            return false;
        }
        var price = Price;
        sign.currency = priceName;
        if (sign.Pay() > 0) return false;
        Log.Info($"price {price}");
        Log.Info($"result value {_userData.resources.tryGetResourceCount(priceName)}");
        bought = true;
        Log.Info("Buying");
        onBought.Invoke();
        if (bought) hintBar?.SwitchToSecond();
        return true;
    }

    /// <summary>Offers the purchase again.</summary>
    public void Restart()
    {
        bought = false;
        hintBar?.SwitchToInitial();
    }

    public void IncreaseCost(int addedCost) => _addedCost += addedCost;
    public void SetPrice(int price) => _fixedPrice = price;

    public GameCurrencyDataAccessor GetUpgradePrice()
    {
        var config = _userData.configs.GetStrucutureConfig(configName)
            ?? throw new InvalidOperationException($"Can't find StructureConfigDataAccessor {configName}");
        var level = config.upgrades.GetValueOrDefault(levelConfigName)
            ?? throw new InvalidOperationException($"Can't find StructureUpgradeDataAccessor {levelConfigName}");
        return level.cost.GetValueOrDefault(priceName) ?? throw new InvalidOperationException($"Can't find GameCurrencyDataAccessor {priceName}");
    }

    // If the spot also notices enemies, the offer closes when they come, and its owner opens it again.
    void AssignAction() => Object.SetActive(!spot.CheckLayer(CollisionLayers.Enemy));
}
