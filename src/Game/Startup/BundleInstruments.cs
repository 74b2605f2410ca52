using System.Globalization;

namespace Fenholt.Startup;

/// <summary>Reads the version texts of the game.</summary>
public static class BundleInstruments
{
    /// <summary>"beta v.0.1.5" is "0.1.5".</summary>
    public static string? getPureVersionCodeFromAppversion(string appVersion) =>
        appVersion.Split(' ') is { Length: <= 2 } pieces ? pieces[^1][2..] : null;

    /// <summary>The folder in the cloud and beside the program that has the bundles of "0.1.5".</summary>
    public static string getPackRemoteNameByGameVersion(string gameVersion) => $"ver {gameVersion} bundles pack";

    public static string getPackNameByAppversion(string appVersion) =>
        getPackRemoteNameByGameVersion(getPureVersionCodeFromAppversion(appVersion) ?? "");

    /// <summary>"1.2.3" is 10203, so that a later version has the larger number.</summary>
    public static int appVersionStringToNum(string version) =>
        version.Split('.').Aggregate(0, (number, piece) => number * 100 + int.Parse(piece, CultureInfo.InvariantCulture));

    /// <returns>False for what tells no version.</returns>
    public static bool IsLater(string? appVersion, string than)
    {
        try { return appVersion is not null && NumberOf(appVersion) > NumberOf(than); }
        catch (Exception error) when (error is FormatException or OverflowException or ArgumentOutOfRangeException) { return false; }

        static int NumberOf(string version) => appVersionStringToNum(getPureVersionCodeFromAppversion(version) ?? "");
    }
}
