/*
 * Runs one purchase window. Init stores the unit and its data sources, wires both buttons and
 * writes the texts; AddMultipleBuy and SubtractMultipleBuy change the count and write them again.
 * BuyUnit repeats the checks, because stocks may have changed since the last refresh, then takes
 * the payment, creates the units, closes the window and raises OnUnitPurchased. Checks and texts
 * are computed from _multipleBuy and the current stocks each time they are needed.
 */
using System.Globalization;

namespace Fenholt.Meta;

/// <summary>
/// Buys units of one kind. Coins train free woodcutters, which also needs tools. Gems bring new pigs that are already trained. Woodcutters are always
/// new pigs.
/// </summary>
public sealed class ArmyBuyView : Component
{
    const string Coins = DataStrings.Resources.coins, Gems = DataStrings.Resources.gems;
    const int MostAtOnce = 99;
    const float PriceBelowPigs = 130;

    public required Button buyCoins, buyGems;
    public required Label buyCoinsValue, buyGemsValue;
    public required ScrollModal ModalWindow;
    public required Canvas canvas;

    /// <summary>The number of free woodcutters that are needed.</summary>
    public required UnitContainer woodcutterUnitContainer;
    public required UnitContainer selectUnitContainer;

    /// <summary>Texts above the two buttons: what each of them buys, or what both buy.</summary>
    public required Label mainText, coinDiamondText;
    public required Label resourcesText;

    /// <summary>The text that leads to the price.</summary>
    public required UIRect toPay;
    public SoundProvider? buyClip;

    ArmyVariant _unit = null!;
    UserInterface _userInterface = null!;
    GameMapDataAccessor _currentActiveMap = null!;
    ResourceDataAccess _userResources = null!;
    SoundsPlayer? _soundsPlayer;
    int _multipleBuy = 1;
    bool _isDone;

    public event Action? OnUnitPurchased;

    bool IsWoodcutter => _unit.unitID == DataStrings.Units.woodcutter;
    UnitsOnMapManageInstruments Units => _currentActiveMap.units;
    /// <summary>
    /// The listed amounts are for one unit: 2 of a tool and a count of 3 need 6 in stock. A kind
    /// with an empty list passes.
    /// </summary>
    bool HasTools =>
        _unit.priceInInstrumnets.All(tool => _currentActiveMap.intstruments_for_units.GetResourceAmount(tool.InstrumentType) >= tool.amount * _multipleBuy);
    bool HasWoodcutters => Units.getCountOfFreeWoodcutters() >= _multipleBuy;
    bool HasRoom => _multipleBuy <= Units.FreeBeds;

    [Inject]
    void Construct(SoundsPlayer soundsPlayer) => _soundsPlayer = soundsPlayer;

    /// <summary>
    /// Call it once for each window, before the other methods: a second call would add the
    /// listeners again.
    /// </summary>
    public void Init(ArmyVariant unit, UserInterface userInterface, GameMapDataAccessor currentActiveMap, ResourceDataAccess userResources, Camera? camera)
    {
        (_unit, _userInterface, _currentActiveMap, _userResources) = (unit, userInterface, currentActiveMap, userResources);
        canvas.WorldCamera = camera;
        buyCoins.onClick.AddListener(() => BuyUnit(Coins));
        buyGems.onClick.AddListener(() => BuyUnit(Gems));
        selectUnitContainer.SetIcon(unit.unitImage.Picture);
        if (IsWoodcutter)
        {
            // Both buttons buy the same here, so one text is enough. It takes the place of toPay
            // before that moves down: with toPay at y 40, mainText gets 40 and toPay goes to -90.
            coinDiamondText.Object.SetActive(false);
            mainText.Require<UIRect>().AnchoredPosition = toPay.AnchoredPosition;
            toPay.AnchoredPosition -= new Vector2(0, PriceBelowPigs);
        }
        UpdatePriceText();
    }

    public void AddMultipleBuy() => ChangeCount(1);
    public void SubtractMultipleBuy() => ChangeCount(-1);

    void ChangeCount(int by)
    {
        // Keeps the count from 1 to 99; a step beyond either end changes nothing, not even the
        // texts.
        if (_multipleBuy + by is < 1 or > MostAtOnce) return;
        _multipleBuy += by;
        UpdatePriceText();
        if (!HasRoom) _userInterface.Pigs.PlayDoPunchAnimation();
    }

    void BuyUnit(string currency)
    {
        // The window stays visible for a moment while it closes.
        if (_isDone) return;
        if (PriceOf(currency) is not { } price)
        {
            Log.Info($"There is no price of type \"{currency}\" in unit \"{_unit.unitID}\". Buy failed");
            return;
        }
        if (Teaches(currency) && !HasWoodcutters)
        {
            Log.Info($"There is not enough of free woodcutters to perform buy of {_multipleBuy} units. Buy failed");
            _userInterface.Pigs.PlayDoPunchAnimation();
            return;
        }
        // Payment is the last condition, so that a purchase that fails another check costs
        // nothing. _isDone is set only afterwards, so a refused attempt can be repeated.
        if (!CanBuy(currency) || !_userResources.tryDecreaseResourceCount(currency, price)) return;
        _isDone = true;
        if (Teaches(currency))
        {
            // Training uses up the pupils and their tools: a count of 3 with 2 of a tool each
            // takes three woodcutters and six of that tool.
            Units.tryRemoveFreeWoodcutters(_multipleBuy);
            foreach (var tool in _unit.priceInInstrumnets)
                _currentActiveMap.intstruments_for_units.RemoveInstrumentAmount(tool.InstrumentType, tool.amount * _multipleBuy);
        }
        CreateUnits();
        ModalWindow.CloseScrollTween(destroy: true);
        OnUnitPurchased?.Invoke();
    }

    bool Teaches(string currency) => !IsWoodcutter && currency == Coins;
    /// <summary>
    /// Trained units replace the woodcutters taken for them, so free beds matter only for new pigs.
    /// </summary>
    bool CanBuy(string currency) => CanPay(currency) && (Teaches(currency) ? HasTools && HasWoodcutters : HasRoom);

    void CreateUnits()
    {
        _soundsPlayer?.PlayOneTime(buyClip);
        // Drawn once, so all units of one purchase start at the same position.
        var position = FindPlace();
        for (var i = 0; i < _multipleBuy; i++) Units.initNewUnitStateData(_unit.unitID, position, invokeRecruitChange: true);
    }

    /// <summary>New pigs appear in front of the building of their trade.</summary>
    float FindPlace()
    {
        if (_unit.requireBuildingTypeId == ArmyVariant.NoBuilding) return World.Random.Range(-5, 5);
        if (_currentActiveMap.structures.findStructureByType(_unit.requireBuildingTypeId) is { } building) return building.posX + World.Random.Range(-1, 1);
        // The payment has been taken by now, so the units still appear, at position 0.
        Log.Error("Structure for unit to spawn not found");
        return 0;
    }

    void UpdatePriceText()
    {
        woodcutterUnitContainer.Object.SetActive(!IsWoodcutter);
        woodcutterUnitContainer.SetCount(_multipleBuy);
        woodcutterUnitContainer.SetColorText(HasWoodcutters ? Color.White : Color.Red);
        resourcesText.Text = ToolText();
        coinDiamondText.Phrase = NewPigs();
        mainText.Phrase = IsWoodcutter ? NewPigs() : Teaching();
        (buyCoins.Interactable, buyGems.Interactable) = (CanBuy(Coins), CanBuy(Gems));
        buyCoinsValue.Phrase = PriceText(Coins);
        buyGemsValue.Phrase = PriceText(Gems);
        selectUnitContainer.SetCount(_multipleBuy);
        selectUnitContainer.SetColorText(HasRoom ? Color.White : Color.Red);
    }

    Phrase NewPigs()
    {
        var pigs = IsWoodcutter ? Phrase.Of("army.new-pigs", ("count", _multipleBuy)) : Phrase.Of("army.new-pigs-of-trade", ("count", _multipleBuy));
        return HasRoom ? pigs : pigs + Warning(Phrase.Of("army.beds", ("count", Units.FreeBeds)));
    }

    Phrase Teaching()
    {
        var pupils = Phrase.Of("army.teach", ("count", _multipleBuy));
        // Compares the purchase with all woodcutters, not just the free ones. With 4 in all, 4
        // free and a count of 4, none would be left, so the warning appears; it does not block the
        // purchase.
        var isLast = HasWoodcutters && Units.getCountOfUnitsOfType(DataStrings.Units.woodcutter) == _multipleBuy;
        return isLast ? pupils + Warning(Phrase.Of("army.last-woodcutters")) : pupils;
    }

    static Phrase Warning(Phrase words) => "\n<color=red>" + words + "</color>";

    string ToolText()
    {
        // One colour serves all tools: if a single one is short, the others turn red as well.
        var color = HasTools ? "white" : "red";
        return string.Concat(_unit.priceInInstrumnets.Select(tool => string.Create(
            CultureInfo.InvariantCulture, $"<color={color}>{tool.amount * _multipleBuy}</color><sprite name={tool.InstrumentType}>")));
    }

    /// <summary>
    /// The colour judges the money alone, so a green price can stand on a button that is disabled
    /// for lack of beds or tools.
    /// </summary>
    Phrase PriceText(string currency) =>
        $"<color={(CanPay(currency) ? "green" : "red")}>" + (PriceOf(currency) is { } price ? $"{price}" : Phrase.Of("army.priceless"))
            + $"</color> <sprite name={currency}>";

    /// <summary>
    /// Without a price the left side is null, and a comparison with null is false, so the button
    /// stays disabled.
    /// </summary>
    bool CanPay(string currency) => PriceOf(currency) <= _userResources.tryGetResourceCount(currency);

    /// <returns>Null if this kind cannot be bought with the currency.</returns>
    int? PriceOf(string currency) => _unit.UnitData.cost.Find(cost => cost.type == currency)?.value * _multipleBuy;
}
