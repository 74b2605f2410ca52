namespace Fenholt.UI;

/// <summary>Is seen as much as another canvas, and not beside certain windows. It goes on working while it cannot be seen.</summary>
public sealed class FadesWith : Component
{
    public SceneObject? canvas;

    /// <summary>They open over it, and would be read with it.</summary>
    public List<SceneObject> windows = [];

    CanvasGroup _self = null!;

    protected override void OnCreated() => _self = Require<CanvasGroup>();
    protected override void OnFrame() =>
        _self.Alpha = canvas is { ActiveInHierarchy: false } || windows.Exists(static window => window.ActiveInHierarchy)
            ? 0
            : canvas?.Get<CanvasGroup>()?.Alpha ?? 1;
}
