namespace Fenholt.UI;

/// <summary>The panel with a building's further actions. It slides up from below the screen.</summary>
public sealed class BottomPanelController : Component
{
    const float Below = -680, WayDown = 260;

    public UIRect? choosePanel;
    public SceneObject? canvas;
    public float appearTime = 0.3f;
    public float yPos = -445;

    readonly HashSet<Component> _wanted = [];

    protected override void OnCreated()
    {
        if (choosePanel is not null) choosePanel.AnchoredPosition = new Vector2(0, Below);
    }

    /// <summary>For a panel with several owners. It is hidden when none of them needs it.</summary>
    public void Want(Component owner, bool isWanted)
    {
        var before = _wanted.Count;
        if (isWanted) _wanted.Add(owner);
        else _wanted.Remove(owner);
        if (before == 0 && isWanted) ActivateBottomPanel();
        else if (before > 0 && _wanted.Count == 0) DeactivateBottomPanel();
    }

    public void ActivateBottomPanel()
    {
        if (choosePanel is null) return;
        World.Tweens.Kill(choosePanel);
        canvas?.SetActive(true);
        RectMove.DOSingleMoveY(choosePanel, appearTime, yPos, Ease.OutSine);
    }

    public void DeactivateBottomPanel()
    {
        if (choosePanel is null) return;
        World.Tweens.Kill(choosePanel);
        choosePanel.AnchoredYTo(yPos - WayDown, appearTime).OnComplete(() => canvas?.SetActive(false));
    }
}
