namespace Fenholt.UI;

/// <summary>The panel in the middle of the final screen.</summary>
public sealed class GameOverCenterFormView : Component
{
    public required CanvasGroup _thisCanvasGroup;

    public void SetSize(float size) => Transform.LocalScale = new(size);
    public void SetAlpha(float alpha) => _thisCanvasGroup.Alpha = alpha;
}
