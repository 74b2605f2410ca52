namespace Fenholt.UI;

/// <summary>The menu that stops the game. Other windows may take its place for a while.</summary>
public class PauseMenu : Component
{
    public Selectable[] buttons = [];

    /// <summary>What stands around the buttons.</summary>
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

    /// <summary>Makes room for another window; the game still stands.</summary>
    public void Show(bool isShown)
    {
        foreach (var button in buttons) button.Object.SetActive(isShown);
        window?.SetActive(isShown);
    }
}
