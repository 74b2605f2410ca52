using static System.Environment;

namespace Fenholt.Desktop;

/// <summary>The standard folders of each system for the data of a program.</summary>
static class UserFolders
{
    /// <summary>Saves and preferences.</summary>
    public static string Data => Path.Combine(Home(SpecialFolder.LocalApplicationData), Name);

    /// <summary>For files that the game can create again.</summary>
    public static string Cache =>
        OperatingSystem.IsWindows() ? Path.Combine(Data, "Cache")
        : OperatingSystem.IsMacOS() ? Path.Combine(Home(SpecialFolder.UserProfile), "Library", "Caches", Name)
        : GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } cache ? Path.Combine(cache, Name)
        : Path.Combine(Home(SpecialFolder.UserProfile), ".cache", Name);

    static string Name => OperatingSystem.IsLinux() ? "fenholt" : "Fenholt";

    /// <summary>Accounts of system services may have no home folder.</summary>
    static string Home(SpecialFolder folder) =>
        GetFolderPath(folder, SpecialFolderOption.DoNotVerify) is { Length: > 0 } path ? path : Path.GetTempPath();
}
