namespace Fenholt.Practice;

/// <summary>Restarts the day on the practice field.</summary>
public sealed class MainSceneRestartButton : Component
{
    public void RestartMainScene()
    {
        World.Time.ReleaseSceneHolds();
        LevelingManager.RestartLevel(World);
    }
}
