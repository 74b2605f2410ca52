/*
 * Turns pointer positions and direction input into a number between two ends. Both paths assign
 * Value, which clamps, moves the knob and fill through ShowValue, and then tells listeners. An
 * assignment that leaves the value unchanged stops before that, so OnCreated calls ShowValue
 * itself to draw the starting state.
 */
using System.Numerics;

namespace Fenholt.Engine;

/// <summary>A value between two ends, set by dragging along the element or by keys.</summary>
public sealed class Slider : Selectable, IPointerDrag
{
    const int KeySteps = 20;

    float _value;

    public readonly SceneEvent<float> onValueChanged = [];

    public float Min { get; init; }
    public float Max { get; init; } = 1;
    public bool WholeNumbers { get; init; }

    /// <summary>Moves along the element with the value.</summary>
    public UIRect? Knob { get; init; }

    /// <summary>Filled up to the value.</summary>
    public Image? Fill { get; init; }

    /// <summary>
    /// Set Min and Max first in an initializer: while Max is still 1, a value of 5 is clamped to 1.
    /// </summary>
    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(WholeNumbers ? MathF.Round(value) : value, Min, Max);
            if (value == _value) return;
            _value = value;
            ShowValue();
            // Without a scene, as in an initializer, the value changes silently.
            if (Object?.Scene is not null) onValueChanged.Invoke(value);
        }
    }

    protected override void OnCreated() => ShowValue();

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        OnDrag(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!IsUsable || Object.Get<UIRect>() is not { } area) return;
        var at = Transform.PointToLocal(new Vector3(pointer.Point, 0)).X;
        // Left is negative for a centred pivot: at width 200, a local x of 50 gives (50 + 100) /
        // 200 = 0.75.
        Value = Min + (Max - Min) * (at - area.Rect.Left) / area.Width;
    }

    internal override bool IsPressable => false;

    internal override bool Change(Vector2 way)
    {
        var pose = Transform.ToWorld;
        var along = Vector2.Dot(way, Vector2.Normalize(new(pose.M11, pose.M12)));
        // Keys across the slider move the selection to its neighbours.
        if (MathF.Abs(along) < 0.5f) return false;
        // Whole steps are at least 1: a range of 100 moves by 5, one of 10 by 1.
        Value += MathF.Sign(along) * (WholeNumbers ? MathF.Max(1, MathF.Round((Max - Min) / KeySteps)) : (Max - Min) / KeySteps);
        return true;
    }

    void ShowValue()
    {
        var share = (_value - Min) / (Max - Min);
        if (Fill is not null) Fill.FillAmount = share;
        if (Knob is null) return;
        Knob.AnchorMin = Knob.AnchorMin with { X = share };
        Knob.AnchorMax = Knob.AnchorMax with { X = share };
    }
}
