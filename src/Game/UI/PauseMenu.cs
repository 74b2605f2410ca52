namespace Fenholt.UI;

/// <summary>The menu that stops the game. Other windows may lie over its main one.</summary>
public class PauseMenu : Component
{
    public bool isOpen;

    public bool MenuWindowActive => isOpen;
}
