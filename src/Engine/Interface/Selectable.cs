using System.Numerics;

namespace Fenholt.Engine;

/// <summary>A control that can be pressed or selected, and looks accordingly.</summary>
public abstract class Selectable : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp
{
    static readonly string[] s_looks = ["normal", "hover", "pressed", "disabled"];

    /// <summary>How far the content of a pressed control moves down.</summary>
    const float PressDepth = 8;

    readonly Sprite?[] _sprites = new Sprite?[s_looks.Length];
    bool _isUnderPointer, _isPressed, _isSunk, _isLit;
    bool _interactable = true;

    /// <summary>A picture with the parts "normal", "hover", "pressed" and "disabled" for the image on the same object.</summary>
    public string Looks { get; init; } = "";

    /// <summary>Raised when the pointer or the selection reaches or leaves it.</summary>
    public readonly SceneEvent<bool> onHighlight = [];

    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable == value) return;
            _interactable = value;
            if (Object?.Scene is not null) ShowState();
        }
    }

    /// <summary>Whether neither it nor a group around it is disabled.</summary>
    public bool IsUsable => Interactable && CanvasGroup.AllowsUse(Transform);

    /// <summary>The outermost canvas around it.</summary>
    internal Canvas? Window => Object.GetAbove<Canvas>()?.Root;

    /// <summary>Whether its canvas is enabled. If not, the control itself may still be active.</summary>
    internal bool IsShown => Window?.Enabled ?? true;

    public bool IsSelected => World.Interface.Selection.Now == this;

    internal Vector2 Middle
    {
        get
        {
            var middle = Object.Get<UIRect>()?.Rect.Center ?? default;
            var place = Transform.PointToWorld(new Vector3(middle, 0));
            return new Vector2(place.X, place.Y);
        }
    }

    /// <summary>The area that it covers, in the same coordinates as <see cref="Middle"/>.</summary>
    internal Rect Area
    {
        get
        {
            if (Object.Get<UIRect>() is not { } place) return Rect.Around(Middle, Vector2.Zero);
            var (one, other) = (
                Transform.PointToWorld(new Vector3(place.Rect.Min, 0)).AsVector2(),
                Transform.PointToWorld(new Vector3(place.Rect.Max, 0)).AsVector2());
            return Rect.Between(Vector2.Min(one, other), Vector2.Max(one, other));
        }
    }

    /// <summary>Whether it stands in the world instead of on the screen.</summary>
    internal bool IsInWorld => Window?.InWorld ?? true;

    /// <summary>Selects it for keys and gamepad.</summary>
    public void Select() => World.Interface.Selection.Now = this;

    /// <summary>Whether key and gamepad can press it, too.</summary>
    internal virtual bool IsPressable => true;
    internal virtual void Submit() { }

    /// <summary>Changes its value by a step in this direction, as a slider does. False lets the selection move on.</summary>
    internal virtual bool Change(Vector2 way) => false;

    internal override void JoinSystem(World world)
    {
        world.Interface.Selection.Add(this);
        if (Looks.Length > 0 && _sprites[0] is null && world.Drawing.Art is { } art)
            for (var i = 0; i < s_looks.Length; i++)
                _sprites[i] = art.File(Looks).Find(s_looks[i])?.Sprite;
        ShowState();
    }

    internal override void LeaveSystem(World world)
    {
        world.Interface.Selection.Remove(this);
        (_isUnderPointer, _isPressed) = (false, false);
        if (!IsDestroyed) ShowState();
    }

    internal void ShowState()
    {
        var isLit = IsUsable && (_isUnderPointer || IsSelected && World.Input.LastDevice != "Mouse");
        var look = !IsUsable ? 3 : _isPressed && isLit ? 2 : isLit ? 1 : 0;
        if ((_sprites[look] ?? _sprites[0]) is { } sprite && Object.Get<Image>() is { } image) image.Sprite = sprite;
        Sink(look == 2 && _sprites[2] is not null);
        if (isLit == _isLit) return;
        _isLit = isLit;
        onHighlight.InvokeEach(isLit);
    }

    void Sink(bool sinks)
    {
        if (sinks == _isSunk) return;
        _isSunk = sinks;
        var way = new Vector3(0, sinks ? -PressDepth : PressDepth, 0);
        foreach (var child in Transform.Children) child.LocalPosition += way;
    }

    void IPointerEnter.OnPointerEnter(PointerEvent pointer) => Show(ref _isUnderPointer, true);
    void IPointerExit.OnPointerExit(PointerEvent pointer) => Show(ref _isUnderPointer, false);
    public virtual void OnPointerDown(PointerEvent pointer) => Show(ref _isPressed, true);
    void IPointerUp.OnPointerUp(PointerEvent pointer) => Show(ref _isPressed, false);

    void Show(ref bool state, bool value)
    {
        state = value;
        ShowState();
    }
}

public sealed class Button : Selectable, IPointerClick
{
    /// <summary>Code may raise it even while the button is disabled.</summary>
    public readonly SceneEvent onClick = [];

    /// <summary>Whether the key for leaving a window presses it, too. It does not while another window covers the button.</summary>
    public bool Leaves { get; init; }

    public void OnPointerClick(PointerEvent pointer) => Submit();

    internal override void Submit()
    {
        if (IsUsable) onClick.Invoke();
    }
}

public sealed class Toggle : Selectable, IPointerClick
{
    bool _isTelling = true;

    public readonly SceneEvent<bool> onValueChanged = [];

    /// <summary>Visible while the toggle is on.</summary>
    public SceneObject? Mark { get; init; }

    public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Mark?.SetActive(value);
            if (_isTelling && Object?.Scene is not null) onValueChanged.Invoke(value);
        }
    } = true;

    /// <summary>Sets the state without raising <see cref="onValueChanged"/>.</summary>
    public void Show(bool isOn)
    {
        _isTelling = false;
        IsOn = isOn;
        _isTelling = true;
    }

    public void OnPointerClick(PointerEvent pointer) => Submit();

    internal override void Submit()
    {
        if (IsUsable) IsOn = !IsOn;
    }
}
