/*
 * Connects one offer from the PerkTable with its card on screen: the turning animation, the lock
 * button, the price and the pick button. PerkSpawner calls InitCard right after creating the card,
 * and everything else depends on that call. A click goes through PickPerk to the table; if the
 * purchase succeeds, the table's Bought event leads CardManager to call FlyTo before Buy has even
 * returned.
 */
namespace Fenholt.Meta;

/// <summary>A perk for sale.</summary>
public sealed class PerkCard : Component
{
    public required CardAnimation Animation;
    public required PerkUILinks PerkUI;
    public required CardLockStateView LockState;
    public AudioSource? audioSource;
    public SoundProvider? flySound, buySound, refusedSound;
    public ParticleSystem? particles;

    PerkCardInfo _info = null!;
    PerkTable _table = null!;

    public int Place => _info.index;
    public PerkDataConfig PerkData => _info.config!;
    public RarityConfigData RarityConfig => _info.rarity!;
    /// <summary>
    /// Having exactly the price is enough. Without a coins resource the comparison is false, so the
    /// card is not affordable.
    /// </summary>
    bool IsAffordable => _table.Coins?.value >= PerkData.GetCost();

    public void InitCard(PerkCardInfo info, PerkTable table, bool isOpen)
    {
        (_info, _table) = (info, table);
        Animation.AnimEnded += PlayParticles;
        Animation.AnimEnded += LockState.ActiveLocker;
        Animation.HalfRotationCompleted += () => PerkUI.CardValue.Object.SetActive(true);
        PerkUI.PerkMoveEnded += DestroyBG;
        LockState.Init(table, Place);
        // Must precede SetDamperImage, which needs the cover image found here, and DumperDeactive,
        // which enables the button that this call disables.
        Animation.Init(audioSource);
        Animation.SetDamperImage(RarityConfig.damper);
        Animation.PickButton.onClick.AddListener(PickPerk);
        PerkData.CreateSkillImage(PerkUI.BackGround.Object).AnchoredPosition = PerkUI.IconPlace;
        PerkUI.CalculateHeightAndPosition(PerkData, _table.Hero.Uses);
        if (isOpen)
        {
            Animation.DumperDeactive();
            LockState.ActiveLocker_Momental();
        }
        PerkUI.Frame.Object.SetActive(false);
        // A face-down card keeps its value hidden until the half-turn handler above shows it.
        PerkUI.CardValue.Object.SetActive(isOpen);
        PerkUI.BackGround.Color = RarityConfig.backgroundColor;
        PerkUI.Name.Phrase = PerkData.perkName;
        PerkUI.SetCostText(PerkData.GetCost());
        _table.Coins?.onValueChange += ShowPrice;
        PerkUI.ShowPrice(IsAffordable);
    }

    public void PickPerk()
    {
        // Only a lack of coins is answered with the refusal: 30 coins against a price of 50 play
        // the sound. If Buy fails although the coins suffice, for example because the hero has no
        // room, the click does nothing.
        if (_table.Buy(Place) || IsAffordable) return;
        audioSource?.PlayOneShot(refusedSound);
        PerkUI.RefusePrice();
    }

    /// <summary>Called when the hero has bought it. Its picture flies to the slot.</summary>
    public void FlyTo(PerkSlot slot)
    {
        // The empty card must not be bought again.
        Animation.PickButton.Interactable = false;
        LockState.UnlockAndDeactive();
        PerkUI.SelectedAnim(slot, Object.GetAbove<Canvas>()!, () =>
        {
            audioSource?.PlayOneShot(buySound);
            audioSource?.PlayOneShot(flySound);
        });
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

    /// <summary>
    /// Ends the subscription made in InitCard, so the coins no longer call a destroyed card. The
    /// table is still null if InitCard never ran.
    /// </summary>
    protected override void OnDestroyed() => _table?.Coins?.onValueChange -= ShowPrice;

    /// <summary>
    /// The passed amount is not used, because IsAffordable reads the current coins itself.
    /// </summary>
    void ShowPrice(int coins) => PerkUI.ShowPrice(IsAffordable);
}
