namespace Fenholt.UI;

/// <summary>Shows one of the views between the days, selected by tab or swipe. The tab of the current view is disabled.</summary>
public sealed class MetaInterfaceView : Component
{
    const float SecondsToGrow = 0.25f, Growth = 1.2f;
    const float SecondsOfTurn = 10, SecondsOfPulse = 1;

    static readonly Vector2 s_rest = new(1.4f), s_pulse = new(1.1f);

    /// <summary>From left to right. The other lists have the same order.</summary>
    public List<Button> buttons = [];
    public List<SceneObject> interfaces = [];
    public List<UIRect> glows = [];
    public string defaultSprite = "";
    public string activeSprite = "";
    public required SwipeManager swipeManager;

    Tween? _glowTweenRotate, _glowTweenScale;

    /// <summary>The index of the current view, or -1 before the first one.</summary>
    public int currentButton { get; private set; } = -1;

    public void ButtonClicked(Button button)
    {
        var index = buttons.IndexOf(button);
        if (index == currentButton) return;
        if (currentButton >= 0) Hide(currentButton);
        currentButton = index;
        Show(index);
    }

    protected override void OnFirstRun()
    {
        World.Time.ReleaseSceneHolds();
        swipeManager.OnSwipeLeft += OnSwipeLeft;
        swipeManager.OnSwipeRight += OnSwipeRight;
        buttons[^1].onClick.Invoke();
    }

    protected override void OnDisabled()
    {
        swipeManager.OnSwipeLeft -= OnSwipeLeft;
        swipeManager.OnSwipeRight -= OnSwipeRight;
    }

    void OnSwipeLeft() => Swipe(-1);
    void OnSwipeRight() => Swipe(1);

    /// <summary>Goes to the next visible tab, if there is another one.</summary>
    void Swipe(int step)
    {
        var next = currentButton;
        do next = (next + step + buttons.Count) % buttons.Count;
        while (!buttons[next].Object.ActiveInHierarchy && next != currentButton);
        if (next != currentButton) buttons[next].onClick.Invoke();
    }

    void Show(int index)
    {
        var (tab, glow) = (buttons[index], glows[index]);
        tab.Interactable = false;
        tab.Require<Image>().Picture = activeSprite;
        RectScale.DOUpScaleMultiply(tab.Require<UIRect>(), SecondsToGrow, Growth, Ease.InOutQuad);
        glow.Transform.LocalScale = Vector3.One;
        _glowTweenRotate = RectRotation.DOLoopRotateAround(glow, SecondsOfTurn, right: true);
        _glowTweenScale = RectScale.DOPulsoSharp(glow, SecondsOfPulse, SecondsOfPulse, s_pulse, Ease.Linear);
        interfaces[index].SetActive(true);
    }

    void Hide(int index)
    {
        var tab = buttons[index];
        interfaces[index].SetActive(false);
        _glowTweenRotate?.Kill();
        _glowTweenScale?.Kill();
        glows[index].Transform.LocalScale = Vector3.Zero;
        tab.Interactable = true;
        tab.Require<Image>().Picture = defaultSprite;
        RectScale.DODownScale(tab.Require<UIRect>(), SecondsToGrow, s_rest, Ease.InOutQuad);
    }
}
