/*
 * Picks a fixed vertical scale whenever it is enabled: a canvas of 1149 gets 104, one of 1150 gets
 * 119.
 */
namespace Fenholt.Meta;

/// <summary>Makes an element taller on high canvases.</summary>
public sealed class AdaptiveScaleByCanvasHeight : Component
{
    const float Low = 104, High = 119, HighFrom = 1150;

    public required UIRect _canvasTransform;

    protected override void OnEnabled() =>
        Transform.LocalScale = Transform.LocalScale with { Y = _canvasTransform.Height < HighFrom ? Low : High };
}
