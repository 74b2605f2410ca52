/*
 * Shows a box opening and then the item that was in it. OpenModal stops whatever still plays,
 * resets the window, fills in the texts and starts a routine that plays the sounds and animations
 * in turn. The item is settled before the window opens, so stopping the show changes nothing the
 * player owns. _step and _isWeapon carry the state between these methods.
 */
namespace Fenholt.Meta;

/// <summary>The window in which a box opens and shows its contents.</summary>
public sealed class ModalBoxViewNew : Component
{
    const float SecondsToUnroll = 0.35f, SecondsToWonder = 0.5f;

    public required ScrollModal _scrollModal;
    public required ShopIconInfo _iconInfo;
    public required ShopWeaponInfo _weaponInfo;
    public required ShopArmourInfo _armourInfo;

    /// <summary>Shows the weight of the armour.</summary>
    public required Image armourIcon;
    public required ParticleSystem _openParticle;
    public required AudioSource _audioSource;
    public SoundProvider? _boxViewClip, _boxOpeningClip, _boxOpenedClip;

    UserDataAccessService _data = null!;
    ItemNumbers _numbers = null!;
    DoShopOpenBoxAnimation _shopOpenBoxAnimation = null!;
    /// <summary>
    /// The latest animation of the routine, kept so that the next opening can stop it.
    /// </summary>
    Sequence? _step;
    bool _isWeapon;
    /// <summary>
    /// Taken before any animation lowers the box, so that HideAll can put it back.
    /// </summary>
    float _boxHeight;

    [Inject]
    public void Construct(UserDataAccessService dataAccess) => _data = dataAccess;

    /// <param name="item">The contents of the box, which the user already owns.</param>
    public void OpenModal(Item item, string boxImage)
    {
        _scrollModal.Object.SetActive(true);
        // Both stops are needed: Kill ends the current animation, and StopAllRoutines keeps the
        // old routine from starting its next step over the new box.
        _step?.Kill();
        StopAllRoutines();
        HideAll();
        _iconInfo.BoxIcon.Picture = boxImage;
        _iconInfo.BoxIcon.Object.SetActive(true);
        // Comes after HideAll and before the routine, which reads _isWeapon to choose the rows.
        DisplayItemParameters(item);
        StartRoutine(PlayAnimationByStep());
    }

    protected override void OnCreated()
    {
        _numbers = new() { textWeapon = _weaponInfo.TextWeapon, textArmour = _armourInfo.TextArmour, armourIcon = armourIcon };
        _shopOpenBoxAnimation = new(World.Tweens);
        _boxHeight = _iconInfo.BoxIconTransform.AnchoredPosition.Y;
    }

    void HideAll()
    {
        _iconInfo.HideItemIcon();
        _armourInfo.HideArmourInfo();
        _weaponInfo.HideWeaponInfo();
        _armourInfo.HideBackground();
        _weaponInfo.HideBackground();
        // Undoes the moves of the last opening. The squashed scale of the box needs no reset here,
        // since ViewIconAnimation starts it from 0.2.
        _iconInfo.BoxIconTransform.AnchoredPosition = new(0, _boxHeight);
        _iconInfo.ItemIconContainer.AnchoredPosition = new(0, _boxHeight);
        _iconInfo.IconBackgroundTransform.AnchoredPosition = Vector2.Zero;
    }

    void DisplayItemParameters(Item item)
    {
        _numbers.DisplayItemParameters(_data, item);
        // Supplies share the rows of the weapons; all other equipment uses those of the armour.
        _isWeapon = item is ExpendableItem or EquippableItem { equipType: EquipmentType.Weapon };
        // The item is already counted: 1 means that it is the first, while 3 means that the player
        // had two before.
        _iconInfo.ItemRarity.Phrase = item.Count == 1 ? Phrase.Of("shop.new-item") : Phrase.Of("shop.items-now", ("count", item.Count));
    }

    /// <summary>
    /// Each Wait.For holds the routine until that animation has ended, so the sounds fall between
    /// the steps.
    /// </summary>
    IEnumerator<Wait> PlayAnimationByStep()
    {
        yield return Wait.Seconds(SecondsToUnroll);
        _audioSource.PlayOneShot(_boxViewClip);
        yield return Wait.For(_step = _shopOpenBoxAnimation.ViewIconAnimation(_iconInfo.BoxIconTransform));
        _audioSource.PlayOneShot(_boxOpeningClip);
        yield return Wait.For(_step = _shopOpenBoxAnimation.BoxOpenAnimation(_iconInfo.BoxIconTransform));
        _audioSource.PlayOneShot(_boxOpenedClip);
        // The box goes as the particles start, and the item fades in at the height where the box
        // stood before it sank.
        _iconInfo.BoxIcon.Object.SetActive(false);
        _openParticle.Play();
        yield return Wait.For(_step = _shopOpenBoxAnimation.ViewItemAnimation(_iconInfo.Icon, _iconInfo.IconBackground));
        yield return Wait.Seconds(SecondsToWonder);
        var (rows, background) = _isWeapon ? (_weaponInfo.WeaponInfos, _weaponInfo.Background) : (_armourInfo.ArmourInfos, _armourInfo.Background);
        yield return Wait.For(_step = _shopOpenBoxAnimation.ViewItemInfoAnimation(_iconInfo, rows, background));
    }
}
