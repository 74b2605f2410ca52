/*
 * Links the boxes to the window that opens them. On creation each box gets its index and two
 * listeners, which are removed again on destruction. A purchase is first passed on as an event of
 * the shelf, then an item is drawn and shown.
 */
namespace Fenholt.Meta;

/// <summary>The shelf with the boxes. A bought box opens in a window.</summary>
public sealed class BoxesContainer : Component
{
    public required ModalBoxViewNew _modalBoxView;
    public ShopBoxItem[] _boxItems = [];

    AddShopResourcesLogic _addResourcesLogic = null!;

    public event Action? OnBuySuccess;
    public event Action? OnBuyFailed;

    [Inject]
    public void Construct(AddShopResourcesLogic addResourcesLogic) => _addResourcesLogic = addResourcesLogic;

    public void InitBoxItems()
    {
        for (var i = 0; i < _boxItems.Length; i++)
        {
            _boxItems[i].Initialize(i);
            _boxItems[i].OnBuySuccess += InvokeBuySuccess;
            _boxItems[i].OnBuyFailed += InvokeBuyFail;
        }
    }

    public void InvokeBuySuccess(ShopBoxItem boxItem)
    {
        OnBuySuccess?.Invoke();
        BoxOpen(boxItem);
    }

    public void InvokeBuyFail() => OnBuyFailed?.Invoke();
    /// <summary>
    /// The item is in the inventory before the window opens. A count of 0 lets draw run from -1 to
    /// 9, so up to eleven draws are made before a supply is given.
    /// </summary>
    public void BoxOpen(ShopBoxItem boxItem) => _modalBoxView.OpenModal(_addResourcesLogic.AddRandomItem(0), boxItem.BoxIcon);

    protected override void OnCreated() => InitBoxItems();

    protected override void OnDestroyed()
    {
        foreach (var box in _boxItems)
        {
            box.OnBuySuccess -= InvokeBuySuccess;
            box.OnBuyFailed -= InvokeBuyFail;
        }
    }
}
