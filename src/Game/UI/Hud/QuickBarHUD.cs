namespace Fenholt.UI;

/// <summary>Three slots with things at hand, each with a key of its own.</summary>
public sealed class QuickBarHUD : Component
{
    public QuickBarSlot[] barSlots = [];

    /// <summary>Knows what the hero carries at hand.</summary>
    public required InGameQuickBar quickBar;

    /// <summary>On the pictures of their keys, which are hidden while the inventory shows the slots itself.</summary>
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
