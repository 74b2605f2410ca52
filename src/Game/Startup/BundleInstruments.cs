using System.Globalization;

namespace Fenholt.Startup;

/// <summary>Reads version texts.</summary>
public static class BundleInstruments
{
    /// <summary>"beta v.0.1.5" gives "0.1.5".</summary>
    public static string? getPureVersionCodeFromAppversion(string appVersion) =>
        appVersion.Split(' ') is { Length: <= 2 } pieces ? pieces[^1][2..] : null;

    /// <summary>The folder with the bundles of a version such as "0.1.5", both in the cloud and beside the program.</summary>
    public static string getPackRemoteNameByGameVersion(string gameVersion) => $"ver {gameVersion} bundles pack";

    public static string getPackNameByAppversion(string appVersion) =>
        getPackRemoteNameByGameVersion(getPureVersionCodeFromAppversion(appVersion) ?? "");

    /// <summary>"1.2.3" gives 10203. A later version has a higher number.</summary>
    public static int appVersionStringToNum(string version) =>
        version.Split('.').Aggregate(0, (number, piece) => number * 100 + int.Parse(piece, CultureInfo.InvariantCulture));

    /// <returns>False if the text is not a version.</returns>
    public static bool IsLater(string? appVersion, string than)
    {
        try { return appVersion is not null && NumberOf(appVersion) > NumberOf(than); }
        catch (Exception error) when (error is FormatException or OverflowException or ArgumentOutOfRangeException) { return false; }

        static int NumberOf(string version) => appVersionStringToNum(getPureVersionCodeFromAppversion(version) ?? "");
    }
}
