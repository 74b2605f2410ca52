/*
 * Reports a restart, begins a new play session and loads the active scene again.
 */
namespace Fenholt.Practice;

public static class LevelingManager
{
    /// <summary>Restarts the current scene as a new session.</summary>
    public static void RestartLevel(World world)
    {
        // A failure in analytics is logged and goes no further, so the restart still happens.
        try { AnalyticsEvents.RestartGame(); }
        catch (Exception error) { Log.Error($"Not critical: {error.Message}"); }

        if (world.Scenes.Find<PlayTimeManager>() is { } playTime) playTime.StartSession();
        else Log.Error("Not critical: Can't find PlayTimeManager on scene!");
        // Pages have no number.
        var scene = world.Scenes.Active.Name;
        // Zero is a valid number; a negative one means loading by name.
        if (LoadingUtility.NumberOf(world, scene) is >= 0 and var number) LoadingUtility.ChangeTo(world, number);
        else world.Scenes.Load(scene);
    }
}
