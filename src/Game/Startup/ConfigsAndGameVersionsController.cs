using System.Globalization;
using Fenholt.Services;

namespace Fenholt.Startup;

/// <summary>Knows which balance data and which saves still fit the game.</summary>
public sealed class ConfigsAndGameVersionsController : Component
{
    const string ConfigVersionName = "config_version";

    /// <summary>Must lie above the remote one, or the saves of this release count as outdated.</summary>
    public string _localConfigVer = "0.02";

    Preferences _preferences = null!;
    ICloudPlatform _platform = null!;

    public string localConfigVersion
    {
        get
        {
            if (_preferences.GetString(ConfigVersionName) is { Length: > 0 } stored) return stored;
            UpdateConfigVersion(_localConfigVer);
            return _localConfigVer;
        }
    }

    [Inject]
    public void Construct(Preferences preferences, ICloudPlatform platform)
    {
        _preferences = preferences;
        _platform = platform;
    }

    public void UpdateConfigVersion(string newConfigVersion) => _preferences.SetString(ConfigVersionName, newConfigVersion);

    public bool isConfigVersionActual()
    {
        var remoteVersion = _platform.App?.RemoteConfig.GetValue(ConfigVersionName) ?? "";
        var (local, remote) = (ConfigVerStringToInt(localConfigVersion), ConfigVerStringToInt(remoteVersion));
        if (local < 0) Log.Info($"config localVersionNum parse failed. String value: \"{localConfigVersion}\"");
        else if (remote < 0) Log.Info($"config notActualVersionNum parse failed. String value: \"{remoteVersion}\"");
        else return remote < local;
        return false;
    }

    /// <summary>"1.05" is 105; -1 for anything else than two numbers.</summary>
    public static int ConfigVerStringToInt(string configVersion) =>
        configVersion.Split('.') is [var major, var minor] && TryParse(major, out var whole) && TryParse(minor, out var part) && part < 1000
            ? whole * 100 + part
            : -1;

    static bool TryParse(string text, out int number) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out number);
}
