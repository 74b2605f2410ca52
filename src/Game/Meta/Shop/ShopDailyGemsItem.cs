/*
 * Hands out the gems of one offer through a OnceADay, which decides whether they are due and saves
 * when they were taken. Initialize must run before InteractableButton or UpdateTime, as it creates
 * _gift. A click runs UpdateTime, which tries to give the gems and then redraws the card.
 */
namespace Fenholt.Meta;

/// <summary>Free gems, once per calendar day.</summary>
public sealed class ShopDailyGemsItem : Component
{
    const string LastTimeKey = "DailyGemsItem";

    public required OfferCard card;
    public required Button _button;
    public required Label nameText;

    /// <summary>Its name in the balance table.</summary>
    public string offer = "";

    OnceADay? _gift;
    UserDataAccessService _data = null!;
    AddShopResourcesLogic _addResourcesLogic = null!;

    int Amount => _data.configs.GetShopOffers()[offer].count;

    [Inject]
    void Construct(UserDataAccessService data, AddShopResourcesLogic addResourcesLogic) => (_data, _addResourcesLogic) = (data, addResourcesLogic);

    public void Initialize(int id)
    {
        // The id keeps the cards apart: card 2 saves under DailyGemsItem_2.
        _gift = new(_data, $"{LastTimeKey}_{id}");
        nameText.Phrase = Phrase.Of("shop.gems", ("count", Amount));
        _button.onClick.AddListener(UpdateTime);
        InteractableButton();
    }

    public void InteractableButton()
    {
        _button.Interactable = _gift!.IsOpen;
        // Without a reason, a closed card shows the hours until midnight.
        card.Show(_button.Interactable);
    }

    public void UpdateTime()
    {
        _gift!.Have(() => _addResourcesLogic.AddResources(DataStrings.Resources.gems, Amount));
        InteractableButton();
    }

    /// <summary>The day may have changed since the market was last open.</summary>
    protected override void OnEnabled()
    {
        // The object may be enabled before Initialize has made the gift.
        if (_gift is not null) InteractableButton();
    }
}
