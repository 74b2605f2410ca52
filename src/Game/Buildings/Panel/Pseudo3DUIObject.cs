namespace Fenholt.Buildings;

/// <summary>An element that floats in the world above a building. It fades in and out, and shows values on its displays.</summary>
public abstract class Pseudo3DUIObject : Component
{
    public const float fadeTime = 0.5f;

    public string uiName { get; set; } = "";

    /// <summary>Receives clicks while the element is shown.</summary>
    public Collider? clickHandleCollider;
    public DataDisplay[] displays = [];

    /// <summary>The width that it takes in its row.</summary>
    public float uiWidth { get; set; } = 1.4f;

    (IColored Picture, float Alpha)[] _pictures = [];
    float _visibility = 1;
    Tween? _fade, _shake;

    /// <summary>Raised at the end of a fade: true if the element is now shown.</summary>
    public event Action<bool>? onAppearStateChangedAnimEnds;

    /// <summary>Raised before the element is shown, so that listeners can prepare it.</summary>
    public event Action? onShowRequest;
    public event Action? onStartedToShow;
    public event Action? onStartedToHide;

    public Building building { get; private set; } = null!;
    public bool initialized { get; private set; }

    /// <summary>Whether it was inactive in the scene. It is then never shown.</summary>
    public bool disabled { get; private set; }

    /// <summary>Whether its group is shown.</summary>
    public bool on { get; private set; }

    /// <summary>Whether the element has anything to offer now.</summary>
    public bool active { get; private set; } = true;
    public bool hidden { get; private set; }

    public void SetBuilding(Building building) => this.building = building;

    public virtual void Init()
    {
        _pictures =
        [
            .. Object.GetAllBelow<PictureRenderer>(includeInactive: true).Select(static picture => ((IColored)picture, picture.Color.A)),
            .. Object.GetAllBelow<WorldText>(includeInactive: true).Select(static text => ((IColored)text, 1f)),
        ];
        (initialized, disabled) = (true, !Object.Active);
    }

    /// <summary>Whether it starts to appear.</summary>
    public virtual bool TurnOn(bool permanent)
    {
        if (disabled) return false;
        on = true;
        return Show(permanent);
    }

    /// <summary>Whether it starts to disappear.</summary>
    public virtual bool TurnOff(bool permanent)
    {
        if (disabled) return false;
        on = false;
        return Hide(permanent);
    }

    public virtual bool Show(bool permanent)
    {
        if (!hidden || disabled) return false;
        onShowRequest?.Invoke();
        if (!on || !active) return false;
        onStartedToShow?.Invoke();
        hidden = false;
        Object.SetActive(true);
        clickHandleCollider?.Enabled = true;
        Fade(1, permanent);
        return true;
    }

    public virtual bool Hide(bool permanent)
    {
        // Ends a fade-out that is still running.
        if (hidden && permanent) _fade?.Complete();
        if (hidden || disabled) return false;
        onStartedToHide?.Invoke();
        hidden = true;
        clickHandleCollider?.Enabled = false;
        Fade(0, permanent);
        return true;
    }

    public void Activate() => SetActive(true);
    public void Deactivate() => SetActive(false);

    public void displayData(object? data, string displayID) => FindDisplay(displayID)?.displayData(data);

    public void switchDataDisplay(string displayID, bool enabled)
    {
        if (FindDisplay(displayID) is not { } display) return;
        if (enabled) display.TurnOn();
        else display.TurnOff();
    }

    /// <summary>Shows that a click was refused.</summary>
    public void ShakeUI()
    {
        _shake?.Complete();
        _shake = Transform.PunchPosition(new(0.15f), 0.25f, vibrato: 50);
    }

    /// <summary>Shows the element only while it is useful.</summary>
    protected void ShowIf(bool isOfUse)
    {
        SetActive(isOfUse);
        if (active) Show(permanent: false);
        else Hide(permanent: false);
    }

    protected void SetActive(bool value)
    {
        if (!disabled) active = value;
    }

    DataDisplay? FindDisplay(string id) => Array.Find(displays, display => display.id == id);

    // A new fade stops the previous one, so that only the last one reports its end.
    void Fade(float to, bool permanent)
    {
        _fade?.Kill();
        if (permanent)
        {
            SetVisibility(to);
            EndFade();
        }
        else _fade = World.Tweens.To(this, () => _visibility, SetVisibility, to, fadeTime).Unscaled().OnComplete(EndFade);
    }

    void SetVisibility(float value)
    {
        _visibility = value;
        foreach (var (picture, alpha) in _pictures) picture.Color = picture.Color.WithAlpha(alpha * value);
    }

    void EndFade()
    {
        onAppearStateChangedAnimEnds?.Invoke(!hidden);
        if (hidden) Object.SetActive(false);
    }
}
