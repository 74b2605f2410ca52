using System.Text;
using System.Text.Json;

namespace Fenholt.Data;

/// <summary>
/// Loads the user's settings and hands them to the listeners on the boot scene. The document carries the settings to other
/// computers, but is not saved during a level. So the device stores them too, and the newer version is used at start-up.
/// </summary>
public sealed class GlobalSettingsService : Component, IInitializable
{
    public readonly SceneEvent<SettingsDataAccessor> onSettingsDataInitialized = [];

    UserDataAccessService _dataAcessService = null!;
    Preferences _device = null!;

    public bool criticalService { get; init; }
    public SettingsDataAccessor? settingsData { get; private set; }

    string DeviceKey => $"settings_{_dataAcessService.dataAccessor.uid}";

    [Inject]
    public void Construct(UserDataAccessService dataAcessService, Preferences device) => (_dataAcessService, _device) = (dataAcessService, device);

    public Task<OperationEndStatus> Initialize()
    {
        settingsData = _dataAcessService.getUserSettings();
        if (ReadFromDevice() is { } kept && IsYounger(kept, settingsData.data)) settingsData.Replace(kept);
        settingsData.OnChanged += KeepOnDevice;
        onSettingsDataInitialized.Invoke(settingsData);
        return Task.FromResult(OperationEndStatus.Success);
    }

    void KeepOnDevice()
    {
        var settings = settingsData!.data;
        settings.changed_at = SavableTimestamp.FromDateTime(World.Clock.GetUtcNow().UtcDateTime);
        _device.SetString(DeviceKey, Encoding.UTF8.GetString(RecordJson.Write(settings)));
        _device.Flush();
    }

    static bool IsYounger(SettingsData one, SettingsData other) =>
        (one.changed_at.Seconds, one.changed_at.Nanoseconds).CompareTo((other.changed_at.Seconds, other.changed_at.Nanoseconds)) > 0;

    SettingsData? ReadFromDevice()
    {
        if (_device.GetString(DeviceKey) is not { Length: > 0 } text) return null;
        try { return RecordJson.Read<SettingsData>(Encoding.UTF8.GetBytes(text)); }
        catch (JsonException error)
        {
            Log.Warning($"The settings on this device cannot be read: {error.Message}");
            return null;
        }
    }
}
