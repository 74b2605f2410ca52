using System.Numerics;

namespace Fenholt.Engine;

/// <summary>Scrolls content that is taller than its element, by wheel, drag or code.</summary>
public sealed class ScrollView : Component, IPointerScroll, IPointerDrag
{
    /// <summary>Units per notch of the wheel.</summary>
    const float WheelStep = 90;

    /// <summary>The fraction of its speed that remains after a second of sliding.</summary>
    const float Slide = 0.05f;

    /// <summary>The same during a drag, so that content does not slide on if the pointer held it still before the release.</summary>
    const float Hold = 1e-6f;

    float _speed;
    bool _isDragged;

    public readonly SceneEvent<float> onValueChanged = [];

    /// <summary>Must be anchored to the upper side of this element.</summary>
    public required UIRect Content { get; init; }

    /// <summary>1 is the top.</summary>
    public float NormalizedPosition
    {
        get => Hidden <= 0 ? 1 : Math.Clamp(1 - Offset / Hidden, 0, 1);
        set => MoveTo((1 - Math.Clamp(value, 0, 1)) * MathF.Max(Hidden, 0));
    }

    /// <summary>The height that does not fit into the view.</summary>
    public float Hidden => Content.Height - (Object.Get<UIRect>()?.Height ?? 0);

    float Offset => Content.AnchoredPosition.Y;

    public void OnPointerScroll(PointerEvent pointer) => Shift(-pointer.Wheel * WheelStep);
    public void OnDragBegin(PointerEvent pointer) => _isDragged = true;
    public void OnDragEnd(PointerEvent pointer) => _isDragged = false;

    public void OnDrag(PointerEvent pointer)
    {
        var way = pointer.Move.Y / Transform.Scale.Y;
        if (World.Time.UnscaledDelta > 0) _speed = way / World.Time.UnscaledDelta;
        Shift(way);
    }

    protected override void OnFrame()
    {
        if (_speed == 0) return;
        var seconds = World.Time.UnscaledDelta;
        if (!_isDragged) Shift(_speed * seconds);
        _speed *= MathF.Pow(_isDragged ? Hold : Slide, seconds);
        if (MathF.Abs(_speed) < 10) _speed = 0;
    }

    void Shift(float way) => MoveTo(Math.Clamp(Offset + way, 0, MathF.Max(Hidden, 0)));

    void MoveTo(float offset)
    {
        if (offset == Offset) return;
        Content.AnchoredPosition = Content.AnchoredPosition with { Y = offset };
        onValueChanged.Invoke(NormalizedPosition);
    }
}
