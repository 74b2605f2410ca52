namespace Fenholt.Meta;

/// <summary>An offer of the market and the button that buys it. What it is and costs stands in the balance data.</summary>
public abstract class ShopItemBase : Component
{
    public required OfferCard card;
    public required Button _button;
    public required Image _icon;
    public required Label _nameText;

    /// <summary>None where nothing is paid.</summary>
    public PriceTag? _priceText;

    /// <summary>Its name in the balance data.</summary>
    public string offer = "";

    public Action? OnBuySuccess;
    public Action? OnBuyFailed;

    protected UserDataAccessService Data { get; private set; } = null!;

    /// <summary>It can be had now, if the player can pay.</summary>
    protected virtual bool IsOpen => true;

    /// <summary>Told when it cannot be had. None: it comes back tomorrow.</summary>
    protected virtual Phrase? WhyNot => null;

    [Inject]
    void Construct(UserDataAccessService data) => Data = data;

    public void RegisterButton(Action callback) => _button.onClick.AddListener(callback);

    /// <summary>The button rests for a while, so that nobody buys twice by mistake.</summary>
    /// <param name="delay">In milliseconds.</param>
    public void InteractableButton(int delay)
    {
        _button.Interactable = false;
        World.Tasks.Forget(Rest(delay));
    }

    /// <summary>Shows what has changed while something else was bought.</summary>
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
