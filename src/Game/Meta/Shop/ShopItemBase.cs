namespace Fenholt.Meta;

/// <summary>An offer of the market with its button. Its contents and price are in the balance table.</summary>
public abstract class ShopItemBase : Component
{
    public required OfferCard card;
    public required Button _button;
    public required Image _icon;
    public required Label _nameText;

    /// <summary>Null for offers without a price.</summary>
    public PriceTag? _priceText;

    /// <summary>Its name in the balance table.</summary>
    public string offer = "";

    public Action? OnBuySuccess;
    public Action? OnBuyFailed;

    protected UserDataAccessService Data { get; private set; } = null!;

    /// <summary>Whether it is available now, apart from the price.</summary>
    protected virtual bool IsOpen => true;

    /// <summary>Why it is not available. Null: it returns tomorrow.</summary>
    protected virtual Phrase? WhyNot => null;

    [Inject]
    void Construct(UserDataAccessService data) => Data = data;

    public void RegisterButton(Action callback) => _button.onClick.AddListener(callback);

    /// <summary>Disables the button for a while, so that the player does not buy twice by mistake.</summary>
    /// <param name="delay">In milliseconds.</param>
    public void InteractableButton(int delay)
    {
        _button.Interactable = false;
        World.Tasks.Forget(Rest(delay));
    }

    /// <summary>Updates the card, because another purchase may have changed it.</summary>
    public virtual void Refresh()
    {
        _button.Interactable = IsOpen;
        card.Show(IsOpen, WhyNot);
    }

    protected override void OnEnabled() => Refresh();
    protected override void OnDestroyed() => _button.onClick.RemoveAllListeners();

    protected bool Pay(int price, string currency)
    {
        if (Data.resources.tryDecreaseResourceCount(currency, price)) return true;
        Log.Info("Buy fail!");
        OnBuyFailed?.Invoke();
        return false;
    }

    async Task Rest(int delay)
    {
        await World.Tasks.Delay(delay, this);
        Refresh();
    }
}
