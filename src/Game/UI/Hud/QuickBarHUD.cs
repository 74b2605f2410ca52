namespace Fenholt.UI;

/// <summary>Three slots for items, each with its own key.</summary>
public sealed class QuickBarHUD : Component
{
    public QuickBarSlot[] barSlots = [];

    /// <summary>Provides the items.</summary>
    public required InGameQuickBar quickBar;

    /// <summary>Labels of the keys. They are hidden while the inventory is open, because it shows the slots itself.</summary>
    public Label[] texts = [];

    protected override void OnFirstRun()
    {
        InputEvents.OnButton1 += UseFirst;
        InputEvents.OnButton2 += UseSecond;
        InputEvents.OnButton3 += UseThird;
        InputEvents.OnInventoryOpen += HideText;
        InputEvents.OnInventoryClose += ShowText;
        InputEvents.OnMenuOpen += ShowText;
    }

    protected override void OnDestroyed()
    {
        InputEvents.OnButton1 -= UseFirst;
        InputEvents.OnButton2 -= UseSecond;
        InputEvents.OnButton3 -= UseThird;
        InputEvents.OnInventoryOpen -= HideText;
        InputEvents.OnInventoryClose -= ShowText;
        InputEvents.OnMenuOpen -= ShowText;
    }

    public void RefreshQuickBar() => quickBar.UpdateQuickBar();

    public void HideText() => SetTexts(false);
    public void ShowText() => SetTexts(true);

    void UseFirst() => barSlots[0].UseItem();
    void UseSecond() => barSlots[1].UseItem();
    void UseThird() => barSlots[2].UseItem();

    void SetTexts(bool isShown)
    {
        foreach (var text in texts) text.Transform.Parent!.Object.SetActive(isShown);
        RefreshQuickBar();
    }
}
