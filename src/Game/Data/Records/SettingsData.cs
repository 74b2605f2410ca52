namespace Fenholt.Data;

public sealed class SettingsData : UpdatableData
{
    [DataObjectField] public int quality;
    [DataObjectField] public string? joystick_type;
    [DataObjectField] public int language;
    [DataObjectField] public float sound_volume; // decibels
    [DataObjectField] public float music_volume; // decibels

    /// <summary>Tells the document's settings from those that the device keeps.</summary>
    [DataObjectField] public SavableTimestamp changed_at;
}
