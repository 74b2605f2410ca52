/*
 * Translates between a bundle's name and version and its file name in the cache. FileNameOf builds
 * the name and Parse takes it apart, so both must keep to the same format.
 */
using System.Globalization;

namespace Fenholt.Startup;

/// <summary>A bundle file on this device: "map_3.bundle" is version 3 of the map.</summary>
public sealed record CachedBundle(string bundleName, int fileVersion, string filePath)
{
    public const string Extension = "bundle";

    public static string FileNameOf(string bundleName, int version) => string.Create(CultureInfo.InvariantCulture, $"{bundleName}_{version}.{Extension}");

    /// <returns>Null if the file name contains no version.</returns>
    public static CachedBundle? Parse(string filePath)
    {
        var fileName = Path.GetFileName(filePath);
        // The last piece is the version and the rest is the name, so "main_menu_12.bundle" gives
        // "main_menu" and 12. A bundle name may contain underscores, but no dots.
        var pieces = fileName.Split('.')[0].Split('_');
        if (pieces.Length < 2)
        {
            Log.Error($"File bundle \"{fileName}\" is not in the correct format and will not be loaded: {filePath}");
            return null;
        }
        // Stays 0 if the last piece is no number, so the file ranks below versions from 1 up.
        var version = 0;
        try { version = int.Parse(pieces[^1], CultureInfo.InvariantCulture); }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            Log.Error($"File bundle \"{fileName}\" version is in incorrect format. "
                + $"Last word should be version and numeric(int) type. Parsing error: {error.Message}");
        }
        return new(string.Join('_', pieces[..^1]), version, filePath);
    }
}
