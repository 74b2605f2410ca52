namespace Fenholt.Practice;

/// <summary>The day on the practice field begins again with its morning.</summary>
public sealed class MainSceneRestartButton : Component
{
    public void RestartMainScene()
    {
        World.Time.ReleaseSceneHolds();
        LevelingManager.RestartLevel(World);
    }
}
