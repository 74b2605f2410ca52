namespace Fenholt.UI;

/// <summary>The menu that pauses the game. Other windows may replace it for a while.</summary>
public class PauseMenu : Component
{
    public Selectable[] buttons = [];

    /// <summary>The frame around the buttons.</summary>
    public SceneObject? window;
    public bool isOpen;

    public bool MenuWindowActive => buttons is [var first, ..] ? first.Object.ActiveInHierarchy : isOpen;

    protected override void OnEnabled()
    {
        InputEvents.OnMenuOpen += OpenMenu;
        InputEvents.OnMenuClose += CloseMenu;
    }

    protected override void OnDisabled()
    {
        InputEvents.OnMenuOpen -= OpenMenu;
        InputEvents.OnMenuClose -= CloseMenu;
    }

    public void OpenMenu()
    {
        Show(true);
        isOpen = true;
        World.Time.Hold(this);
    }

    public void CloseMenu()
    {
        if (!MenuWindowActive) return;
        Show(false);
        isOpen = false;
        World.Time.Release(this);
    }

    public void SwitchMenu()
    {
        if (isOpen) CloseMenu();
        else OpenMenu();
    }

    /// <summary>Hides the menu for another window. The game stays paused.</summary>
    public void Show(bool isShown)
    {
        foreach (var button in buttons) button.Object.SetActive(isShown);
        window?.SetActive(isShown);
    }
}
