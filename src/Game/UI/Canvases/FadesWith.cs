namespace Fenholt.UI;

/// <summary>Copies the alpha of another canvas, and is invisible while certain windows are open. Its components keep running.</summary>
public sealed class FadesWith : Component
{
    public SceneObject? canvas;

    /// <summary>Windows that open on top of this element and would be hard to read with it.</summary>
    public List<SceneObject> windows = [];

    CanvasGroup _self = null!;

    protected override void OnCreated() => _self = Require<CanvasGroup>();
    protected override void OnFrame() =>
        _self.Alpha = canvas is { ActiveInHierarchy: false } || windows.Exists(static window => window.ActiveInHierarchy)
            ? 0
            : canvas?.Get<CanvasGroup>()?.Alpha ?? 1;
}
