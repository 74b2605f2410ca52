/*
 * Runs one choice from the creation of the cards to their removal. Init, called by
 * UpgradesManager, wires the buttons and the use key and starts with the left card. Mouse,
 * movement keys and interface selection lead to Select, the only place that changes IsRight;
 * clicks and the use key lead to ChooseSelected. That applies the upgrade, and HideUI raises
 * onChoose at once, so the manager lets the game go on while the cards still fade. After the fade
 * the object is deactivated, and OnDisabled destroys it.
 */
namespace Fenholt.Buildings;

/// <summary>Two cards, of which the player takes one. They are animated in real time.</summary>
public sealed class UpgradeTooltip : Component
{
    const float Grown = 1.3f, GrowTime = 0.5f;
    const float Taken = 3, TakenTime = 2;
    const float HideAfter = 0.3f, HideTime = 0.45f;

    public Button LeftUpgradeButton { get; set; } = null!;
    public Button RightUpgradeButton { get; set; } = null!;
    public required ScreenTransition leftVFX;
    public required ScreenTransition rightVFX;
    public required SceneObject leftInfoObject;
    public required SceneObject rightInfoObject;
    public required CanvasGroup group;

    /// <summary>Explains to the player what to do.</summary>
    public SceneObject? guide;

    /// <summary>Bursts behind the card that is taken.</summary>
    public ParticleSystem? sparks;
    public SoundProvider? moveSound;
    public SoundProvider? takeSound;

    PlayerControls _controls = null!;
    SoundsPlayer? _soundsPlayer;
    UpgradeHolder _leftHolder = null!;
    UpgradeHolder _rightHolder = null!;
    /// <summary>
    /// The cards' scales before any tween. Sizes are computed from these, so repeated selection
    /// does not add up: 0.8 grows to 1.04 and returns to 0.8.
    /// </summary>
    float _leftLocalScale, _rightLocalScale;
    double _seenFrom;
    bool _isChosen;

    public event Action? onChoose;
    public UpgradeHolder selectedUpgrade => IsRight ? _rightHolder : _leftHolder;
    public SceneObject selectedUpgradeObject => IsRight ? rightInfoObject : leftInfoObject;

    /// <summary>Whether the right card is selected.</summary>
    public bool IsRight { get; private set; }

    [Inject]
    void Construct(PlayerControls controls) => _controls = controls;

    [Inject(Optional = true)]
    void Hear(SoundsPlayer? soundsPlayer) => _soundsPlayer = soundsPlayer;

    public void Init(UpgradeHolder leftInfo, UpgradeHolder rightInfo)
    {
        leftVFX.FadeIn();
        rightVFX.FadeIn();
        (_leftHolder, _rightHolder) = (leftInfo, rightInfo);
        (_leftLocalScale, _rightLocalScale) = (leftInfoObject.Scale.X, rightInfoObject.Scale.X);
        LeftUpgradeButton.onHighlight.AddListener(isLit => Point(isLit, isRight: false));
        RightUpgradeButton.onHighlight.AddListener(isLit => Point(isLit, isRight: true));
        LeftUpgradeButton.onClick.AddListener(() => Take(isRight: false));
        RightUpgradeButton.onClick.AddListener(() => Take(isRight: true));
        // IsRight is still false, so Select would return without effect. The left card is
        // therefore selected and enlarged directly.
        LeftUpgradeButton.Select();
        Resize(leftInfoObject, _leftLocalScale * Grown);
        // Real time, because the manager slows game time almost to a stop while the cards are
        // shown.
        _seenFrom = World.Time.Real + UseKey.Rest;
        // ChooseSelected and OnDisabled both remove this handler, so that a later key press does
        // not reach a tooltip that is finished.
        InputEvents.OnUse += ChooseByKey;
    }

    public void NavigateTooltips()
    {
        // Movement takes precedence. Only at 0 does the interface's own selection count, and only
        // if it has gone to the other card's button.
        var way = _controls.Move.Horizontal;
        if (way > 0) Select(isRight: true);
        else if (way < 0) Select(isRight: false);
        // Arrow keys and the gamepad's directional pad move the selection of the interface.
        else if (World.Interface.Selection.Now == (IsRight ? LeftUpgradeButton : RightUpgradeButton)) Select(!IsRight);
    }

    public void ChooseSelected()
    {
        // A click and the use key can both arrive here, but an upgrade must be applied once per
        // choice.
        if (_isChosen) return;
        _isChosen = true;
        InputEvents.OnUse -= ChooseByKey;
        group.Interactable = group.TakesPointer = false;
        (IsRight ? leftInfoObject : rightInfoObject).SetActive(false);
        guide?.SetActive(false);
        if (sparks is not null)
        {
            sparks.Transform.Position = selectedUpgradeObject.Transform.Position;
            sparks.Play();
        }
        _soundsPlayer?.PlayOneTime(takeSound);
        // Must come before HideUI: the manager then skips coming choices by reading isUpgraded,
        // which this call sets.
        selectedUpgrade.Upgrade();
        selectedUpgradeObject.Transform.KillTweens();
        selectedUpgradeObject.Transform.ScaleTo(Taken, TakenTime).Unscaled();
        HideUI();
    }

    public void HideUI()
    {
        // The object goes after 0.3 + 0.45 = 0.75 seconds, which cuts off the taken card's growth
        // of 2 seconds.
        group.FadeTo(0, HideTime).After(HideAfter).Unscaled().OnComplete(() => Object.SetActive(false));
        onChoose?.Invoke();
    }

    protected override void OnDisabled()
    {
        InputEvents.OnUse -= ChooseByKey;
        Object.Destroy();
    }

    /// <summary>Ignores the key for a moment: it has also opened the chest, and a second press may come before the player has seen the cards.</summary>
    void ChooseByKey()
    {
        if (World.Time.Real >= _seenFrom) ChooseSelected();
    }

    // A mouse that lies still under a card must not select it for a player who uses keys.
    void Point(bool isLit, bool isRight)
    {
        if (isLit && World.Input.LastDevice == "Mouse") Select(isRight);
    }

    void Take(bool isRight)
    {
        Select(isRight);
        ChooseSelected();
    }

    void Select(bool isRight)
    {
        // Without the second test, a held movement key would restart the tweens and the sound on
        // each call.
        if (_isChosen || isRight == IsRight) return;
        // Set before the button is selected, so that a highlight raised by that selection ends at
        // the test above.
        IsRight = isRight;
        (isRight ? RightUpgradeButton : LeftUpgradeButton).Select();
        Resize(leftInfoObject, _leftLocalScale * (isRight ? 1 : Grown));
        Resize(rightInfoObject, _rightLocalScale * (isRight ? Grown : 1));
        _soundsPlayer?.PlayOneTime(moveSound);
    }

    static void Resize(SceneObject card, float scale)
    {
        // A resize still running would compete with the new one for the same scale.
        card.Transform.KillTweens();
        card.Transform.ScaleTo(scale, GrowTime).Eased(Ease.OutBack).Unscaled();
    }
}
