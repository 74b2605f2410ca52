/*
 * Sends each level event twice: first through FacebookLogger, which builds the event name from the
 * ids, then through AnalyticsEvents, which passes the ids as parameters. The text in msg goes only
 * to the first. Both keep their receiver in a static property, and an event sent while that is
 * null is dropped without an error.
 */
namespace Fenholt.Services;

/// <summary>Reports the start and the end of a level to both analytics services.</summary>
public static class AnalyticLogService
{
    public static void SendLevelStartedLog(int setID, int levelID, string msg)
    {
        FacebookLogger.LevelStarted(setID, levelID, msg);
        AnalyticsEvents.LevelStarted(setID, levelID);
    }

    public static void SendLevelPassedLog(int setID, int levelID, string msg)
    {
        FacebookLogger.LevelPassed(setID, levelID, msg);
        AnalyticsEvents.LevelPassed(setID, levelID);
    }

    public static void SendLevelLostLog(int setID, int levelID, string msg)
    {
        FacebookLogger.LevelLost(setID, levelID, msg);
        AnalyticsEvents.LevelLost(setID, levelID);
    }
}

public static class FacebookLogger
{
    /// <summary>Null until it is initialised.</summary>
    public static ISocialSdk? Sdk { get; set; }

    public static void LevelStarted(int setID, int levelID, string msg) => Send("started", setID, levelID, msg);
    public static void LevelPassed(int setID, int levelID, string msg) => Send("passed", setID, levelID, msg);
    public static void LevelLost(int setID, int levelID, string msg) => Send("lost", setID, levelID, msg);

    static void Send(string what, int setID, int levelID, string msg)
    {
        // Set 2, level 5 and "started" give the event Set_2_Level_5_started with the keys set_2
        // and level_5, both holding msg. The prefixes keep the keys apart even if the two ids are
        // equal.
        var parameters = new Dictionary<string, object?> { [$"set_{setID}"] = msg, [$"level_{levelID}"] = msg };
        Sdk?.LogAppEvent($"Set_{setID}_Level_{levelID}_{what}", null, parameters);
        EngineHelper.ColorLog("Facebook log completed");
    }
}
