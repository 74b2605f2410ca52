namespace Fenholt.Meta;

/// <summary>Gems for nothing, once on each calendar day.</summary>
public sealed class ShopDailyGemsItem : Component
{
    const string LastTimeKey = "DailyGemsItem";

    public required OfferCard card;
    public required Button _button;
    public required Label nameText;

    /// <summary>Its name in the balance data.</summary>
    public string offer = "";

    int? _id;
    UserDataAccessService _data = null!;
    AddShopResourcesLogic _addResourcesLogic = null!;
    Preferences _preferences = null!;

    int Amount => _data.configs.GetShopOffers()[offer].count;
    DateTime Now => World.Clock.GetLocalNow().DateTime;

    [Inject]
    void Construct(UserDataAccessService data, AddShopResourcesLogic addResourcesLogic, Preferences preferences) =>
        (_data, _addResourcesLogic, _preferences) = (data, addResourcesLogic, preferences);

    public void Initialize(int id)
    {
        _id = id;
        nameText.Phrase = Phrase.Of("shop.gems", ("count", Amount));
        _button.onClick.AddListener(UpdateTime);
        InteractableButton();
    }

    public void InteractableButton()
    {
        _button.Interactable = _preferences.IsNewDay(GetTimeKey(), Now);
        card.Show(_button.Interactable);
    }

    public void UpdateTime()
    {
        _addResourcesLogic.AddResources(DataStrings.Resources.gems, Amount);
        _data.saving.SaveData(sendSaveToServer: false);
        _preferences.SetTime(GetTimeKey(), Now);
        InteractableButton();
    }

    public string GetTimeKey() => $"{LastTimeKey}_{_id}";

    /// <summary>Midnight may have passed since the market was open.</summary>
    protected override void OnEnabled()
    {
        if (_id is not null) InteractableButton();
    }
}
