/*
 * Gives typed access to the user's settings and creates them on first use. The properties work
 * through Settings, which builds a default record if there is none and also puts it into
 * root.user_settings, so that the document and this accessor share one object. Private Set raises
 * OnChanged only after a change was accepted.
 */
namespace Fenholt.Data;

public static class UserData
{
    public enum JoystickType { Default }
}

/// <summary>The user's settings. A document without any gets the defaults.</summary>
public sealed class SettingsDataAccessor(SettingsData? data, UserFullData root, string userID, FirestoreDataPosition dataPos)
    : DataAccessor(userID, dataPos)
{
    /// <summary>
    /// Null until a record is given or first needed. sendToDatabase tests this field because
    /// reading Settings would create the record.
    /// </summary>
    SettingsData? _settings = data;

    public event Action? OnSoundVolumeChanged;

    /// <summary>Raised when any setting has changed.</summary>
    public event Action? OnChanged;

    public override bool dataWasUpdated => Settings.isUpdated;
    public override SettingsData data => Settings;
    public override Type dataType => typeof(SettingsData);

    public int quality { get => Settings.quality; set => Set(ref Settings.quality, value); }
    public int language { get => Settings.language; set => Set(ref Settings.language, value); }

    public UserData.JoystickType joystick_type
    {
        // TryParse also accepts numbers as text, such as "7", which match no member; IsDefined
        // rejects those. Null or unknown text gives Default as well.
        get => Enum.TryParse<UserData.JoystickType>(Settings.joystick_type, out var type) && Enum.IsDefined(type) ? type : UserData.JoystickType.Default;
        set => Set(ref Settings.joystick_type, $"{value}");
    }

    /// <summary>In decibels. The event is raised even if the value stays the same, so that a switch can apply it again.</summary>
    public float sound_volume
    {
        get => Settings.sound_volume;
        set
        {
            Set(ref Settings.sound_volume, value);
            OnSoundVolumeChanged?.Invoke();
        }
    }

    public float music_volume { get => Settings.music_volume; set => Set(ref Settings.music_volume, value); }

    SettingsData Settings
    {
        get
        {
            if (_settings is null) GenerateDefaultSettingsData();
            return _settings!;
        }
    }

    public void GenerateDefaultSettingsData() =>
        root.user_settings = _settings = new SettingsData { joystick_type = $"{UserData.JoystickType.Default}" };

    /// <summary>
    /// Keeps the given object itself and moves both references together; otherwise the document and
    /// this accessor would hold different settings. Neither event is raised.
    /// </summary>
    public void Replace(SettingsData settings) => root.user_settings = _settings = settings;

    public Task sendToDatabase(IDocumentDatabase database) => _settings is null ? Task.CompletedTask : database.SetAsync(
        dataCollectionName, _userID, FirestoreSaveConstructor.getSaveFileForRecord(dataPosition, _settings, goDeeper: true), SetOptions.MergeAll);

    void Set<T>(ref T field, T value)
    {
        // When the change is refused, the field keeps its value and listeners hear nothing.
        if (!tryChangeUpdatedState(field, value, Settings)) return;
        field = value;
        OnChanged?.Invoke();
    }
}
