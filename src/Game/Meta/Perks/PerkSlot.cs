/*
 * Holds one perk of the hero and shows it in the equipment panel. Init reserves the slot and makes
 * it clickable, while ActiveVisual draws the perk, so a slot can be taken before its picture
 * appears. A click opens a new PerkModalWindow for the stored perk.
 */
namespace Fenholt.Meta;

/// <summary>A slot for one of the hero's perks. A click opens its description.</summary>
public sealed class PerkSlot : UserButton
{
    public required Image bg;
    public required Image perkIcon;

    /// <summary>Contains a <see cref="PerkModalWindow"/>.</summary>
    public Template? modalWindowTemplate;
    public SoundProvider? clickClip;
    public bool isOccupied;

    PerkDataConfig? _perkConfig;
    RarityConfigData? _rarityData;
    Container _diContainer = null!;
    SoundsPlayer? _soundsPlayer;

    public UIRect Rect => Object.Require<UIRect>();

    [Inject]
    public void Construct(Container diContainer, SoundsPlayer soundsPlayer) => (_diContainer, _soundsPlayer) = (diContainer, soundsPlayer);

    public void Init(PerkDataConfig perkConfig, RarityConfigData rarityData) =>
        (_perkConfig, _rarityData, isOccupied, Object.Require<Button>().Interactable) = (perkConfig, rarityData, true, true);

    /// <summary>
    /// Needs the data from Init, which must have run before.
    /// </summary>
    public void ActiveVisual()
    {
        (bg.Picture, bg.Color) = (_rarityData!.background, Color.White);
        (perkIcon.Picture, perkIcon.Color) = (_perkConfig!.perkSprite, Color.White);
        perkIcon.Object.SetActive(true);
        // The icon is 20 smaller than the perk's own size, so the default of 150 gives 130.
        perkIcon.Area.Size = _perkConfig.perkSize - new Vector2(20);
        RectScale.DOSinglePulsoSharp(perkIcon.Area, 0.2f, Vector2.One, new Vector2(1.1f), null).Unscaled();
    }

    protected override void OnButtonClick()
    {
        RectScale.DOSinglePulsoSharp(Rect, 0.2f, Vector2.One, new Vector2(1.1f), null).Unscaled();
        _soundsPlayer?.PlayOneTime(clickClip);
        // Without a perk or a template, the click still pulses and sounds but opens nothing.
        if (_perkConfig is null || _rarityData is null || modalWindowTemplate is null) return;
        _diContainer.Create(modalWindowTemplate).Require<PerkModalWindow>().Init(_perkConfig, _rarityData);
    }
}
