namespace Fenholt.UI;

/// <summary>The day begins again with its morning.</summary>
public sealed class MainSceneRestartButton : Component
{
    public void RestartMainScene()
    {
        World.Scenes.Active.Find<LevelProgressStateHandler>()?.BeginDayAgain();
        LevelingManager.RestartLevel(World);
    }
}
