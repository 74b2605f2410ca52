/*
 * Moves a panel between its initial position, recorded on creation, and one 1500 units lower, and
 * switches the background with it. SwitchInventory only raises the open or close event; the
 * handlers subscribed while enabled start the tweens. _isOpen changes when a tween starts, and
 * _isPlaying stays true until it ends, so SwitchInventory ignores calls in between.
 */
namespace Fenholt.Practice;

/// <summary>Slides the older equipment screen in from below and out again.</summary>
public sealed class InventoryAppear : Component
{
    static readonly Vector2 s_away = new(0, 1500);

    public required Image mainPanel;

    /// <summary>The background behind the panel.</summary>
    public required SceneObject screen;
    public float appearTime = 0.35f;

    Vector2 _panelPosition;
    bool _isOpen, _isPlaying;

    UIRect Place => mainPanel.Require<UIRect>();

    protected override void OnCreated()
    {
        _panelPosition = Place.AnchoredPosition;
        // Needs the recorded position, so it comes second.
        MoveInventoryAway();
    }

    protected override void OnEnabled()
    {
        InputEvents.OnInventoryOpen += EnableInventory;
        InputEvents.OnInventoryClose += DisableInventory;
    }

    protected override void OnDisabled()
    {
        InputEvents.OnInventoryOpen -= EnableInventory;
        InputEvents.OnInventoryClose -= DisableInventory;
    }

    public void SwitchInventory()
    {
        if (_isPlaying) return;
        if (_isOpen) InputEvents.OnInventoryClose?.Invoke();
        else InputEvents.OnInventoryOpen?.Invoke();
    }

    public void EnableInventory()
    {
        if (_isOpen) return;
        // Must precede the flags and the activation: if completing a running close calls
        // MoveInventoryAway, that clears the flags and hides the background.
        World.Tweens.Complete(Place);
        (_isOpen, _isPlaying) = (true, true);
        screen.SetActive(true);
        Place.AnchoredTo(_panelPosition, appearTime).Eased(Ease.OutCubic).Unscaled().OnComplete(() => _isPlaying = false);
    }

    public void DisableInventory()
    {
        if (!_isOpen) return;
        World.Tweens.Complete(Place);
        (_isOpen, _isPlaying) = (false, true);
        Place.AnchoredTo(_panelPosition - s_away, appearTime).Eased(Ease.Linear).Unscaled().OnComplete(MoveInventoryAway);
    }

    public void MoveInventoryAway()
    {
        // Also ends the closing tween, so the background stays until the panel is out. A panel
        // recorded at y 40 goes to 40 - 1500 = -1460.
        Place.AnchoredPosition = _panelPosition - s_away;
        screen.SetActive(false);
        (_isOpen, _isPlaying) = (false, false);
    }
}
