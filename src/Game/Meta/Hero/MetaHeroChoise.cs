/*
 * Pairs each tab button with the panel at the same index and keeps one pair chosen. A click runs
 * SetState, which shows the clicked pair and puts back the one chosen before. A disabled button
 * marks the chosen tab, so no separate field is needed for it.
 */
namespace Fenholt.Meta;

/// <summary>The tabs of the hero's screen. The selected one is moved forwards and cannot be pressed again.</summary>
public sealed class MetaHeroChoise : Component
{
    const float Push = 75, Seconds = 0.2f;

    /// <summary>Both lists have the same order.</summary>
    public List<Button> buttonList = [];
    public List<SceneObject> variantList = [];
    public string activeSprite = "", deactiveSprite = "";

    Vector2 _defaultPosition;

    public void SetState(Button clickedButton)
    {
        // The button has to be in buttonList; otherwise the index is -1 and the lookup throws.
        SetActiveButton(clickedButton, variantList[buttonList.IndexOf(clickedButton)]);
        for (var i = 0; i < buttonList.Count; i++)
            if (buttonList[i] != clickedButton && !buttonList[i].Interactable)
                SetDeactiveButton(buttonList[i], variantList[i]);
    }

    public void SetActiveButton(Button button, SceneObject panel) => Show(button, panel, chosen: true);
    public void SetDeactiveButton(Button button, SceneObject panel) => Show(button, panel, chosen: false);

    protected override void OnFirstRun()
    {
        // Read before the first click below, which starts to move this very button.
        _defaultPosition = buttonList[0].Object.Require<UIRect>().AnchoredPosition;
        foreach (var button in buttonList) button.onClick.AddListener(() => SetState(button));
        // Chooses the first tab through the listener that was added just above.
        buttonList[0].onClick.Invoke();
    }

    void Show(Button button, SceneObject panel, bool chosen)
    {
        // Measured from the first button's resting place, not from the current one, so pushes do
        // not add up: with a start of 100 the chosen tab goes to 175 and back to 100. The buttons
        // thus share one resting X.
        button.Object.Require<UIRect>().AnchoredXTo(_defaultPosition.X + (chosen ? Push : 0), Seconds);
        panel.SetActive(chosen);
        button.Object.Require<Image>().Picture = chosen ? activeSprite : deactiveSprite;
        button.Interactable = !chosen;
    }
}
