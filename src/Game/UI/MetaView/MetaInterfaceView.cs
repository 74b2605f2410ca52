namespace Fenholt.UI;

/// <summary>Shows one of the views between the days, chosen by tabs or by swiping. The chosen tab cannot be pressed again.</summary>
public sealed class MetaInterfaceView : Component
{
    const float SecondsToGrow = 0.25f, Growth = 1.2f;
    const float SecondsOfTurn = 10, SecondsOfPulse = 1;

    static readonly Vector2 s_rest = new(1.4f), s_pulse = new(1.1f);

    /// <summary>Left to right; the other lists follow their order.</summary>
    public List<Button> buttons = [];
    public List<SceneObject> interfaces = [];
    public List<UIRect> glows = [];
    public string defaultSprite = "";
    public string activeSprite = "";
    public SwipeManager swipeManager = null!;

    Tween? _glowTweenRotate, _glowTweenScale;

    public int currentButton { get; private set; }

    bool CanSwipe => buttons.Count(IsShown) >= 2;

    public void ButtonClicked(Button button) => StartRoutine(Choose(buttons.IndexOf(button)));

    protected override void OnFirstRun()
    {
        World.Time.ReleaseSceneHolds();
        swipeManager.OnSwipeLeft += OnSwipeLeft;
        swipeManager.OnSwipeRight += OnSwipeRight;
        Click(buttons.Count - 1);
    }

    protected override void OnDisabled()
    {
        swipeManager.OnSwipeLeft -= OnSwipeLeft;
        swipeManager.OnSwipeRight -= OnSwipeRight;
    }

    static bool IsShown(Button button) => button.Object.ActiveInHierarchy;

    void OnSwipeLeft() => Swipe(-1);
    void OnSwipeRight() => Swipe(1);

    void Swipe(int step)
    {
        if (!CanSwipe) return;
        var next = currentButton;
        do next = (next + step + buttons.Count) % buttons.Count;
        while (!IsShown(buttons[next]));
        Click(next);
    }

    void Click(int index)
    {
        currentButton = index;
        buttons[index].onClick.Invoke();
    }

    IEnumerator<Wait> Choose(int index)
    {
        var (chosen, glow) = (buttons[index], glows[index]);
        glow.Transform.LocalScale = Vector3.One;
        yield return Wait.NextFrame;

        _glowTweenRotate?.Kill();
        _glowTweenScale?.Kill();
        chosen.Interactable = false;
        chosen.Require<Image>().Picture = activeSprite;
        interfaces[index].SetActive(true);
        currentButton = index;
        _glowTweenRotate = RectRotation.DOLoopRotateAround(glow, SecondsOfTurn, right: true);
        _glowTweenScale = RectScale.DOPulsoSharp(glow, SecondsOfPulse, SecondsOfPulse, s_pulse, Ease.Linear);
        RectScale.DOUpScaleMultiply(chosen.Require<UIRect>(), SecondsToGrow, Growth, Ease.InOutQuad);

        var before = buttons.FindIndex(button => button != chosen && !button.Interactable);
        if (before < 0) yield break;
        glows[before].Transform.LocalScale = Vector3.Zero;
        yield return Wait.NextFrame;

        interfaces[before].SetActive(false);
        buttons[before].Interactable = true;
        buttons[before].Require<Image>().Picture = defaultSprite;
        RectScale.DODownScale(buttons[before].Require<UIRect>(), SecondsToGrow, s_rest, Ease.InOutQuad);
    }
}
