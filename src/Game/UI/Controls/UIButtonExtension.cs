/*
 * Switches a whole array of menu buttons; Init must have run on each, because it stores the Button
 * used here.
 */
namespace Fenholt.UI;

public static class UIButtonExtension
{
    public static void DisableButtons(this UIButton[] buttons)
    {
        foreach (var button in buttons) button.Disable();
    }

    public static void EnableButtons(this UIButton[] buttons)
    {
        foreach (var button in buttons) button.Enable();
    }
}
