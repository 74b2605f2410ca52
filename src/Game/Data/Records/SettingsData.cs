namespace Fenholt.Data;

public sealed class SettingsData : UpdatableData
{
    [CloudKey] public int quality;
    [CloudKey] public string? joystick_type;
    [CloudKey] public int language;
    [CloudKey] public float sound_volume; // decibels
    [CloudKey] public float music_volume; // decibels
}
