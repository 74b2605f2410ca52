namespace Fenholt.Practice;

/// <summary>Leads from the pause menu of the practice field back to its main menu.</summary>
public sealed class PauseToMenuButton : Component
{
    const int _MAIN_MENU_SCENE_ID = 0;

    public void OnClick()
    {
        World.Time.ReleaseSceneHolds();
        LoadingUtility.ChangeTo(World, _MAIN_MENU_SCENE_ID);
    }
}
