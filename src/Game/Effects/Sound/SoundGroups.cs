namespace Fenholt.Effects;

/// <summary>The volumes that the game turns, by the names of the mixer's groups.</summary>
public static class SoundGroups
{
    public const string Music = "MusicVolume";
    public const string Sounds = "SoundsVolume";

    /// <summary>What can be heard above the ground, and of that what belongs to the day.</summary>
    public const string Overworld = "OvervorldVolume";
    public const string DaySounds = "DaySoundsVolume";

    public static void Nest(AudioMixer mixer)
    {
        mixer.Nest(Overworld, within: Sounds);
        mixer.Nest(DaySounds, within: Sounds);
    }
}
