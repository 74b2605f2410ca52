namespace Fenholt.UI;

/// <summary>The panel with a building's further actions, which slides up from below the screen.</summary>
public sealed class BottomPanelController : Component
{
    const float Below = -625, WayDown = 200;

    public UIRect? choosePanel;
    public SceneObject? canvas;
    public float appearTime = 0.3f;
    public float yPos = -445;

    protected override void OnCreated()
    {
        if (choosePanel is not null) choosePanel.AnchoredPosition = new Vector2(0, Below);
    }

    public void ActivateBottomPanel()
    {
        if (choosePanel is null) return;
        World.Tweens.Kill(choosePanel);
        canvas?.SetActive(true);
        choosePanel.AnchoredYTo(yPos, appearTime).Eased(Ease.OutSine);
    }

    public void DeactivateBottomPanel()
    {
        if (choosePanel is null) return;
        World.Tweens.Kill(choosePanel);
        choosePanel.AnchoredYTo(yPos - WayDown, appearTime).OnComplete(() => canvas?.SetActive(false));
    }
}
