namespace Fenholt.Units;

/// <summary>What the player has just done. The end of the hero's scene removes all listeners.</summary>
public static class InputEvents
{
    public static Action? OnRecruit { get; set; }
    public static Action? OnRelease { get; set; }
    public static Action? OnAttack { get; set; }
    public static Action? OnAltAttack { get; set; }
    public static Action? OnInventoryOpen { get; set; }
    public static Action? OnInventoryClose { get; set; }
    public static Action? OnInventoryUse { get; set; }
    public static Action? OnMenuOpen { get; set; }
    public static Action? OnMenuClose { get; set; }

    /// <summary>The Enter key, which turns the pages of a dialogue.</summary>
    public static Action? OnConfirm { get; set; }

    /// <summary>Listeners take the use key before the objects around the hero, which <see cref="UseKey"/> serves.</summary>
    public static Action? OnUse { get; set; }

    /// <summary>The use key, when no object near the hero needs it.</summary>
    public static Action? OnSpareUse { get; set; }
    public static Action? OnStartHold { get; set; }

    /// <summary>Triggers what the panel at the lower edge of the screen offers.</summary>
    public static Action? OnPanelAction { get; set; }
    public static Action? OnButton1 { get; set; }
    public static Action? OnButton2 { get; set; }
    public static Action? OnButton3 { get; set; }
    public static Action? OnSlideLeft { get; set; }
    public static Action? OnSlideRight { get; set; }
    public static bool HoldInteract { get; set; }

    public static void Reset()
    {
        OnRecruit = OnRelease = OnAttack = OnAltAttack = null;
        OnInventoryOpen = OnInventoryClose = OnInventoryUse = OnMenuOpen = OnMenuClose = null;
        OnConfirm = OnUse = OnSpareUse = OnStartHold = OnPanelAction = OnButton1 = OnButton2 = OnButton3 = OnSlideLeft = OnSlideRight = null;
        HoldInteract = false;
        UseKey.Reset();
    }
}
