/*
 * Sells one kind of tool for the current map. BuyInstrument checks for room, takes the gems and
 * calls AddInstrument, which fills the stock and starts the animation; when that calls back, a
 * window shows the tool and the new amount. Amount and limit are read from the stock on each use,
 * so the card keeps no copy that could grow stale.
 */
using System.Globalization;

namespace Fenholt.Meta;

/// <summary>A tool for gems, as long as there is room for it.</summary>
public sealed class BuyInstrumentItem : ShopItemBase
{
    const int MillisecondsToRest = 800;

    public InstrumentForUnit _instrumentType = InstrumentForUnit.None;
    public required Phrase toolName;
    public required Template _shopModalPrefab;
    public required DoBuyInstrumentAnimation _animation;
    public required Label stockText;

    int _price;
    Container _container = null!;

    protected override bool IsOpen => _resourceAmount < _maxAmountOf;
    protected override Phrase? WhyNot => Phrase.Of("shop.full");

    /// <summary>
    /// Needs a current map.
    /// </summary>
    InstrumentsForUnitsAccessor Stock => Data.CurrentMap!.intstruments_for_units;
    int _resourceAmount => Stock.GetResourceAmount(_instrumentType);
    int _maxAmountOf => Stock.getMaxAmountOf(_instrumentType);

    [Inject]
    void Construct(Container container) => _container = container;

    public void BuyInstrument()
    {
        // A full stock would take the price but refuse the tool.
        if (!IsOpen || !Pay(_price, DataStrings.Resources.gems)) return;
        AddInstrument();
        OnBuySuccess?.Invoke();
    }

    public void AddInstrument()
    {
        // The tool is stored before the animation starts. If an earlier animation still runs,
        // PlayAnimation ignores the call and no window opens for this tool, but the purchase
        // counts.
        Stock.AddInstrument(_instrumentType);
        InteractableButton(MillisecondsToRest);
        _animation.PlayAnimation(OnRewardModal);
    }

    public override void Refresh()
    {
        base.Refresh();
        stockText.Text = string.Create(CultureInfo.InvariantCulture, $"{_resourceAmount}/{_maxAmountOf}");
    }

    protected override void OnFirstRun()
    {
        _price = Data.configs.GetShopOffers()[offer].price;
        // Must come before the button can be pressed, as PlayAnimation copies this icon.
        _animation.Initialize(_icon);
        _priceText?.Show(_price, DataStrings.Resources.gems);
        _nameText.Phrase = toolName;
        RegisterButton(BuyInstrument);
    }

    void OnRewardModal()
    {
        var modal = _container.Create(_shopModalPrefab).Require<ModalBuyShopItem>();
        // Read when the window opens, so the amount includes this tool: buying at 2 of 5 shows 3.
        modal.SetLabel(Phrase.Of("shop.tool-bought", ("count", _resourceAmount), ("most", _maxAmountOf), ("tool", toolName)));
        modal.SetIcon(_icon.Picture);
    }
}
