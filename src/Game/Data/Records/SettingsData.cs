namespace Fenholt.Data;

public sealed class SettingsData : UpdatableData
{
    [DataObjectField] public int quality;
    [DataObjectField] public string? joystick_type;
    [DataObjectField] public int language;
    [DataObjectField] public float sound_volume; // decibels
    [DataObjectField] public float music_volume; // decibels

    /// <summary>When the settings were changed. Decides whether those of the document or of the device are used.</summary>
    [DataObjectField] public SavableTimestamp changed_at;
}
