using System.Globalization;

namespace Fenholt.Services;

public static class AnalyticLogService
{
    public static void SendLevelPassedLog(int setID, int levelID, string msg)
    {
        var name = string.Create(CultureInfo.InvariantCulture, $"Set_{setID}_Level_{levelID}_passed");
        AnalyticsEvents.Service?.Record(name, ($"set_{setID}", msg), ($"level_{levelID}", msg));
    }
}
