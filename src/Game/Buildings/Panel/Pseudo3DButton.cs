namespace Fenholt.Buildings;

/// <summary>An element that can be clicked. It pulses while it is shown.</summary>
public abstract class Pseudo3DButton : Pseudo3DUIObject, IPointerEnter, IPointerExit
{
    const float Growth = 1.06f, HalfBreath = 1;

    public readonly SceneEvent onClick = [];

    /// <summary>Covers the normal look while the pointer or the keys are on the button.</summary>
    public SceneObject? litLook;
    public SoundProvider? clickSound, refusalSound;

    SoundsPlayer? _soundsPlayer;
    Tween? _breath;
    bool _isPointedAt;

    public float defaultButtonScale { get; private set; }
    public bool animating => _breath is { IsOver: false };

    /// <summary>Whether a click has an effect now.</summary>
    public bool IsReady => on && active && !hidden && !disabled;

    /// <summary>Whether the keys choose it automatically. Off for actions whose cost the player would regret.</summary>
    public virtual bool OffersItself => true;

    /// <summary>Whether the keys have chosen it.</summary>
    public bool IsChosen
    {
        get;
        set
        {
            field = value;
            ShowLight();
        }
    }

    [Inject(Optional = true)]
    void Construct(SoundsPlayer? soundsPlayer) => _soundsPlayer = soundsPlayer;

    public override void Init()
    {
        defaultButtonScale = Transform.LocalScale.X;
        onAppearStateChangedAnimEnds += Breathe;
        base.Init();
    }

    public virtual void ButtonClick()
    {
        if (!on || !active || disabled) return;
        Play(clickSound);
        onClick.Invoke();
    }

    void IPointerEnter.OnPointerEnter(PointerEvent pointer) => ShowPointer(true);
    void IPointerExit.OnPointerExit(PointerEvent pointer) => ShowPointer(false);

    /// <summary>Shows that the player cannot afford it.</summary>
    public void Refuse()
    {
        Play(refusalSound);
        ShakeUI();
    }

    void ShowPointer(bool isOver)
    {
        _isPointedAt = isOver;
        ShowLight();
    }

    void ShowLight() => litLook?.SetActive(_isPointedAt || IsChosen);

    void Breathe(bool isShown)
    {
        if (!isShown)
        {
            _breath?.Kill();
            Transform.LocalScale = new(defaultButtonScale, MathF.Abs(defaultButtonScale), 1);
        }
        else if (!animating)
        {
            var full = new Vector3(defaultButtonScale, MathF.Abs(defaultButtonScale), 1) * Growth;
            _breath = Transform.ScaleTo(full, HalfBreath).Eased(Ease.OutQuad).Forever(LoopKind.Yoyo);
        }
    }

    void Play(SoundProvider? sound) => _soundsPlayer?.PlayOneTime(sound);
}
