namespace Fenholt.Effects;

/// <summary>The mixer groups whose volume the game changes.</summary>
public static class SoundGroups
{
    public const string Music = "MusicVolume";
    public const string Sounds = "SoundsVolume";

    /// <summary>All sounds above the ground, and those that belong to the day.</summary>
    public const string Overworld = "OvervorldVolume";
    public const string DaySounds = "DaySoundsVolume";

    public static void Nest(AudioMixer mixer)
    {
        mixer.Nest(Overworld, within: Sounds);
        mixer.Nest(DaySounds, within: Sounds);
    }
}
