namespace Fenholt.UI;

/// <summary>Is seen as much as another canvas, and goes on working while that one is switched off.</summary>
public sealed class FadesWith : Component
{
    public required SceneObject canvas;

    /// <summary>Opens over it, and would be read with it.</summary>
    public SceneObject? window;

    CanvasGroup _self = null!;

    protected override void OnCreated() => _self = Require<CanvasGroup>();
    protected override void OnFrame() =>
        _self.Alpha = canvas.ActiveInHierarchy && window is not { ActiveInHierarchy: true } ? canvas.Get<CanvasGroup>()?.Alpha ?? 1 : 0;
}
