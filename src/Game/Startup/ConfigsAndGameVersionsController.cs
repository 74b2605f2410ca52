/*
 * Runs two checks at start, both against values from the remote config. Initialize first compares
 * the game version and, if it is too old, waits forever behind a window whose button quits. It
 * then compares the config version stored in Preferences and, if the saves are outdated, waits
 * until the player agrees to delete them. After that it allows saving and listens for config
 * updates, which can lead to the same reset during play, followed by a restart.
 */
using System.Globalization;

namespace Fenholt.Startup;

/// <summary>Stops a game that is too old, and sets saves aside that no longer fit the balance data.</summary>
public sealed class ConfigsAndGameVersionsController : Component, IInitializable
{
    /// <summary>Must be higher than the remote version, or the saves of this release count as outdated.</summary>
    public string _localConfigVer = "0.02";

    public required SimpleInfoWindow localConfigVersionIsNotActualModal;
    public required SimpleInfoWindow gameVerIsNotActualModal;
    public bool checksConfigVersion = true;
    public bool checksGameVersion = true;

    UserDataAccessService _dataAccessService = null!;
    FirebaseRemoteConfigProvider _remoteConfigProvider = null!;
    Preferences _preferences = null!;
    AppHost _host = null!;

    public bool criticalService { get; init; }

    /// <summary>
    /// Built anew on each use, so it takes the save destination that is set at that moment.
    /// </summary>
    UserDataLocalSaverAndLoader Saves => new(_host.DataFolder, _dataAccessService.localSaveDestination);

    /// <summary>
    /// Reading it can write: if nothing is stored yet, _localConfigVer is stored and returned.
    /// </summary>
    public string localConfigVersion
    {
        get
        {
            if (_preferences.GetString(FirebaseRemoteConfigProvider.ConfigVersionName) is { Length: > 0 } stored) return stored;
            UpdateConfigVersion(_localConfigVer);
            return _localConfigVer;
        }
    }

    /// <summary>
    /// Supplies the services that the other methods use, so it must run before Initialize.
    /// </summary>
    [Inject]
    public void Construct(
        UserDataAccessService dataAccessService, FirebaseRemoteConfigProvider remoteConfigProvider, Preferences preferences, AppHost host)
    {
        _dataAccessService = dataAccessService;
        _remoteConfigProvider = remoteConfigProvider;
        _preferences = preferences;
        _host = host;
    }

    public void UpdateConfigVersion(string newConfigVersion) =>
        _preferences.SetString(FirebaseRemoteConfigProvider.ConfigVersionName, newConfigVersion);

    /// <summary>
    /// The local version must be strictly higher: local 1.06 against remote 1.05 is true, 1.05
    /// against 1.05 is false. An unreadable version on either side also gives false, which is why
    /// SavesAreOutdated checks the remote one again.
    /// </summary>
    public bool isConfigVersionActual()
    {
        var remoteVersion = _remoteConfigProvider.ConfigVersion;
        var (local, remote) = (ConfigVerStringToInt(localConfigVersion), ConfigVerStringToInt(remoteVersion));
        if (local < 0) Log.Info($"config localVersionNum parse failed. String value: \"{localConfigVersion}\"");
        else if (remote < 0) Log.Info($"config notActualVersionNum parse failed. String value: \"{remoteVersion}\"");
        else return remote < local;
        return false;
    }

    public async Task<OperationEndStatus> Initialize()
    {
        if (checksGameVersion && !IsGameSupported())
        {
            OpenOldGameVerModal();
            // This task is never completed, so the start goes no further and the window's button
            // is the way out.
            await new TaskCompletionSource().Task;
        }
        if (!checksConfigVersion) return OperationEndStatus.Success;

        // Read before a possible reset, because the reset replaces the stored version and the
        // message needs the old one.
        var (local, remote) = (localConfigVersion, _remoteConfigProvider.ConfigVersion);
        if (SavesAreOutdated())
        {
            Log.Info($"Local config version is not actual localV{local} <= remoteV{remote}");
            await AskToResetSave();
        }
        Log.Info($"Local config version is actual localV{localConfigVersion} > remoteV{remote}");
        _remoteConfigProvider.AddOnConfigEventListener(ConfigUpdatedInRuntime);
        // Comes after the reset, which prohibits saving, so that new progress can be stored again.
        _dataAccessService.saving.AllowDataSaving();
        return OperationEndStatus.Success;
    }

    /// <summary>"1.05" gives 105. Returns -1 for anything but two numbers.</summary>
    public static int ConfigVerStringToInt(string configVersion) =>
        configVersion.Split('.') is [var major, var minor] && TryParse(major, out var whole) && TryParse(minor, out var part) && part < 1000
            ? whole * 100 + part
            : -1;

    /// <summary>
    /// Reverses ConfigVerStringToInt: 106 gives "1.06" and 200 gives "2.00".
    /// </summary>
    public static string ConfigVerIntToString(int configVersion) =>
        string.Create(CultureInfo.InvariantCulture, $"{configVersion / 100}.{configVersion % 100:00}");

    bool IsGameSupported()
    {
        var current = BundleInstruments.getPureVersionCodeFromAppversion(_host.Version) ?? "";
        var unsupported = _remoteConfigProvider.AppVersion;
        try
        {
            // The remote value names the newest version that is no longer supported, so an equal
            // version counts as too old.
            var isActual = BundleInstruments.appVersionStringToNum(current) > BundleInstruments.appVersionStringToNum(unsupported);
            Log.Info($"Game version is {(isActual ? "actual" : "not actual")}: current \"{current}\" {(isActual ? ">" : "<=")} notSup \"{unsupported}\"");
            return isActual;
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            // A typing mistake in the remote value must not lock all players out.
            Log.Error($"Game versions \"{current}\" and \"{unsupported}\" cannot be compared: {error.Message}");
            return true;
        }
    }

    /// <summary>An unreadable remote version does not make saves outdated.</summary>
    bool SavesAreOutdated() => !isConfigVersionActual() && ConfigVerStringToInt(_remoteConfigProvider.ConfigVersion) >= 0;

    void OpenOldGameVerModal() => Open(gameVerIsNotActualModal, Phrase.Of("start.game-too-old"), () =>
    {
        Log.Info("Quitting game");
        _host.Quit();
    });

    Task AskToResetSave()
    {
        var answer = new TaskCompletionSource();
        Open(localConfigVersionIsNotActualModal, Phrase.Of("start.save-too-old"), () =>
        {
            // The reset comes before SetResult, so Initialize goes on with the old saves handled
            // and the new version stored.
            RemoveOldSaveAndSyncConfigVersion();
            localConfigVersionIsNotActualModal.CloseWindow();
            answer.SetResult();
        });
        return answer.Task;
    }

    void ConfigUpdatedInRuntime(object? sender, RemoteConfigUpdate eventArgs)
    {
        // Goes on only if this update touched the config version and made the saves outdated;
        // other updates leave the listener in place.
        if (!eventArgs.UpdatedKeys.Contains(FirebaseRemoteConfigProvider.ConfigVersionName) || !SavesAreOutdated()) return;
        // Unsubscribes first, so that further updates do not open the window again before the
        // restart.
        _remoteConfigProvider.RemoveOnConfigEventLiastener(ConfigUpdatedInRuntime);
        Open(localConfigVersionIsNotActualModal, Phrase.Of("start.update-during-play", ("name", Saves.NameAside)), () =>
        {
            RemoveOldSaveAndSyncConfigVersion();
            _host.Restart();
        });
    }

    void RemoveOldSaveAndSyncConfigVersion()
    {
        Saves.DeleteSavesOfAllPlayers();
        // Keeps the running game from writing its old data back after the deletion. At start,
        // Initialize allows saving again; during play, the restart follows.
        _dataAccessService.saving.ProhibitDataSaving();
        // One step above the remote version, because an equal one counts as outdated: remote
        // "1.05" gives 105, then 106, stored as "1.06". Both callers have checked that the remote
        // version is readable.
        UpdateConfigVersion(ConfigVerIntToString(ConfigVerStringToInt(_remoteConfigProvider.ConfigVersion) + 1));
    }

    // Time is paused while the window is open.
    void Open(SimpleInfoWindow window, Phrase info, Action onButtonClicked)
    {
        window.OpenWindow(info, onButtonClicked);
        World.Time.Hold(window);
    }

    /// <summary>
    /// NumberStyles.None accepts digits alone, so signs, spaces and an empty part fail, and no
    /// negative number comes out.
    /// </summary>
    static bool TryParse(string text, out int number) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out number);
}
