/*
 * Connects the box shelf and the offer buttons to their sounds at the first run, and disconnects
 * their purchase events when destroyed. Clicks have one audio source, and the results of purchases
 * share the other. A purchase at one of the buttons also makes the cards redraw themselves.
 */
namespace Fenholt.Meta;

/// <summary>Plays the sounds of the market: for clicks, purchases, and prices that the player cannot pay.</summary>
public sealed class ShopController : Component
{
    public required BoxesContainer _boxesContainer;
    public required AudioSource _defaultAudioSource, _filterAudioSource;
    public SoundProvider? _clickSound, _successSound, _failedSound;
    public ShopItemBase[] _buttons = [];

    public void InitBoxContainer()
    {
        _boxesContainer.OnBuySuccess += PlaySuccessSound;
        _boxesContainer.OnBuyFailed += PlayFailedSound;
    }

    public void InitButtons()
    {
        foreach (var button in _buttons)
        {
            button.RegisterButton(OnClick);
            button.OnBuySuccess += PlaySuccessSound;
            button.OnBuySuccess += RefreshOthers;
            button.OnBuyFailed += PlayFailedSound;
        }
    }

    public void OnClick() => _defaultAudioSource.PlayOneShot(_clickSound);
    public void PlaySuccessSound() => _filterAudioSource.PlayOneShot(_successSound);
    public void PlayFailedSound() => _filterAudioSource.PlayOneShot(_failedSound);

    protected override void OnFirstRun()
    {
        InitBoxContainer();
        InitButtons();
    }

    protected override void OnDestroyed()
    {
        _boxesContainer.OnBuySuccess -= PlaySuccessSound;
        _boxesContainer.OnBuyFailed -= PlayFailedSound;
        // These are plain delegate fields, so null drops all their handlers, also those that
        // others have added.
        foreach (var button in _buttons) button.OnBuySuccess = button.OnBuyFailed = null;
    }

    /// <summary>Several cards may sell the same tool.</summary>
    void RefreshOthers()
    {
        // Disabled buttons are left out, because Refresh could enable one again that
        // InteractableButton has just put to rest.
        foreach (var button in _buttons)
            if (button.IsActiveAndEnabled && button._button.Interactable)
                button.Refresh();
    }
}
