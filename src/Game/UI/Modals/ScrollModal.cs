namespace Fenholt.UI;

/// <summary>A window that looks like a scroll. It unrolls when it is shown and rolls up before it closes.</summary>
public sealed class ScrollModal : Component
{
    const float RollSeconds = 0.15f, RollDelay = 0.2f, CloseSeconds = 0.3f;

    public required UIRect scroll;
    public string ClosedScroll = "";
    public string OpenedScroll = "";

    /// <summary>How much taller the open scroll is.</summary>
    public float height;

    /// <summary>True if it unrolls downwards instead of in both directions.</summary>
    public bool scrollDown;
    public bool destroyScrollAfterClose = true;
    public Button? closeButton;

    /// <summary>The sound of paper.</summary>
    public SoundProvider? sounds;

    /// <summary>The title.</summary>
    public Label? Label { get; set; }
    public Label? MainText { get; set; }

    Vector2 _defaultPosition, _defaultSize;
    Image _scrollImage = null!;
    SoundsPlayer? _soundsPlayer;
    Sequence? _closing;

    public event Action? OnCloseModal;

    [Inject(Optional = true)]
    void Construct(SoundsPlayer? soundsPlayer) => _soundsPlayer = soundsPlayer;

    protected override void OnCreated()
    {
        _scrollImage = scroll.Require<Image>();
        if (closeButton is not null)
        {
            closeButton.Transform.LocalScale = Vector3.Zero;
            closeButton.onClick.AddListener(() => CloseScroll(destroyScrollAfterClose));
        }
        (_defaultPosition, _defaultSize) = (scroll.AnchoredPosition, scroll.Size);
        scroll.Size = Vector2.Zero;
    }

    protected override void OnEnabled()
    {
        // An interrupted closing animation must not continue on the open scroll.
        World.Tweens.Kill(scroll);
        _closing = null;
        // Unscaled, because menus and shops open it while the game is paused.
        scroll.SizeTo(_defaultSize, RollSeconds).Unscaled();
        scroll.SizeTo(_defaultSize + new Vector2(0, height), RollSeconds).After(RollDelay).Unscaled().OnStart(Rustle);
        scroll.AnchoredTo(_defaultPosition - new Vector2(0, scrollDown ? height / 2 : 0), RollSeconds).After(RollDelay).Unscaled()
            .OnStart(() =>
            {
                _scrollImage.Picture = OpenedScroll;
                Log.Info("Open");
            });
        closeButton?.Transform.ScaleTo(1, 0.1f).After(RollDelay).Unscaled();
    }

    public void CloseScroll(bool destroy)
    {
        if (_closing is not null) return;
        Rustle();
        CloseScrollTween(destroy);
    }

    /// <summary>Returns the running animation if the scroll is already closing.</summary>
    public Sequence CloseScrollTween(bool destroy)
    {
        if (_closing is not null) return _closing;
        scroll.AnchoredTo(_defaultPosition, CloseSeconds).Unscaled().OnComplete(() => _scrollImage.Picture = ClosedScroll);
        var closing = _closing = World.Tweens.Sequence().Append(scroll.SizeTo(_defaultSize, CloseSeconds)).Append(scroll.SizeTo(Vector2.Zero, CloseSeconds));
        if (closeButton is not null) closing.Insert(0, closeButton.Transform.ScaleTo(0, 0.2f));
        closing.Unscaled().OnComplete(() =>
        {
            OnCloseModal?.Invoke();
            if (destroy) Object.Destroy();
            else Object.SetActive(false);
        });
        return closing;
    }

    void Rustle() => _soundsPlayer?.PlayOneTime(sounds);
}
