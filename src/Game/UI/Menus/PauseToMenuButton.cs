namespace Fenholt.UI;

/// <summary>Leads from anywhere to a main menu.</summary>
public sealed class PauseToMenuButton : Component
{
    /// <summary>Its number.</summary>
    public int mainMenu;

    /// <summary>Saves a day that is left in its middle.</summary>
    public ReturnToMetaModule? returnToMeta;

    public void OnClick()
    {
        returnToMeta?.SaveAndStop(byUserIntent: true);
        LoadingUtility.ChangeTo(World, mainMenu);
    }
}
