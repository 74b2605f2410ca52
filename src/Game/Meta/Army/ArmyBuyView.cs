using System.Globalization;

namespace Fenholt.Meta;

/// <summary>
/// Buys units of one kind. Coins teach free woodcutters a trade, which takes tools; gems bring new pigs who
/// know theirs already. Woodcutters are always new.
/// </summary>
public sealed class ArmyBuyView : Component
{
    const string Coins = DataStrings.Resources.coins, Gems = DataStrings.Resources.gems;
    const int MostAtOnce = 99, PriceOfMissing = 99;

    public Button buyCoins = null!, buyGems = null!;
    public Label buyCoinsValue = null!, buyGemsValue = null!;
    public ScrollModal modalWindow = null!;
    public Canvas canvas = null!;

    /// <summary>How many free woodcutters it takes.</summary>
    public UnitContainer woodcutterUnitContainer = null!;
    public UnitContainer selectUnitContainer = null!;
    public Label mainText = null!, resourcesText = null!, coinDiamondText = null!, andText = null!;
    public SoundProvider? buyClip;

    ArmyVariant _unit = null!;
    UserInterface _userInterface = null!;
    GameMapDataAccessor _currentActiveMap = null!;
    ResourceDataAccess _userResources = null!;
    SoundsPlayer? _soundsPlayer;
    int _multipleBuy = 1;
    bool _isDone;

    /// <summary>Somebody has paid, or tried to.</summary>
    public event Action? OnUnitPurchased;

    public ScrollModal ModalWindow => modalWindow;

    bool IsWoodcutter => _unit.unitID == DataStrings.Units.woodcutter;
    UnitsOnMapManageInstruments Units => _currentActiveMap.units;
    bool HasTools =>
        _unit.priceInInstrumnets.All(tool => _currentActiveMap.intstruments_for_units.GetResourceAmount(tool.InstrumentType) >= tool.amount * _multipleBuy);
    bool HasWoodcutters => Units.getCountOfFreeWoodcutters() >= _multipleBuy;
    bool HasRoom => Units.unitsCount + _multipleBuy <= Units.maxUnitsCount;

    [Inject]
    void Construct(SoundsPlayer soundsPlayer) => _soundsPlayer = soundsPlayer;

    public void Init(ArmyVariant unit, UserInterface userInterface, GameMapDataAccessor currentActiveMap, ResourceDataAccess userResources, Camera? camera)
    {
        (_unit, _userInterface, _currentActiveMap, _userResources) = (unit, userInterface, currentActiveMap, userResources);
        canvas.WorldCamera = camera;
        mainText.Phrase = Phrase.Of("army.pay");
        buyCoins.onClick.AddListener(() => BuyUnit(Coins));
        buyGems.onClick.AddListener(() => BuyUnit(Gems));
        selectUnitContainer.SetIcon(unit.unitImage.Picture);
        UpdatePriceText();
    }

    public void AddMultipleBuy() => ChangeCount(1);
    public void SubtractMultipleBuy() => ChangeCount(-1);

    void ChangeCount(int by)
    {
        if (_multipleBuy + by is < 1 or > MostAtOnce) return;
        _multipleBuy += by;
        UpdatePriceText();
    }

    void BuyUnit(string currency)
    {
        // The window takes a moment to roll up.
        if (_isDone) return;
        var isLesson = !IsWoodcutter && currency != Gems;
        if (!isLesson && !HasRoom)
        {
            _userInterface.Pigs.PlayDoPunchAnimation();
            return;
        }
        if (currency != Gems && !HasTools) return;
        if (PriceOf(currency) is not { } price)
        {
            Log.Warning($"There is no price of type \"{currency}\", in unit \"{_unit.unitID}\". Buy failed");
            return;
        }
        if (isLesson && !HasWoodcutters)
        {
            Log.Warning($"There is not enougth of free woodcutters to perform buy of {_multipleBuy} units. Buy failed");
            _userInterface.Pigs.PlayDoPunchAnimation();
            return;
        }
        _isDone = true;
        if (_userResources.tryDecreaseResourceCount(currency, price))
        {
            if (isLesson) Units.tryRemoveFreeWoodcutters(_multipleBuy);
            if (currency != Gems)
                foreach (var tool in _unit.priceInInstrumnets)
                    _currentActiveMap.intstruments_for_units.RemoveInstrumentAmount(tool.InstrumentType, tool.amount * _multipleBuy);
            CreateUnits();
        }
        modalWindow.CloseScrollTween(destroy: true);
        OnUnitPurchased?.Invoke();
    }

    void CreateUnits()
    {
        _soundsPlayer?.PlayOneTime(buyClip);
        var position = FindPlace();
        for (var i = 0; i < _multipleBuy; i++) Units.initNewUnitStateData(_unit.unitID, position, invokeRecruitChange: true);
    }

    /// <summary>Before the building of their trade.</summary>
    float FindPlace()
    {
        if (_unit.requireBuildingTypeId == ArmyVariant.NoBuilding) return World.Random.Range(-5, 5);
        if (_currentActiveMap.structures.findStructureByType(_unit.requireBuildingTypeId) is { } building) return building.posX + World.Random.Range(-1, 1);
        Log.Error("Structure for unit to spawn not found");
        return 0;
    }

    void UpdatePriceText()
    {
        var eitherCurrency = Phrase.Of("army.either-currency");
        woodcutterUnitContainer.Object.SetActive(!IsWoodcutter);
        resourcesText.Object.SetActive(!IsWoodcutter);
        coinDiamondText.Object.SetActive(!IsWoodcutter);
        if (IsWoodcutter) andText.Phrase = eitherCurrency;
        else
        {
            andText.Phrase = Phrase.Of("army.and");
            coinDiamondText.Phrase = eitherCurrency;
            resourcesText.Text = ToolText();
            woodcutterUnitContainer.SetCount(_multipleBuy);
            woodcutterUnitContainer.SetColorText(HasWoodcutters ? Color.White : Color.Red);
        }
        UpdateButtons();
        buyCoinsValue.Phrase = PriceText(Coins);
        buyGemsValue.Phrase = PriceText(Gems);
        selectUnitContainer.SetCount(_multipleBuy);
        selectUnitContainer.SetColorText(HasRoom ? Color.White : Color.Red);
    }

    void UpdateButtons()
    {
        var canLearn = IsWoodcutter || (HasTools && HasWoodcutters);
        buyCoins.Interactable = canLearn && CanPay(Coins, PriceOf(Coins) ?? 0);
        buyGems.Interactable = !canLearn || CanPay(Gems, PriceOf(Gems) ?? 0);
    }

    string ToolText()
    {
        var color = HasTools ? "white" : "red";
        return string.Concat(_unit.priceInInstrumnets.Select(tool => string.Create(
            CultureInfo.InvariantCulture, $"<color={color}>{tool.amount * _multipleBuy}</color><sprite name={tool.InstrumentType}>")));
    }

    Phrase PriceText(string currency)
    {
        var price = PriceOf(currency);
        var color = CanPay(currency, price ?? PriceOfMissing * _multipleBuy) ? "green" : "red";
        return $"<color={color}>" + (price is null ? Phrase.Of("army.priceless") : $"{price}") + $"</color> <sprite name={currency}>";
    }

    bool CanPay(string currency, int price) => _userResources.tryGetResourceCount(currency) >= price;

    /// <returns>None when the kind cannot be bought with it.</returns>
    int? PriceOf(string currency) => _unit.UnitData.cost.Find(cost => cost.type == currency)?.value * _multipleBuy;
}
