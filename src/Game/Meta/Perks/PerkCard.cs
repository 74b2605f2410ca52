namespace Fenholt.Meta;

/// <summary>A perk for sale.</summary>
public sealed class PerkCard : Component
{
    public CardAnimation Animation = null!;
    public PerkUILinks PerkUI = null!;
    public CardLockStateView LockState = null!;
    public AudioSource? audioSource;
    public SoundProvider? flySound, buySound, refusedSound;
    public ParticleSystem? particles;

    int _index;
    CardManager _cardManager = null!;
    ScrollToElement _scrollToElement = null!;
    UserDataAccessService _accessService = null!;
    Action? _onPerkPick;
    Canvas _parentCanvas = null!;
    GameCurrencyDataAccessor? _coins;

    public PerkDataConfig PerkData { get; private set; } = null!;
    public RarityConfigData RarityConfig { get; private set; } = null!;

    public bool IsAffordable => _coins?.value >= PerkData.GetCost();

    [Inject]
    public void Construct(UserDataAccessService accessService) => _accessService = accessService;

    public void InitCard(
        int index, PerkDataConfig perkData, RarityConfigData rarityConfig, CardManager cardManager, ScrollToElement scrollToElement,
        Action? perkPickAction, bool ignoresTimeScale)
    {
        (_index, PerkData, RarityConfig, _cardManager, _scrollToElement) = (index, perkData, rarityConfig, cardManager, scrollToElement);
        _onPerkPick = perkPickAction + (() => cardManager.Locked.Unlocked(_index)) + cardManager.ShowRollButtons;
        Animation.AnimEnded += PlayParticles;
        Animation.AnimEnded += LockState.ActiveLocker;
        Animation.HalfRotationCompleted += () => PerkUI.CardValue.Object.SetActive(true);
        PerkUI.PerkMoveEnded += DestroyBG;
        LockState.Init(cardManager.Locked, index);
        LockState.lockCard.onClick.AddListener(cardManager.ShowRollButtons);
        Animation.Init(audioSource, ignoresTimeScale);
        Animation.SetDamperImage(rarityConfig.damper);
        Animation.PickButton.onClick.AddListener(() => PickPerk(cardManager.Panel, ignoresTimeScale));
        perkData.CreateImage(perkData.perkSprite, perkData.perkID ?? "", perkData.perkSize, PerkUI.BackGround.Object);
        PerkUI.CalculateHeightAndPosition(perkData);
        if (LockState.Locked) Animation.DumperDeactive();
        PerkUI.Frame.Object.SetActive(false);
        PerkUI.CardValue.Object.SetActive(LockState.Locked);
        PerkUI.BackGround.Color = rarityConfig.backgroundColor;
        PerkUI.Name.Phrase = perkData.perkName;
        PerkUI.SetCostText(perkData.GetCost());
        _coins = _accessService.resources.getResource(DataStrings.Resources.coins);
        if (_coins is not null) _coins.onValueChange += ShowPrice;
        PerkUI.ShowPrice(IsAffordable);
        _parentCanvas = Object.GetAbove<Canvas>()!;
    }

    public void PickPerk(PerkEquipmentPanel equipmentPanel, bool ignoresTimeScale)
    {
        if (equipmentPanel.GetFreeSlot() is not { } slot) return;
        if (!IsAffordable)
        {
            audioSource?.PlayOneShot(refusedSound);
            PerkUI.RefusePrice();
            return;
        }
        // Its face is about to go; nobody shall pay for the empty place.
        Animation.PickButton.Interactable = false;
        slot.Init(PerkData, RarityConfig);
        // The slot must be in view, and where it will stay, before anything flies there.
        _scrollToElement.ScrollToTarget(slot.Rect);
        PerkUI.SelectedAnim(slot, _parentCanvas, () =>
        {
            audioSource?.PlayOneShot(buySound);
            audioSource?.PlayOneShot(flySound);
        }, ignoresTimeScale);
        ApplyPerk(PerkData);
        LockState.UnlockAndDeactive();
        _cardManager.CheckSpawnedCards();
        _onPerkPick?.Invoke();
    }

    public void ApplyPerk(PerkDataConfig cardData)
    {
        if (PerksPicker.Apply(cardData, _accessService))
            _accessService.resources.tryDecreaseResourceCount(DataStrings.Resources.coins, cardData.GetCost());
    }

    public void DestroyBG() => PerkUI.BackGround.Object.Destroy();

    public void PlayParticles()
    {
        if (RarityConfig.rarityType == RarityType.Mystic) particles?.Play();
    }

    protected override void OnDisabled()
    {
        Animation.AnimEnded -= PlayParticles;
        PerkUI.PerkMoveEnded -= DestroyBG;
    }

    protected override void OnDestroyed()
    {
        if (_coins is not null) _coins.onValueChange -= ShowPrice;
    }

    void ShowPrice(int coins) => PerkUI.ShowPrice(IsAffordable);
}
