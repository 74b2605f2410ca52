/*
 * Ties a BuyFunc to the shop's stock of one product: a purchase takes one from stock, creates the
 * item here and prepares the BuyFunc for the next sale.
 */
namespace Fenholt.Buildings;

/// <summary>Sells one product while the shop has any in stock. The bought item lies in front of the counter.</summary>
public sealed class PickUpItemBuyZone : Component
{
    public required ProductionBase shop;
    public required InstrumentForUnit product;
    public required Template item;
    public required BuyFunc _buyFunc;

    Container _diCont = null!;

    [Inject]
    void Construct(Container diCont) => _diCont = diCont;

    protected override void OnCreated() => _buyFunc.onBought.AddListener(() => BuyPickUpItem(item));

    protected override void OnEnabled()
    {
        shop.onStockChange += ShowPrice;
        // Catches up with stock changes that happened while it was not subscribed.
        ShowPrice();
    }

    protected override void OnDisabled() => shop.onStockChange -= ShowPrice;

    public void BuyPickUpItem(Template item)
    {
        if (!shop.TryTake(product)) return;
        _diCont.Create(item, Position);
        // Switched off for the restart; ShowPrice then turns it on again only if stock remains.
        _buyFunc.Object.SetActive(false);
        _buyFunc.Restart();
        ShowPrice();
    }

    void ShowPrice() => _buyFunc.Object.SetActive(shop.InStock(product) > 0);
}
