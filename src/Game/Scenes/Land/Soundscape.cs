namespace Fenholt.Scenes;

/// <summary>The sounds of the land: birds by day, crickets, an owl and a distant howl at night.</summary>
public static class Soundscape
{
    public static SceneObject Build() => new("Soundscape")
    {
        Children =
        {
            Loop("Birds", Sounds.Birds, SoundGroups.DaySounds, new TimedSound()),
            Loop("Crickets", Sounds.Crickets, SoundGroups.Overworld, new TimedSound { atNight = true }),
            Calls("Owl", Sounds.Owl),
            Calls("Howl", Sounds.Howl),
            DuskBell(),
        },
    };

    /// <summary>The bell of the village, which rings at dusk.</summary>
    static SceneObject DuskBell()
    {
        var source = new AudioSource { Everywhere = true, Volume = 0.5f, Group = SoundGroups.Overworld };
        return new("Bell") { Components = { source, new TimedAction { OnDusk = { () => source.PlayOneShot(Sounds.Bell.RandomClip) } } } };
    }

    static SceneObject Loop(string name, AudioClip clip, string group, TimedSound times) => new(name)
    {
        Components = { new AudioSource { Clip = clip, Loop = true, Everywhere = true, Group = group }, times },
    };

    static SceneObject Calls(string name, AudioPool calls) => new(name)
    {
        Components = { new AudioSource { MaxDistance = 60, Group = SoundGroups.Overworld }, new TimedSound { atNight = true, calls = calls } },
    };
}
